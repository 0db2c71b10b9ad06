import type { AppAction, AppState } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import type { Goal, OnboardingCategory } from './goals'
import type { OnboardingStep } from './steps'

export type OnboardingState = {
  isCompleted: boolean
  /** Index of the current question in the QUESTIONS step. */
  questionsIndex: number
  /** In the order in which they were chosen. */
  goals: Goal[]
  /** The current step, from which the onboarding resumes after a restart. */
  lastStep: OnboardingStep | null
  category: OnboardingCategory | null
  /** The loading screen greets a new person instead of showing the plain logo. */
  isShowOnboardingSplash: boolean
}

const initialOnboardingState: OnboardingState = {
  isCompleted: false,
  questionsIndex: 0,
  goals: [],
  lastStep: null,
  category: null,
  isShowOnboardingSplash: true,
}

const onboardingActionTypes = {
  SET_DATA: 'ONBOARDING/SET_DATA',
  SET_ONBOARDING_COMPLETED: 'ONBOARDING/SET_ONBOARDING_COMPLETED',
  SET_QUESTIONS_INDEX: 'ONBOARDING/SET_QUESTIONS_INDEX',
  ADD_GOAL: 'ONBOARDING/ADD_GOAL',
  REMOVE_GOAL: 'ONBOARDING/REMOVE_GOAL',
  CLEAR_STATE: 'ONBOARDING/CLEAR_STATE',
  SET_IS_SHOW_ONBOARDING_SPLASH: 'ONBOARDING/SET_IS_SHOW_ONBOARDING_SPLASH',
} as const

const T = onboardingActionTypes

export function onboardingReducer(state = initialOnboardingState, { type, payload }: AppAction): OnboardingState {
  switch (type) {
    case T.SET_DATA:
      return { ...state, ...(payload as Partial<OnboardingState>) }
    case T.SET_ONBOARDING_COMPLETED:
      return { ...state, isCompleted: payload as boolean }
    case T.SET_QUESTIONS_INDEX:
      return { ...state, questionsIndex: payload as number }
    case T.ADD_GOAL:
      return { ...state, goals: [...state.goals, payload as Goal] }
    case T.REMOVE_GOAL:
      return { ...state, goals: state.goals.filter(goal => goal !== payload) }
    case T.CLEAR_STATE:
      return initialOnboardingState
    case T.SET_IS_SHOW_ONBOARDING_SPLASH:
      return { ...state, isShowOnboardingSplash: payload as boolean }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

export const setOnboardingDataAC = (payload: Partial<OnboardingState>) => ({ type: T.SET_DATA, payload })
export const setOnboardingCompletedAC = (payload: boolean) => ({ type: T.SET_ONBOARDING_COMPLETED, payload })
export const setQuestionsIndexAC = (payload: number) => ({ type: T.SET_QUESTIONS_INDEX, payload })
const addGoalAC = (payload: Goal) => ({ type: T.ADD_GOAL, payload })
const removeGoalAC = (payload: Goal) => ({ type: T.REMOVE_GOAL, payload })
export const tapGoalAction = (goal: Goal, isSelected: boolean) => (isSelected ? addGoalAC(goal) : removeGoalAC(goal))
export const clearOnboardingStoreAC = () => ({ type: T.CLEAR_STATE })
export const setIsShowOnboardingSplashAC = (payload: boolean) => ({ type: T.SET_IS_SHOW_ONBOARDING_SPLASH, payload })

export const getOnboardingIsCompleted = (state: AppState) => state.onboarding.isCompleted
export const getCategory = (state: AppState) => state.onboarding.category
export const getCategoryOrDefault = (state: AppState) => getCategory(state) ?? 'MENTAL'
export const getGoals = (state: AppState) => state.onboarding.goals
export const getQuestionsIndex = (state: AppState) => state.onboarding.questionsIndex
