import { showNotification } from './show'
import { isPayload, type LocalNotification, type NotificationSetup } from './types'

// A page cannot plan notifications with the browser. It keeps a list and shows what falls due while it is open.

const KEY = '@notifications'
/** What fell due longer ago than this, while the page was closed or asleep, is not shown any more. */
const GRACE = 10 * 60_000
const LONGEST_TIMER = 2 ** 31 - 1
export const MOST_SCHEDULED = Infinity

let onTap: NotificationSetup['onTap'] = () => undefined
let timer: ReturnType<typeof setTimeout> | undefined

export function startNotifications(setup: NotificationSetup): void {
  onTap = setup.onTap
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

function write(list: LocalNotification[]): void {
  try {
    localStorage.setItem(KEY, JSON.stringify(list))
  } catch {
    // Storage is full or forbidden: a reminder less is better than an app that stops.
  }
  waitForNext(list)
}

function waitForNext(list: LocalNotification[]): void {
  clearTimeout(timer)
  if (!list.length) return
  const next = Math.min(...list.map(({ date }) => date.getTime()))
  timer = setTimeout(showDue, Math.min(Math.max(next - Date.now(), 0), LONGEST_TIMER))
}

function showDue(): void {
  const now = Date.now()
  const list = read()
  const due = list.filter(({ date }) => date.getTime() <= now)
  write(list.filter(kept => !due.includes(kept)))
  due
    .filter(({ date }) => now - date.getTime() < GRACE)
    .forEach(notification => showNotification(notification, () => onTap(notification.payload)))
}

/** Replaces a notification of the same id. A date in the past shows nothing. */
export async function scheduleNotification(notification: LocalNotification): Promise<void> {
  const others = read().filter(({ id }) => id !== notification.id)
  write(notification.date.getTime() > Date.now() ? [...others, notification] : others)
}

export async function cancelNotification(id: string): Promise<void> {
  write(read().filter(kept => kept.id !== id))
}

/** What is still ahead, soonest first. */
export async function getScheduledNotifications(): Promise<LocalNotification[]> {
  return read().sort((a, b) => a.date.getTime() - b.date.getTime())
}

/** The tab's icon has no number. */
export function setBadge(_count: number): void {}
