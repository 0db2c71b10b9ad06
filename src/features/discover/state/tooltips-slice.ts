import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { prepareReducer } from '@/core/store/prepare-reducer'

/** Tips that are shown once and never again. */
export type TooltipsState = {
  enterBookmarkTooltip: boolean
  exitBookmarkTooltip: boolean
  /** Null: never shown, true: on the screen, false: shown and gone. */
  shownStoryBookmark: boolean | null
}

export const initialTooltipsState: TooltipsState = {
  enterBookmarkTooltip: false,
  exitBookmarkTooltip: false,
  shownStoryBookmark: null,
}

const tooltipsSlice = createSlice({
  name: 'TOOLTIPS',
  initialState: initialTooltipsState,
  reducers: {
    setEnterBookmarkTooltipAC(state) {
      state.enterBookmarkTooltip = true
    },
    setExitBookmarkTooltipAC(state) {
      state.exitBookmarkTooltip = true
    },
    showStoryBookmarkAC(state, action: PayloadAction<boolean>) {
      state.shownStoryBookmark = action.payload
    },
  },
})

export const tooltipsReducer = prepareReducer(tooltipsSlice.reducer)
export const { setEnterBookmarkTooltipAC, setExitBookmarkTooltipAC, showStoryBookmarkAC } = tooltipsSlice.actions
