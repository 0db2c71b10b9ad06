import type { AppAction } from '@/app/store/state'
import { DATE_TIME_MS_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import { APP_INFO } from '@/platform/device/app-info'
import { API_PATHS, APP_STATES, type ApiPath, type AppForegroundState } from './constants'

/** A request in the log of the developer screen. It is pending as long as `endTime` is null. */
export type RequestLogEntry = {
  id: number
  url: string
  path: string
  method: string
  body: unknown
  startDateTime: string
  endTime: string | null
  hasError: boolean
  result: unknown
  status?: number | null
}

export type AppSliceState = {
  apiPath: ApiPath
  appState: AppForegroundState
  didOpenJourney: boolean
  errorRequest: RequestLogEntry[]
  isConnected: boolean
  /** The first complete load of data after installation has not happened yet. */
  isFirstLoad: boolean
  loadingCompleted: boolean
  requestNextId: number
  requests: RequestLogEntry[]
  showLogsRequests: boolean
}

const KEPT_REQUESTS = 300
const KEPT_ERRORS = 50

/** Test builds have a version such as "2.3.0-stage" and start with the test server. */
const isStageVersion = (version = APP_INFO.version) => version.split('-').length === 2

export const initialAppSliceState: AppSliceState = {
  apiPath: isStageVersion() ? API_PATHS.STAGE : API_PATHS.PROD,
  appState: APP_STATES.ACTIVE,
  didOpenJourney: false,
  errorRequest: [],
  isConnected: true,
  isFirstLoad: true,
  loadingCompleted: false,
  requestNextId: 1,
  requests: [],
  showLogsRequests: false,
}

export const APP_ACTIONS_TYPES = {
  ADD_REQUEST: 'APP/ADD_REQUEST',
  CLEAR_ERROR_REQUESTS: 'APP/CLEAR_ERROR_REQUEST',
  CLEAR_REQUESTS: 'APP/CLEAR_REQUEST',
  SET_API_PATH: 'APP/SET_API_PATH',
  SET_APP_STATE: 'APP/SET_APP_STATE',
  SET_DID_OPEN_JOURNEY: 'APP/SET_DID_OPEN_JOURNEY',
  SET_FINISH_INIT_FIRST_SESSION: 'APP/SET_FINISH_INIT_FIRST_SESSION',
  SET_IS_CONNECTED: 'APP/SET_IS_CONNECTED',
  SET_LOADING_COMPLETED: 'APP/SET_LOADING_COMPLETED',
  SWITCH_LOGS_ERROR_REQUESTS: 'APP/SWITCH_LOGS_ERROR_REQUESTS',
  UPDATE_REQUEST: 'APP/UPDATE_REQUEST',
} as const

export type RequestOutcome = Partial<Pick<RequestLogEntry, 'status' | 'hasError' | 'result'>>

export function appReducer(state: AppSliceState = initialAppSliceState, action: AppAction): AppSliceState {
  switch (action.type) {
    case APP_ACTIONS_TYPES.SET_LOADING_COMPLETED:
      return { ...state, loadingCompleted: true }
    case APP_ACTIONS_TYPES.SET_FINISH_INIT_FIRST_SESSION:
      return { ...state, isFirstLoad: false }
    case APP_ACTIONS_TYPES.SET_DID_OPEN_JOURNEY:
      return { ...state, didOpenJourney: action.payload as boolean }
    case APP_ACTIONS_TYPES.SET_APP_STATE:
      return mergeChanges(state, { appState: action.payload as AppForegroundState })
    case APP_ACTIONS_TYPES.SET_API_PATH:
      return { ...state, apiPath: action.payload as ApiPath }
    case APP_ACTIONS_TYPES.SET_IS_CONNECTED:
      return mergeChanges(state, { isConnected: action.payload as boolean })
    case APP_ACTIONS_TYPES.ADD_REQUEST:
      return {
        ...state,
        requests: [...state.requests, action.payload as RequestLogEntry].slice(-KEPT_REQUESTS),
        requestNextId: state.requestNextId + 1,
      }
    case APP_ACTIONS_TYPES.UPDATE_REQUEST:
      return updateRequest(state, action.payload as { id: number; newParams: RequestOutcome })
    case APP_ACTIONS_TYPES.CLEAR_REQUESTS:
      return { ...state, requests: [] }
    case APP_ACTIONS_TYPES.CLEAR_ERROR_REQUESTS:
      return { ...state, errorRequest: [] }
    case APP_ACTIONS_TYPES.SWITCH_LOGS_ERROR_REQUESTS:
      return { ...state, showLogsRequests: !state.showLogsRequests }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

function updateRequest(state: AppSliceState, { id, newParams }: { id: number; newParams: RequestOutcome }) {
  const old = state.requests.find(request => request.id === id)
  if (!old) return state
  const entry = { ...old, ...newParams }
  entry.endTime ??= formatDate(new Date(), DATE_TIME_MS_FULL_FORMAT)
  entry.hasError ||= entry.status !== 200
  const replace = (list: RequestLogEntry[]) => list.map(request => (request.id === id ? entry : request))
  return { ...state, requests: replace(state.requests), errorRequest: updateErrors(state.errorRequest, entry, replace) }
}

function updateErrors(
  errors: RequestLogEntry[],
  entry: RequestLogEntry,
  replace: (list: RequestLogEntry[]) => RequestLogEntry[],
) {
  const isListed = errors.some(request => request.id === entry.id)
  if (entry.hasError) return isListed ? replace(errors) : [...errors, entry].slice(-KEPT_ERRORS)
  return isListed ? errors.filter(request => request.id !== entry.id) : errors
}
