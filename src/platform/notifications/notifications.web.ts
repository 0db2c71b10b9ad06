import { showNotification } from './show'
import { isPayload, type LocalNotification, type NotificationSetup } from './types'

// A page cannot plan notifications with the browser. It keeps a list and shows what falls due while it is open.

const KEY = '@notifications'
/** What fell due longer ago than this, while the page was closed or asleep, is not shown any more. */
const GRACE = 10 * 60_000
const LONGEST_TIMER = 2 ** 31 - 1
/** More than fall due before the next planning, at midnight. A longer list would keep the page busy whenever it is written. */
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

/** Replaces everything that was planned. */
export function keepNotifications(list: LocalNotification[]): void {
  try {
    // Dates are slow to write as texts.
    const kept = list.map(notification => ({ ...notification, date: notification.date.getTime() }))
    localStorage.setItem(KEY, JSON.stringify(kept))
  } catch {
    // Storage is full or forbidden: a reminder less is better than an app that stops.
  }
  waitForNext(list)
}

function waitForNext(list: LocalNotification[]): void {
  clearTimeout(timer)
  nextDue = Math.min(...list.map(({ date }) => date.getTime()))
  if (list.length) timer = setTimeout(showDue, Math.min(Math.max(nextDue - Date.now(), 0), LONGEST_TIMER))
}

/** Timers come late in a page that was asleep. */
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
      showNotification(notification, button => setup.onTap(notification.payload, button), buttons)
    })
}

/** What is still ahead, soonest first. */
export async function getScheduledNotifications(): Promise<LocalNotification[]> {
  return read().sort((a, b) => a.date.getTime() - b.date.getTime())
}

/** The tab's icon has no number. */
export function setBadge(_count: number): void {}
