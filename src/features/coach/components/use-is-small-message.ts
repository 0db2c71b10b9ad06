import { useAppSelector } from '@/core/store/hooks'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'

/** Whether the person has minimised the course message of this habit. */
export const useIsSmallMessage = (userHabitId: number | typeof ADD_HABIT_ID) =>
  useAppSelector(({ coach }) => userHabitId !== ADD_HABIT_ID && Boolean(coach.smallMessages[userHabitId]))
