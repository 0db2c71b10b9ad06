/*
 * Remembers which bookmark tips were already shown. The enter and exit flags can only be switched
 * on, as the slice has no action that resets them, while the tip for story bookmarks also tells
 * shown from closed.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { prepareReducer } from '@/core/store/prepare-reducer'

/** Tips that are shown only once. */
export type TooltipsState = {
  enterBookmarkTooltip: boolean
  exitBookmarkTooltip: boolean
  /** Null: never shown, true: shown, false: shown and closed. */
  shownStoryBookmark: boolean | null
}

const initialState: TooltipsState = {
  enterBookmarkTooltip: false,
  exitBookmarkTooltip: false,
  shownStoryBookmark: null,
}

const slice = createSlice({
  name: 'TOOLTIPS',
  initialState,
  reducers: {
    setEnterBookmarkTooltipAC: state => ({ ...state, enterBookmarkTooltip: true }),
    setExitBookmarkTooltipAC: state => ({ ...state, exitBookmarkTooltip: true }),
    // Takes true when the tip appears and false when it is closed; null can't be restored.
    showStoryBookmarkAC: (state, { payload }: PayloadAction<boolean>) => ({ ...state, shownStoryBookmark: payload }),
  },
})
export const tooltipsReducer = prepareReducer(slice.reducer)
export const { setEnterBookmarkTooltipAC, setExitBookmarkTooltipAC, showStoryBookmarkAC } = slice.actions
