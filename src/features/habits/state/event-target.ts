import { AC } from '@/core/analytics/names'
import { userHabitIsRoutine } from './predicates'
import type { UserHabit } from './records'

/** The category of events about a user habit, and the ids that they carry. */
export const getEventTarget = (userHabit: Pick<UserHabit, 'type' | 'habit_id' | 'is_custom'>) =>
  userHabitIsRoutine(userHabit)
    ? { category: AC.ROUTINE, ids: { routine_id: userHabit.habit_id } }
    : { category: AC.HABIT, ids: { habit_id: userHabit.habit_id, custom: userHabit.is_custom } }
