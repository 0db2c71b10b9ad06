import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'

/** A finished quiz. When opened again, it shows the result. */
export type QuizSavedState = {
  id: string | number
  /** Index of the chosen answer by question index. */
  answers: Record<number, number>
  currentQuestion: number
  currentStep: 'START' | 'QUESTION' | 'END'
}

/** Not persisted, and cleared when the person leaves Discover. */
export type QuizState = { results: Record<string, QuizSavedState> }

const initialState: QuizState = { results: {} }

const slice = createSlice({
  name: 'QUIZ',
  initialState,
  reducers: {
    SAVE_QUIZ_STATE: ({ results }, { payload }: PayloadAction<QuizSavedState>) => ({
      results: { ...results, [payload.id]: payload },
    }),
    CLEAR_QUIZ_STATE: () => initialState,
  },
})
export const quizReducer = prepareReducer(slice.reducer)
export const { SAVE_QUIZ_STATE: saveQuizState, CLEAR_QUIZ_STATE: clearQuizState } = slice.actions

export const getQuizSavedState = (state: AppState, id: string | number): QuizSavedState | undefined =>
  state.quiz.results[id]
