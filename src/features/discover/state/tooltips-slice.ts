import type { AppAction } from '@/app/store/state'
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

const TOOLTIPS_ACTION_TYPES = {
  SET_ENTER_BOOKMARK_TOOLTIP: 'TOOLTIPS/setEnterBookmarkTooltipAC',
  SET_EXIT_BOOKMARK_TOOLTIP: 'TOOLTIPS/setExitBookmarkTooltipAC',
  SHOW_STORY_BOOKMARK: 'TOOLTIPS/showStoryBookmarkAC',
} as const

const T = TOOLTIPS_ACTION_TYPES

export const tooltipsReducer = prepareReducer((state = initialTooltipsState, { type, payload }: AppAction) => {
  switch (type) {
    case T.SET_ENTER_BOOKMARK_TOOLTIP:
      return { ...state, enterBookmarkTooltip: true }
    case T.SET_EXIT_BOOKMARK_TOOLTIP:
      return { ...state, exitBookmarkTooltip: true }
    case T.SHOW_STORY_BOOKMARK:
      return { ...state, shownStoryBookmark: payload as boolean }
    default:
      return state
  }
})

export const setEnterBookmarkTooltipAC = () => ({ type: T.SET_ENTER_BOOKMARK_TOOLTIP })
export const setExitBookmarkTooltipAC = () => ({ type: T.SET_EXIT_BOOKMARK_TOOLTIP })
export const showStoryBookmarkAC = (payload: boolean) => ({ type: T.SHOW_STORY_BOOKMARK, payload })
