import * as Notifications from 'expo-notifications'
import { Platform } from 'react-native'
import { copyPicture } from './picture'
import { readPayload, wrapPayload } from './payload'
import { watchTaps } from './taps'
import type { LocalNotification, NotificationSetup } from './types'

/**
 * iOS drops notifications beyond 64, even if they are due earlier than the others. Android refuses more than 500
 * alarms.
 */
export const MOST_SCHEDULED = Platform.OS === 'ios' ? 64 : 400

let channel = ''

/** Asks for no permission. */
export function startNotifications({ channel: name, categories, onTap }: NotificationSetup): void {
  channel = name
  // Android shows no banner for a silent notification.
  const shouldPlaySound = Platform.OS === 'android'
  const behavior = { shouldShowBanner: true, shouldShowList: true, shouldPlaySound, shouldSetBadge: false }
  Notifications.setNotificationHandler({ handleNotification: async () => behavior })
  void Notifications.setNotificationChannelAsync(name, { name, importance: Notifications.AndroidImportance.MAX })
  Object.entries(categories).forEach(([id, titles]) => {
    // iOS opens the app only with this option, Android always does.
    const options = { opensAppToForeground: true }
    const buttons = titles.map(buttonTitle => ({ identifier: buttonTitle, buttonTitle, options }))
    void Notifications.setNotificationCategoryAsync(id, buttons)
  })
  watchTaps(onTap)
}

/** Replaces a notification with the same id. One with a date in the past is not shown. */
export async function scheduleNotification(notification: LocalNotification): Promise<void> {
  const { id, date, title, text, payload, category, image, badge } = notification
  const attachments = Platform.OS === 'ios' && image ? await copyPicture(image, id) : undefined
  if (date.getTime() <= Date.now()) return // iOS throws for such a date.
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: {
      title,
      body: text,
      data: wrapPayload(date, payload),
      categoryIdentifier: category,
      badge,
      priority: Notifications.AndroidNotificationPriority.MAX,
      attachments,
    },
    trigger: { type: Notifications.SchedulableTriggerInputTypes.DATE, date, channelId: channel },
  })
}

export async function cancelNotification(id: string): Promise<void> {
  await Notifications.cancelScheduledNotificationAsync(id)
}

/** The scheduled notifications, soonest first. */
export async function getScheduledNotifications(): Promise<LocalNotification[]> {
  const requests = await Notifications.getAllScheduledNotificationsAsync()
  return requests
    .map(request => ({
      id: request.identifier,
      date: new Date(Number(request.content.data?.at)),
      title: request.content.title ?? '',
      text: request.content.body ?? '',
      payload: readPayload(request) ?? {},
      category: request.content.categoryIdentifier ?? undefined,
    }))
    .sort((a, b) => a.date.getTime() - b.date.getTime())
}

/** Removes the number on the app's icon. On Android this would remove all notifications. */
export function clearBadge(): void {
  if (Platform.OS === 'android') return
  Notifications.setBadgeCountAsync(0).catch(() => undefined)
}
