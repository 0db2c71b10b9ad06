import type { NavigationProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { EMPTY_ARR } from '@/core/store/empty'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import { fetchDailyHabits, fetchDailyHabitsAndProgress } from '@/features/courses/state/loading'
import { getDailyHabits } from '@/features/courses/state/slice'
import { inBackground } from '@/features/habits/state/background'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { useDebounce } from './use-debounce'

const LEAF_MS = 400

type Navigation = Pick<NavigationProp<Record<string, object>>, 'addListener'>

/**
 * Today goes along with the day that the sheet shows: not with each one that somebody leafs through, for it draws all
 * its cards again, but in any case before it can be seen.
 */
export function useSetActiveDay(navigation: Navigation) {
  const dispatch = useAppDispatch()
  const { call, flush } = useDebounce((day: string) => {
    dispatch(setActiveDay(day))
    void dispatch(fetchDailyHabitsAndProgress(day))
  }, LEAF_MS)
  useEffect(() => navigation.addListener('blur', flush), [navigation, flush])
  return call
}

/** Loads the day ahead of the finger that pulls it into sight. */
export function useLoadedDay(day: string) {
  const dispatch = useAppDispatch()
  const isLoaded = useAppSelector(state => day in getDailyHabits(state))
  useEffect(() => {
    if (!isLoaded) inBackground(dispatch(fetchDailyHabits(day)))
  }, [dispatch, day, isLoaded])
}

/** How many of a habit's times on one day are done. */
export function useTodayTasksCompletion({ activeDay, userHabitId }: { activeDay: string; userHabitId: number }) {
  const times = useAppSelector(state => getDailyHabitItem(state, { date: activeDay, userHabitId })?.times) ?? EMPTY_ARR
  return { tasksCount: times.length, doneTasksCount: times.filter(time => time.is_completed).length, times }
}
