import type { AppAction } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import { REMOTE_DEFAULT_PARAMS, type RemoteParams } from './defaults'

/** `hasFirstFetch` is absent until parameters have arrived once. */
export type RemoteConfigState = RemoteParams & { hasFirstFetch?: boolean }

const initialRemoteConfigState: RemoteConfigState = REMOTE_DEFAULT_PARAMS

const SET_DATA = 'REMOTE_CONFIG/SET_DATA'

export const setRemoteConfigData = (payload: Partial<RemoteParams>) => ({ type: SET_DATA, payload })

export function remoteConfigReducer(state = initialRemoteConfigState, action: AppAction): RemoteConfigState {
  switch (action.type) {
    case SET_DATA:
      return { ...state, ...(action.payload as Partial<RemoteParams>), hasFirstFetch: true }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}
