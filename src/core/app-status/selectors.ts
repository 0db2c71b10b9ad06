import type { AppState } from '@/app/store/state'

export const getAllRequests = (state: AppState) => state.app.requests
export const getErrorRequests = (state: AppState) => state.app.errorRequest
export const getShowLogsRequests = (state: AppState) => state.app.showLogsRequests
export const getAppState = (state: AppState) => state.app.appState
export const getLoadingCompleted = (state: AppState) => state.app.loadingCompleted
export const getIsConnected = (state: AppState) => state.app.isConnected
