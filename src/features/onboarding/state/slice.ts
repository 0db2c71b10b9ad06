/*
 * Holds the answers and progress of the onboarding. Screens and thunks change it through the
 * exported actions and read it through the selectors at the end. Each reducer returns a new object
 * and leaves the other fields as they were, except for the reset, which restores them all.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'
import type { Goal, OnboardingCategory } from './goals'
import type { OnboardingStep } from './steps'

type OnboardingState = {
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

/**
 * `isShowOnboardingSplash` starts as true and is switched off by `saveStepAction` once the
 * onboarding has begun.
 */
const initialState: OnboardingState = {
  isCompleted: false,
  questionsIndex: 0,
  goals: [],
  lastStep: null,
  category: null,
  isShowOnboardingSplash: true,
}

const slice = createSlice({
  name: 'ONBOARDING',
  initialState,
  reducers: {
    // Merges only the top level: fields that are left out stay, while a given `goals` replaces the
    // whole list.
    SET_DATA: (state, { payload }: PayloadAction<Partial<OnboardingState>>) => ({ ...state, ...payload }),
    SET_ONBOARDING_COMPLETED: (state, { payload }: PayloadAction<boolean>) => ({ ...state, isCompleted: payload }),
    SET_QUESTIONS_INDEX: (state, { payload }: PayloadAction<number>) => ({ ...state, questionsIndex: payload }),
    // Appends without looking for a duplicate, so the caller must add a goal only when it isn't
    // chosen yet.
    ADD_GOAL: (state, { payload }: PayloadAction<Goal>) => ({ ...state, goals: [...state.goals, payload] }),
    // Keeps the order of the rest: FOCUS, CALM, SLEEP without CALM is FOCUS, SLEEP. A goal that
    // isn't in the list changes nothing in it.
    REMOVE_GOAL: (state, { payload }: PayloadAction<Goal>) => ({
      ...state,
      goals: state.goals.filter(goal => goal !== payload),
    }),
    CLEAR_STATE: () => initialState,
    SET_IS_SHOW_ONBOARDING_SPLASH: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      isShowOnboardingSplash: payload,
    }),
  },
})
export const onboardingReducer = prepareReducer(slice.reducer)
export const {
  SET_DATA: setOnboardingDataAC,
  SET_ONBOARDING_COMPLETED: setOnboardingCompletedAC,
  SET_QUESTIONS_INDEX: setQuestionsIndexAC,
  CLEAR_STATE: clearOnboardingStoreAC,
  SET_IS_SHOW_ONBOARDING_SPLASH: setIsShowOnboardingSplashAC,
} = slice.actions

/**
 * These two aren't exported, so other modules change single goals through `tapGoalAction`. Its
 * `isSelected` is the state after the tap: true adds the goal, false removes it.
 */
const { ADD_GOAL, REMOVE_GOAL } = slice.actions
export const tapGoalAction = (goal: Goal, isSelected: boolean) => (isSelected ? ADD_GOAL(goal) : REMOVE_GOAL(goal))

export const getOnboardingIsCompleted = (state: AppState) => state.onboarding.isCompleted
export const getCategory = (state: AppState) => state.onboarding.category
/**
 * The default applies to reading only; the store keeps null, so `getCategory` still tells that
 * nothing was chosen.
 */
export const getCategoryOrDefault = (state: AppState) => getCategory(state) ?? 'MENTAL'
export const getGoals = (state: AppState) => state.onboarding.goals
export const getQuestionsIndex = (state: AppState) => state.onboarding.questionsIndex
