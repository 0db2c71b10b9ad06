import { keepNotifications, MOST_SCHEDULED, showOverdue } from './notifications'
import type { LocalNotification } from './types'

/** Makes the page remember exactly these notifications, the soonest first. */
export async function syncScheduled(planned: LocalNotification[]): Promise<void> {
  showOverdue()
  const ahead = planned.filter(({ date }) => date.getTime() > Date.now())
  keepNotifications(ahead.sort((a, b) => a.date.getTime() - b.date.getTime()).slice(0, MOST_SCHEDULED))
}
