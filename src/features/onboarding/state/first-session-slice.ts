import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'

const initialState = {
  isShowGoalModal: false,
  /** The session has a step about the first goal, so a second habit has to wait until that is reached. */
  hasGoalStep: false,
}

const slice = createSlice({
  name: 'firstSession',
  initialState,
  reducers: {
    setIsShowGoalModalAC: (state, { payload }: PayloadAction<boolean>) => ({ ...state, isShowGoalModal: payload }),
    setHasGoalStepAC: (state, { payload }: PayloadAction<boolean>) => ({ ...state, hasGoalStep: payload }),
  },
})
export const firstSessionReducer = prepareReducer(slice.reducer)
export const { setIsShowGoalModalAC, setHasGoalStepAC } = slice.actions

export const getIsShowGoalModal = (state: AppState) => state.firstSession.isShowGoalModal
export const getHasGoalStep = (state: AppState) => state.firstSession.hasGoalStep
