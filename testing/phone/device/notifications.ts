export interface Notification {
  identifier: string
  content: { title?: string | null; body?: string | null }
  trigger: unknown
}

/** The system's scheduled notifications. */
export const createScheduler = (planned: Map<string, Notification>) => ({
  scheduleNotificationAsync: async (identifier: string, content: Notification['content'], trigger: unknown) => {
    planned.set(identifier, structuredClone({ identifier, content, trigger }))
    return identifier
  },
  cancelScheduledNotificationAsync: async (identifier: string) => void planned.delete(identifier),
  cancelAllScheduledNotificationsAsync: async () => planned.clear(),
  getAllScheduledNotificationsAsync: async () => [...planned.values()],
})

/** The event that the app receives when a notification is tapped. */
export const toTap = (request: Notification) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: { date: Date.now(), request },
})
