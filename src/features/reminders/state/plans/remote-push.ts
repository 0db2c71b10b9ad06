import type { AppState } from '@/app/store/state'
import { getIsUseRemotePush, getRemotePushConfig } from '@/core/remote-config/selectors'
import { parseDate } from '@/core/dates/date'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import type { PlannedNotification, RemotePushParams } from '../records'
import { getNotificationLists } from '../slice'
import { limitDays, planDaily, timeStr2Seconds, writeMoment } from './days'

/** Plans the message of the remote configuration for a few days. */
export function getNotificationsRemotePush(state: AppState, now: Date): PlannedNotification[] {
  const campaign = selectNewCampaign(state)
  if (campaign) {
    const { title, body: message, days, time } = campaign
    const texts = { indexTitle: 0, indexDescription: 0, title, message }
    return planDaily(now, limitDays(days), time).map(day => ({ ...day, ...texts }))
  }
  // Planned messages stay, at the same local time after a change of the time zone.
  const planned = getNotificationLists(state).remote_push ?? []
  return planned.map(entry => ({ ...entry, ...writeMoment(parseDate(entry.date)) }))
}

/** The configured message, if it wasn't planned yet and notifications are allowed. */
export function selectNewCampaign(state: AppState): RemotePushParams | null {
  const { remotePushParams, startDay } = state.messaging
  const { title, body, days = 0, time } = getRemotePushConfig(state)
  const isWanted = getIsUseRemotePush(state) && state.user.pushNotificationResult
  if (!isWanted || !title || !body || !time || isNaN(timeStr2Seconds(time)) || !(days >= 1)) return null
  const params = { title, body, days, time }
  const isPlanned = startDay && keepUnchanged(remotePushParams, params) === remotePushParams
  return isPlanned ? null : params
}
