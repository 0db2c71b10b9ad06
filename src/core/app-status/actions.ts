import type { AppThunk } from '@/app/store/state'
import { DATE_TIME_MS_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import type { ApiPath, AppForegroundState } from './constants'
import { APP_ACTIONS_TYPES, type RequestLogEntry, type RequestOutcome } from './slice'

export const setLoadingCompleted = () => ({ type: APP_ACTIONS_TYPES.SET_LOADING_COMPLETED })
export const setFinishInitFirstSession = () => ({ type: APP_ACTIONS_TYPES.SET_FINISH_INIT_FIRST_SESSION })
export const setDidOpenJourney = (payload: boolean) => ({ type: APP_ACTIONS_TYPES.SET_DID_OPEN_JOURNEY, payload })
export const setAppState = (payload: AppForegroundState) => ({ type: APP_ACTIONS_TYPES.SET_APP_STATE, payload })
export const setApiPath = (payload: ApiPath) => ({ type: APP_ACTIONS_TYPES.SET_API_PATH, payload })
export const setIsConnectedAC = (payload: boolean) => ({ type: APP_ACTIONS_TYPES.SET_IS_CONNECTED, payload })
const addRequestAC = (payload: RequestLogEntry) => ({ type: APP_ACTIONS_TYPES.ADD_REQUEST, payload })
export const updateRequestAC = (payload: { id: number; newParams: RequestOutcome }) => ({
  type: APP_ACTIONS_TYPES.UPDATE_REQUEST,
  payload,
})
export const clearRequestAC = () => ({ type: APP_ACTIONS_TYPES.CLEAR_REQUESTS })
export const clearErrorRequestAC = () => ({ type: APP_ACTIONS_TYPES.CLEAR_ERROR_REQUESTS })
export const switchLogsErrorRequestsAC = () => ({ type: APP_ACTIONS_TYPES.SWITCH_LOGS_ERROR_REQUESTS })

/** Adds an entry to the request log. The caller needs its id to add the outcome. */
export function addRequestAction(url: string, path: string, method: string, body: unknown): AppThunk<RequestLogEntry> {
  return (dispatch, getState) => {
    const request: RequestLogEntry = {
      id: getState().app.requestNextId,
      url,
      path,
      method,
      body,
      startDateTime: formatDate(new Date(), DATE_TIME_MS_FULL_FORMAT),
      endTime: null,
      hasError: false,
      result: null,
      status: null,
    }
    dispatch(addRequestAC(request))
    return request
  }
}
