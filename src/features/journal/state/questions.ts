import type { AppThunk } from '@/app/store/state'
import { getHabitReflectionQuestionAPI } from '@/features/habits/state/requests'
import type { HabitReflectionQuestions } from './records'
import { setHabitReflectionQuestion } from './slice'

/** Loads the question of a catalogue habit, by default those of all. */
export const fetchHabitReflectionQuestions =
  (habitId?: number | null): AppThunk<Promise<void>> =>
  async dispatch => {
    const questions = await getHabitReflectionQuestionAPI<HabitReflectionQuestions | null>(habitId)
    if (questions) dispatch(setHabitReflectionQuestion(questions))
  }
