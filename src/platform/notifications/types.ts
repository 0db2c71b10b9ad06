export type NotificationPayload = Record<string, unknown>

export type LocalNotification = {
  id: string
  date: Date
  title: string
  text: string
  /** Comes back when the person taps it. */
  payload: NotificationPayload
  /** One of the categories that the start was given; it brings the buttons. */
  category?: string
  /** Address of a picture. Android shows none. */
  image?: string
  /** What the icon of the app then counts, on iOS. */
  badge?: number
}

/** How notifications may be shown. On Android and in a browser only `alert` is told. */
export type NotificationPermissions = {
  alert: boolean
  lockScreen?: boolean
  notificationCenter?: boolean
  /** As iOS counts: 0 not asked yet, 1 refused, 2 allowed, 3 allowed without a sound until the person decides. */
  authorizationStatus?: number
  /** False after a refusal for good: then only the system's settings help. */
  canAskAgain?: boolean
}

export type NotificationSetup = {
  /** The name under which Android lists the app's notifications in its settings; also their id. */
  channel: string
  /** The titles of the buttons by category. */
  categories: Record<string, string[]>
  /** Also told about the tap that started the app. `button` is the title of the pressed button, if it was one. */
  onTap: (payload: NotificationPayload, button?: string) => void
}

export const isPayload = (value: unknown): value is NotificationPayload =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
