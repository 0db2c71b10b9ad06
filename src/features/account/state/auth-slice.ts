import type { AppAction } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'

/** True once the app has suggested to secure the data with an account, or the person has signed in. */
export type AuthState = { secureYourDataShown: boolean }

const initialAuthState: AuthState = { secureYourDataShown: false }

const SECURE_YOUR_DATA_SHOWN = 'AUTH/SECURE_YOUR_DATA_SHOWN'

export const secureYourDataShown = () => ({ type: SECURE_YOUR_DATA_SHOWN })

export function authReducer(state: AuthState = initialAuthState, action: AppAction): AuthState {
  switch (action.type) {
    case SECURE_YOUR_DATA_SHOWN:
      return { ...state, secureYourDataShown: true }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}
