import { TYPES_HABIT } from './habit-constants'
import type { UserHabit } from './records'

type Kind = Pick<UserHabit, 'type' | 'is_custom'>

export const userHabitIsCustom = (habit: Pick<Kind, 'is_custom'>) => habit.is_custom === true
export const userHabitIsHabit = (habit: Pick<Kind, 'type'>) => habit.type === TYPES_HABIT.HABIT
export const userHabitIsRoutine = (habit: Pick<Kind, 'type'>) => habit.type === TYPES_HABIT.ROUTINE
export const userHabitIsHabitCustom = (habit: Kind) => userHabitIsCustom(habit) && userHabitIsHabit(habit)

/** A habit is either from the catalogue or custom; an inconsistent record is left alone. */
export const canBeDeleted = ({ is_custom, habit_id }: Pick<UserHabit, 'is_custom' | 'habit_id'>) =>
  is_custom !== Boolean(habit_id)
