import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppThunk } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'

const slice = createSlice({
  name: 'NAVIGATION',
  initialState: { visibleTabBar: true },
  reducers: {
    SET_VISIBLE_TAB_BAR: (_state, { payload }: PayloadAction<boolean>) => ({ visibleTabBar: payload }),
  },
})
export const navigationReducer = prepareReducer(slice.reducer)

/** Screens call `useHiddenTabBar` instead. */
export const setVisibleTabBar =
  (visible: boolean): AppThunk =>
  (dispatch, getState) => {
    if (getState().navigation.visibleTabBar !== visible) dispatch(slice.actions.SET_VISIBLE_TAB_BAR(visible))
  }
