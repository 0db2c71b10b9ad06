import type { NotificationRequest } from 'expo-notifications'
import { isPayload, type NotificationPayload } from './types'

/**
 * iOS gives a date back as "in so many seconds", so the date travels along. The payload travels as a text, because iOS
 * takes no `null` in it.
 */
export const wrapPayload = (date: Date, payload: NotificationPayload) => ({
  at: date.getTime(),
  payload: JSON.stringify(payload),
})

/** What a server sends is not wrapped. */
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
