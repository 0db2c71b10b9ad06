import type { AppState } from '@/app/store/state'
import { APP_STATES } from './constants'

export const getAllRequests = (state: AppState) => state.app.requests
export const getErrorRequests = (state: AppState) => state.app.errorRequest
export const getShowLogsRequests = (state: AppState) => state.app.showLogsRequests
export const getAppState = (state: AppState) => state.app.appState
export const getLoadingCompleted = (state: AppState) => state.app.loadingCompleted
export const getIsConnected = (state: AppState) => state.app.isConnected
/** Connected and in front. A screen that loads whenever this becomes true is also up to date after a break. */
export const getIsInUse = ({ app }: AppState) => app.isConnected && app.appState === APP_STATES.ACTIVE
