import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { today } from '@/core/dates/date'
import { prepareReducer } from '@/core/store/prepare-reducer'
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

const initialState: MessagingState = {
  idNotification: 1,
  lists: {},
  systemLists: {},
  remotePushParams: null,
  startDay: null,
}

const slice = createSlice({
  name: 'MESSAGING',
  initialState,
  reducers: {
    SET_ID_NOTIFICATION: (state, { payload }: PayloadAction<number>) => ({ ...state, idNotification: payload }),
    SET_LISTS: (state, { payload }: PayloadAction<NotificationLists>) => ({
      ...state,
      lists: { ...state.lists, ...payload },
    }),
    SET_SYSTEM_LISTS: (state, { payload }: PayloadAction<MessagingState['systemLists']>) => ({
      ...state,
      systemLists: payload,
    }),
    SET_REMOTE_PUSH_PARAMS: (state, { payload }: PayloadAction<RemotePushParams | null>) => ({
      ...state,
      remotePushParams: payload,
      startDay: payload ? today() : null,
    }),
    CLEAR_NOTIFICATIONS_DATA: state => ({ ...state, lists: {}, remotePushParams: null, startDay: null }),
  },
})
export const messagingReducer = prepareReducer(slice.reducer)
export const {
  SET_ID_NOTIFICATION: setIdNotification,
  SET_LISTS: setNotificationLists,
  SET_SYSTEM_LISTS: setSystemLists,
  SET_REMOTE_PUSH_PARAMS: setRemotePushParams,
  CLEAR_NOTIFICATIONS_DATA: clearNotificationsData,
} = slice.actions

export const getNotificationLists = (state: AppState) => state.messaging.lists
