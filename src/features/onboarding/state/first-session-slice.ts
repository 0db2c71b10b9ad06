import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'

/** Flags by which the steps of the guided first session control the screens. */
export type FirstSessionState = {
  isStartStep: boolean
  isMilestonesStep: boolean
  isFirstCoachStep: boolean
  isSecondCoachStep: boolean
  isThirdCoachStep: boolean
  isShowGoalModal: boolean
  /** False if the second coach step is skipped; then the third one is numbered as the second. */
  hasSecondStep: boolean
  hasGoalStep: boolean
}

const initialState: FirstSessionState = {
  isStartStep: false,
  isMilestonesStep: false,
  isFirstCoachStep: false,
  isSecondCoachStep: false,
  isThirdCoachStep: false,
  isShowGoalModal: false,
  hasSecondStep: false,
  hasGoalStep: false,
}

const setter =
  (field: keyof FirstSessionState) =>
  (state: FirstSessionState, { payload }: PayloadAction<boolean>) => ({ ...state, [field]: payload })

const slice = createSlice({
  name: 'firstSession',
  initialState,
  reducers: {
    setIsFirstSessionStartAC: setter('isStartStep'),
    setIsFirstSessionMilestonesAC: setter('isMilestonesStep'),
    setIsFirstSessionFirstCoachStepAC: setter('isFirstCoachStep'),
    setIsFirstSessionSecondCoachStepAC: setter('isSecondCoachStep'),
    setIsFirstSessionThirdCoachStepAC: setter('isThirdCoachStep'),
    setIsShowGoalModalAC: setter('isShowGoalModal'),
    setHasSecondStepAC: setter('hasSecondStep'),
    setHasGoalStepAC: setter('hasGoalStep'),
  },
})
export const firstSessionReducer = prepareReducer(slice.reducer)
export const {
  setIsFirstSessionStartAC,
  setIsFirstSessionMilestonesAC,
  setIsFirstSessionFirstCoachStepAC,
  setIsFirstSessionSecondCoachStepAC,
  setIsFirstSessionThirdCoachStepAC,
  setIsShowGoalModalAC,
  setHasSecondStepAC,
  setHasGoalStepAC,
} = slice.actions

export const getIsFirstSessionStart = (state: AppState) => state.firstSession.isStartStep
export const getIsFirstSessionMilestones = (state: AppState) => state.firstSession.isMilestonesStep
export const getIsShowGoalModal = (state: AppState) => state.firstSession.isShowGoalModal
export const getIsFirstSessionFirstCoach = (state: AppState) => state.firstSession.isFirstCoachStep
export const getIsFirstSessionSecondCoach = (state: AppState) => state.firstSession.isSecondCoachStep
export const getIsFirstSessionThirdCoach = (state: AppState) => state.firstSession.isThirdCoachStep
export const getHasSecondStep = (state: AppState) => state.firstSession.hasSecondStep
export const getHasGoalStep = (state: AppState) => state.firstSession.hasGoalStep
