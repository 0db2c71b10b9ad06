export type NotificationPayload = Record<string, unknown>

export type LocalNotification = {
  id: string
  date: Date
  title: string
  text: string
  /** Passed to `onTap` when the person taps the notification. */
  payload: NotificationPayload
  /** One of the categories of `NotificationSetup`, which define the buttons. */
  category?: string
  /** Address of a picture. Not shown on Android. */
  image?: string
  /** The number that iOS then shows on the app's icon. */
  badge?: number
}

/** How notifications may be shown. Android and browsers report only `alert`. */
export type NotificationPermissions = {
  alert: boolean
  lockScreen?: boolean
  notificationCenter?: boolean
  /** The status of iOS: 0 not determined, 1 denied, 2 authorized, 3 provisional. */
  authorizationStatus?: number
  /** False after a final refusal: then the permission can be given only in the system's settings. */
  canAskAgain?: boolean
}

export type NotificationSetup = {
  /** The name under which Android lists the app's notifications in its settings; also their id. */
  channel: string
  /** The titles of the buttons by category. */
  categories: Record<string, string[]>
  /** Also called for the tap that opened the app. `button` is the title of the pressed button, if there was one. */
  onTap: (payload: NotificationPayload, button?: string) => void
}

export const isPayload = (value: unknown): value is NotificationPayload =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
