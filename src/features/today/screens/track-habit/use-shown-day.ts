import { EMPTY_ARR } from '@/core/store/empty'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import { fetchDailyHabitsAndProgress } from '@/features/courses/state/loading'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Today goes along with the day that the sheet shows. */
export function useSetActiveDay() {
  const dispatch = useAppDispatch()
  return useLatestCallback((day: string) => {
    dispatch(setActiveDay(day))
    void dispatch(fetchDailyHabitsAndProgress(day))
  })
}

/** How many of a habit's times on one day are done. */
export function useTodayTasksCompletion({ activeDay, userHabitId }: { activeDay: string; userHabitId: number }) {
  const times = useAppSelector(state => getDailyHabitItem(state, { date: activeDay, userHabitId })?.times) ?? EMPTY_ARR
  return { tasksCount: times.length, doneTasksCount: times.filter(time => time.is_completed).length, times }
}
