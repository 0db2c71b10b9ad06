import * as Notifications from 'expo-notifications'
import { Platform } from 'react-native'
import { copyPicture } from './picture'
import { isPayload, type LocalNotification, type NotificationPayload, type NotificationSetup } from './types'

let channel = ''

/** Asks for no permission. */
export function startNotifications({ channel: name, categories, onTap }: NotificationSetup): void {
  channel = name
  const behavior = { shouldShowBanner: true, shouldShowList: true, shouldPlaySound: false, shouldSetBadge: false }
  Notifications.setNotificationHandler({ handleNotification: async () => behavior })
  void Notifications.setNotificationChannelAsync(name, { name, importance: Notifications.AndroidImportance.MAX })
  Object.entries(categories).forEach(([id, titles]) => {
    const buttons = titles.map(buttonTitle => ({ identifier: buttonTitle, buttonTitle }))
    void Notifications.setNotificationCategoryAsync(id, buttons)
  })
  watchTaps(onTap)
}

function watchTaps(onTap: NotificationSetup['onTap']): void {
  let lastTap = ''
  const tell = ({ notification }: Notifications.NotificationResponse) => {
    // Else the same tap comes again when the scripts start anew.
    Notifications.clearLastNotificationResponse()
    // The tap that started the app may arrive both ways.
    const tap = `${notification.request.identifier}/${notification.date}`
    const payload = readPayload(notification.request)
    if (tap === lastTap || !payload) return
    lastTap = tap
    onTap(payload)
  }
  Notifications.addNotificationResponseReceivedListener(tell)
  const launchTap = Notifications.getLastNotificationResponse()
  if (launchTap) tell(launchTap)
}

/** Ours are wrapped together with their date; what a server sends is not. */
function readPayload({ content }: Notifications.NotificationRequest): NotificationPayload | null {
  const payload = typeof content.data?.at === 'number' ? content.data.payload : content.data
  return isPayload(payload) ? payload : null
}

/** Replaces a notification of the same id. A date in the past shows nothing. */
export async function scheduleNotification(notification: LocalNotification): Promise<void> {
  const { id, date, title, text, payload, category, image, badge } = notification
  if (date.getTime() <= Date.now()) return
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: {
      title,
      body: text,
      // iOS gives a date back as "in so many seconds", so it travels along.
      data: { at: date.getTime(), payload },
      categoryIdentifier: category,
      badge,
      priority: Notifications.AndroidNotificationPriority.MAX,
      attachments: Platform.OS === 'ios' && image ? await copyPicture(image, id) : undefined,
    },
    trigger: { type: Notifications.SchedulableTriggerInputTypes.DATE, date, channelId: channel },
  })
}

export async function cancelNotification(id: string): Promise<void> {
  await Notifications.cancelScheduledNotificationAsync(id)
}

/** What is still ahead, soonest first. iOS keeps only the 64 soonest. */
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

/** The number on the app's icon. */
export function setBadge(count: number): void {
  Notifications.setBadgeCountAsync(count).catch(() => undefined)
}
