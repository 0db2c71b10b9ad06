import type { AppAction, AppState } from '@/app/store/state'
import { today } from '@/core/dates/date'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import type { NotificationLists, RemotePushParams } from './records'

/** The planned reminders, so that the next planning only changes what is different. */
export type MessagingState = {
  /** The id of the next notification. Ids are never reused. */
  idNotification: number
  lists: NotificationLists
  /** The notifications scheduled on the device, for the developer tools. */
  systemLists: Record<string, unknown[]>
  /** The last planned message of the remote configuration, and its day. */
  remotePushParams: RemotePushParams | null
  startDay: string | null
}

export const initialMessagingState: MessagingState = {
  idNotification: 1,
  lists: {},
  systemLists: {},
  remotePushParams: null,
  startDay: null,
}

const MESSAGING_ACTIONS_TYPES = {
  SET_ID_NOTIFICATION: 'MESSAGING/SET_ID_NOTIFICATION',
  SET_LISTS: 'MESSAGING/SET_LISTS',
  SET_SYSTEM_LISTS: 'MESSAGING/SET_SYSTEM_LISTS',
  SET_REMOTE_PUSH_PARAMS: 'MESSAGING/SET_REMOTE_PUSH_PARAMS',
  CLEAR_NOTIFICATIONS_DATA: 'MESSAGING/CLEAR_NOTIFICATIONS_DATA',
} as const

const T = MESSAGING_ACTIONS_TYPES

export function messagingReducer(state = initialMessagingState, { type, payload }: AppAction): MessagingState {
  switch (type) {
    case T.SET_ID_NOTIFICATION:
      return { ...state, idNotification: payload as number }
    case T.SET_LISTS:
      return { ...state, lists: { ...state.lists, ...(payload as NotificationLists) } }
    case T.SET_SYSTEM_LISTS:
      return { ...state, systemLists: { ...(payload as MessagingState['systemLists']) } }
    case T.SET_REMOTE_PUSH_PARAMS:
      return { ...state, remotePushParams: payload as RemotePushParams | null, startDay: payload ? today() : null }
    case T.CLEAR_NOTIFICATIONS_DATA: {
      const { lists, remotePushParams, startDay } = initialMessagingState
      return { ...state, lists, remotePushParams, startDay }
    }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

export const setIdNotification = (payload: number) => ({ type: T.SET_ID_NOTIFICATION, payload })
export const setNotificationLists = (payload: NotificationLists) => ({ type: T.SET_LISTS, payload })
export const setSystemLists = (payload: MessagingState['systemLists']) => ({ type: T.SET_SYSTEM_LISTS, payload })
export const setRemotePushParams = (payload: RemotePushParams | null) => ({ type: T.SET_REMOTE_PUSH_PARAMS, payload })
export const clearNotificationsData = () => ({ type: T.CLEAR_NOTIFICATIONS_DATA })

export const getNotificationLists = (state: AppState) => state.messaging.lists
