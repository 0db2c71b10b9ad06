import type { AppAction, AppThunk } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'

export type NavigationState = { visibleTabBar: boolean }

const initialNavigationState: NavigationState = { visibleTabBar: true }

const SET_VISIBLE_TAB_BAR = 'NAVIGATION/SET_VISIBLE_TAB_BAR'

export function navigationReducer(state: NavigationState = initialNavigationState, action: AppAction): NavigationState {
  switch (action.type) {
    case SET_VISIBLE_TAB_BAR:
      return { ...state, visibleTabBar: action.payload as boolean }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

/** Screens call `useHiddenTabBar` instead. */
export const setVisibleTabBar =
  (visible: boolean): AppThunk =>
  (dispatch, getState) => {
    if (getState().navigation.visibleTabBar !== visible) dispatch({ type: SET_VISIBLE_TAB_BAR, payload: visible })
  }
