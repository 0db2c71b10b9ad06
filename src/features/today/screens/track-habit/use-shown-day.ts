import type { NavigationProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { EMPTY_ARR } from '@/core/store/empty'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import { fetchDailyHabits, fetchDailyHabitsAndProgress } from '@/features/courses/state/loading'
import { getDay } from '@/features/courses/state/slice'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { useDebounce } from './use-debounce'

const SETTLED_MS = 400
const RETRY_MS = 3000

type Navigation = Pick<NavigationProp<Record<string, object>>, 'addListener'>

/**
 * Sets the day of the Today screen to that of the sheet. Debounced, because Today re-renders all its cards, but done at
 * the latest when the sheet closes.
 */
export function useSetActiveDay(navigation: Navigation) {
  const dispatch = useAppDispatch()
  const { call, flush } = useDebounce((day: string) => {
    dispatch(setActiveDay(day))
    void dispatch(fetchDailyHabitsAndProgress(day))
  }, SETTLED_MS)
  useEffect(() => navigation.addListener('blur', flush), [navigation, flush])
  return call
}

/** Before the day is loaded, an empty list doesn't mean that there is nothing to do. */
const useIsLoaded = (day: string) => useAppSelector(state => getDay(state, day) !== undefined)

/** Loads a day if needed, and retries until it succeeds. */
export function useLoadedDay(day: string) {
  const dispatch = useAppDispatch()
  const isLoaded = useIsLoaded(day)
  useEffect(() => {
    if (isLoaded) return
    let isWanted = true
    let timer: ReturnType<typeof setTimeout>
    const load = () =>
      void dispatch(fetchDailyHabits(day)).catch(() => {
        if (isWanted) timer = setTimeout(load, RETRY_MS)
      })
    load()
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [dispatch, day, isLoaded])
  return isLoaded
}

/** How many of a habit's slots are done on one day. */
export function useTodayTasksCompletion({ activeDay, userHabitId }: { activeDay: string; userHabitId: number }) {
  const times = useAppSelector(state => getDailyHabitItem(state, { date: activeDay, userHabitId })?.times) ?? EMPTY_ARR
  const doneTasksCount = times.filter(time => time.is_completed).length
  return { isLoaded: useIsLoaded(activeDay), tasksCount: times.length, doneTasksCount, times }
}
