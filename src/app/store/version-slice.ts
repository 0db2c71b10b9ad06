import type { AppAction } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'

/** The version of the stored state. Null until an installation has recorded one. */
export type VersionState = { store: number | null }

const initialVersionState: VersionState = { store: null }

const SET_VERSION = 'VERSION/SET_VERSION'

export const setVersion = (payload: number) => ({ type: SET_VERSION, payload })

export function versionReducer(state: VersionState = initialVersionState, action: AppAction): VersionState {
  switch (action.type) {
    case SET_VERSION:
      return { ...state, store: action.payload as number }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}
