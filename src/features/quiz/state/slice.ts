import type { AppAction, AppState } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'

/** A quiz that was played to its end. Opened again, it shows the result. */
export type QuizSavedState = {
  id: string | number
  /** The chosen answer of each question, both counted from 0. */
  answers: Record<number, number>
  currentQuestion: number
  currentStep: 'START' | 'QUESTION' | 'END'
}

/** Lives until the app is closed or the person leaves Discover. */
export type QuizState = { results: Record<string, QuizSavedState> }

export const initialQuizState: QuizState = { results: {} }

export const QUIZ_ACTION_TYPES = {
  SAVE_QUIZ_STATE: 'QUIZ/SAVE_QUIZ_STATE',
  CLEAR_QUIZ_STATE: 'QUIZ/CLEAR_QUIZ_STATE',
} as const

export function quizReducer(state = initialQuizState, { type, payload }: AppAction): QuizState {
  switch (type) {
    case QUIZ_ACTION_TYPES.SAVE_QUIZ_STATE: {
      const saved = payload as QuizSavedState
      return { ...state, results: { ...state.results, [saved.id]: saved } }
    }
    case QUIZ_ACTION_TYPES.CLEAR_QUIZ_STATE:
      return initialQuizState
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

export const saveQuizState = (payload: QuizSavedState) => ({ type: QUIZ_ACTION_TYPES.SAVE_QUIZ_STATE, payload })
export const clearQuizState = () => ({ type: QUIZ_ACTION_TYPES.CLEAR_QUIZ_STATE })

export const getQuizSavedState = (state: AppState, id: string | number): QuizSavedState | undefined =>
  state.quiz.results[id]
