/*
 * After a habit is created, loads the reflection question that belongs to its catalogue habit.
 */
import { habitCreated } from '@/features/habits/state/announcements'
import { fetchHabitReflectionQuestions } from './questions'

// Custom habits have no question.
habitCreated.react(({ userHabit }) => async dispatch => {
  if (userHabit.habit_id) await dispatch(fetchHabitReflectionQuestions(userHabit.habit_id))
})
