import type { NotificationRequest } from 'expo-notifications'
import { isPayload, type NotificationPayload } from './types'

/**
 * The date is part of the data, because iOS returns a scheduled date only as a number of seconds from now. The payload
 * is a text, because iOS does not accept `null` in it.
 */
export const wrapPayload = (date: Date, payload: NotificationPayload) => ({
  at: date.getTime(),
  payload: JSON.stringify(payload),
})

/** Notifications from a server are not wrapped. */
export function readPayload({ content: { data } }: NotificationRequest): NotificationPayload | null {
  const payload = typeof data?.at === 'number' ? parse(String(data.payload)) : data
  return isPayload(payload) ? payload : null
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return null
  }
}
