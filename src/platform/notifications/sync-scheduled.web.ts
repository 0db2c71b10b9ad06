import { keepNotifications, MOST_SCHEDULED, showOverdue } from './notifications'
import type { LocalNotification } from './types'

/** Stores exactly these notifications; if there are too many, the soonest are kept. */
export async function syncScheduled(planned: LocalNotification[]): Promise<void> {
  showOverdue()
  const ahead = planned.filter(({ date }) => date.getTime() > Date.now())
  keepNotifications(ahead.sort((a, b) => a.date.getTime() - b.date.getTime()).slice(0, MOST_SCHEDULED))
}
