import * as Notifications from 'expo-notifications'
import { hasTimeZoneChanged } from '../device/time-zone'
import { storage } from '../storage/storage'
import { readPayload } from './payload'
import { isPayload, type NotificationSetup } from './types'

const KEPT = '@notifications/tap'
const KEPT_FOR = 15_000

type Tap = NotificationSetup['onTap']

export function watchTaps(onTap: Tap): void {
  let lastTap = ''
  const tell = ({ notification, actionIdentifier }: Notifications.NotificationResponse) => {
    const { identifier } = notification.request
    const button = actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER ? undefined : actionIdentifier
    // Android does not remove a notification after a press on one of its buttons.
    if (button) Notifications.dismissNotificationAsync(identifier).catch(() => undefined)
    // The tap that opened the app may be reported by the listener and by `getLastNotificationResponse`.
    const tap = `${identifier}/${notification.date}/${actionIdentifier}`
    const payload = readPayload(notification.request)
    if (tap === lastTap || !payload) return
    lastTap = tap
    if (hasTimeZoneChanged()) keepTap(payload, button)
    onTap(payload, button)
  }
  void takeKeptTap(onTap)
  Notifications.addNotificationResponseReceivedListener(tell)
  const launchTap = Notifications.getLastNotificationResponse()
  if (launchTap) tell(launchTap)
}

/** After a change of the time zone the app reloads its JavaScript, and the system does not report the tap again. */
const keepTap: Tap = (payload, button) =>
  void storage.setItem(KEPT, JSON.stringify({ payload, button, at: Date.now() })).catch(() => undefined)

async function takeKeptTap(onTap: Tap): Promise<void> {
  try {
    const { payload, button, at } = JSON.parse((await storage.getItem(KEPT)) ?? '{}')
    if (!isPayload(payload)) return
    await storage.removeItem(KEPT)
    if (Date.now() - at < KEPT_FOR) onTap(payload, button)
  } catch {
    // Without the stored tap, the app opens as usual.
  }
}
