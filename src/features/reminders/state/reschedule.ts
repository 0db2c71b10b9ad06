import type { AppThunk } from '@/app/store/state'
import type { NotificationType } from '@/features/account/state/notification-types'
import { syncScheduled } from '@/platform/notifications/sync-scheduled'
import { permissionWasGranted } from './permissions'
import { PLANNERS } from './plans/planners'
import { selectNewCampaign } from './plans/remote-push'
import { addIndexTitleAndDescription, getLastNotification } from './plans/rotation'
import type { PlannedNotification } from './records'
import {
  clearNotificationsData,
  getNotificationLists,
  setIdNotification,
  setNotificationLists,
  setRemotePushParams,
} from './slice'
import { toLocalNotification } from './texts'

const ALL_TYPES = Object.keys(PLANNERS) as NotificationType[]

/** Reschedules everything; with `force` the stored reminders are ignored. */
export const rescheduleAllNotifications =
  (force = false): AppThunk<Promise<void>> =>
  async dispatch => {
    const isNewlyAllowed = await dispatch(permissionWasGranted())
    if (force || isNewlyAllowed) await dispatch(clearNotifications())
    await dispatch(rescheduleNotifications(...ALL_TYPES))
  }

export const clearNotifications = (): AppThunk<Promise<void>> => dispatch => {
  dispatch(clearNotificationsData())
  return syncScheduled([])
}

/** Yields to the event loop, so that the app stays responsive. */
const pause = () => new Promise(resolve => setTimeout(resolve))

/** Reschedules the given types in the store and on the device, after the UI has rendered the change. */
export const rescheduleNotifications =
  (...types: NotificationType[]): AppThunk<Promise<void>> =>
  async dispatch => {
    for (const type of types) {
      await pause()
      dispatch(replan(type))
    }
    await pause()
    await dispatch(scheduleOnDevice())
  }

/** Plans a type. Reminders with the same time and content keep their id and texts; the others are new. */
const replan =
  (type: NotificationType): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    const now = new Date()
    const stored = getNotificationLists(state)[type]
    const known = new Map(stored?.map(entry => [getUniqueNotificationKey(entry), entry]))
    const planned = addIndexTitleAndDescription(type, PLANNERS[type](state, now), getLastNotification(stored, now))
    const campaign = type === 'remote_push' && selectNewCampaign(state)

    let id = state.messaging.idNotification
    const list = planned
      .map(entry => known.get(getUniqueNotificationKey(entry)) ?? { ...entry, id: String(id++) })
      .sort((a, b) => a.dateUnix - b.dateUnix)
    const isSame = list.length === stored?.length && list.every((entry, i) => entry === stored[i])
    if (!isSame) dispatch(setNotificationLists({ [type]: list }))
    if (id !== state.messaging.idNotification) dispatch(setIdNotification(id))
    if (campaign) dispatch(setRemotePushParams(campaign))
  }

function getUniqueNotificationKey(entry: PlannedNotification & { id?: string }) {
  const { id: _id, indexTitle: _title, indexDescription: _description, ...content } = entry
  return JSON.stringify(content)
}

const scheduleOnDevice = (): AppThunk<Promise<void>> => (_, getState) => {
  const lists = Object.entries(getNotificationLists(getState()))
  return syncScheduled(
    lists.flatMap(([type, list]) => list.map(reminder => toLocalNotification(type as NotificationType, reminder))),
  )
}
