import { notify } from './notify'
import { isPayload, type LocalNotification, type NotificationSetup } from './types'

// Browsers cannot schedule notifications. The page stores a list and shows those that are due while it is open.

const KEY = '@notifications'
/** A notification that was due longer ago, while the page was closed or suspended, is not shown. */
const GRACE = 10 * 60_000
const LONGEST_TIMER = 2 ** 31 - 1
/** More than are due until midnight, when the app plans again. A longer list would be slow to write. */
export const MOST_SCHEDULED = 200

let setup: NotificationSetup = { channel: '', categories: {}, onTap: () => undefined }
let timer: ReturnType<typeof setTimeout> | undefined
let nextDue = Infinity

export function startNotifications(given: NotificationSetup): void {
  setup = given
  showDue()
}

function read(): LocalNotification[] {
  try {
    const list: unknown = JSON.parse(localStorage.getItem(KEY) ?? '[]')
    if (!Array.isArray(list)) return []
    return list
      .map(kept => ({ ...kept, date: new Date(kept?.date) }))
      .filter(kept => typeof kept.id === 'string' && !isNaN(kept.date.getTime()) && isPayload(kept.payload))
  } catch {
    return []
  }
}

/** Replaces the stored list. */
export function keepNotifications(list: LocalNotification[]): void {
  try {
    // Numbers are faster to serialize than dates.
    const kept = list.map(notification => ({ ...notification, date: notification.date.getTime() }))
    localStorage.setItem(KEY, JSON.stringify(kept))
  } catch {
    // If the storage is full or forbidden, reminders are lost but the app works.
  }
  waitForNext(list)
}

function waitForNext(list: LocalNotification[]): void {
  clearTimeout(timer)
  nextDue = Math.min(...list.map(({ date }) => date.getTime()))
  if (list.length) timer = setTimeout(showDue, Math.min(Math.max(nextDue - Date.now(), 0), LONGEST_TIMER))
}

/** Shows notifications whose timer is late because the page was suspended. */
export function showOverdue(): void {
  if (nextDue <= Date.now()) showDue()
}

function showDue(): void {
  const now = Date.now()
  const list = read()
  const due = list.filter(({ date }) => date.getTime() <= now)
  keepNotifications(list.filter(kept => !due.includes(kept)))
  due
    .filter(({ date }) => now - date.getTime() < GRACE)
    .forEach(notification => {
      const buttons = setup.categories[notification.category ?? '']
      notify(notification, button => setup.onTap(notification.payload, button), buttons)
    })
}

/** The scheduled notifications, soonest first. */
export async function getScheduledNotifications(): Promise<LocalNotification[]> {
  return read().sort((a, b) => a.date.getTime() - b.date.getTime())
}

/** Browsers show no number on a tab's icon. */
export function clearBadge(): void {}
