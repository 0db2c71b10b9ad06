import { whenCalm } from '@/platform/app-life/idle'
import { watchAppState } from '@/platform/app-life/app-state'
import { IS_WEB } from '@/platform/device/os'
import { userProps, type PropertyValue } from '../device/user-props'
import type { EventParams } from '../hub'
import { hasCollector } from './api'
import { flushQueue } from './flush'
import { createQueue, type QueueEntry } from './queue'

/** A page may be closed at any moment, so there the queue hardly waits for more. */
const PERIOD = IS_WEB ? 100 : 4000

/** The first screen comes first. Until it can be used, a dozen events would each write for themselves. */
const firstScreen = whenCalm()
const queue = createQueue(firstScreen)
let isStarted = false
let failures = 0
let runningFlushes = 0
let timer: ReturnType<typeof setTimeout> | undefined

/** The event collector. What it is told lies in storage until it has arrived; while there is no connection, tries grow rare. */
export const tallyoClient = {
  async init() {
    if (!hasCollector) return
    await queue.restore()
    tallyoClient.setUserProperty('__last_session__', Date.now())
    void firstScreen.then(() => {
      isStarted = true
      // It hears the present state at once, so this is the first flush too. Whoever leaves may not come back for long.
      watchAppState(() => void flush())
    })
  },

  trackEvent(name: string, params: EventParams | null = {}) {
    if (!hasCollector) return
    if (name) add({ event_name: name, event_time_ms: Date.now(), event_params: params })
    void userProps.trackEvent(name)
  },

  /** Records and lists are no values of a property; they are ignored. */
  setUserProperty(name: string, value: unknown) {
    if (!hasCollector || (typeof value === 'object' && value !== null)) return
    if (name) add({ name, value: value as PropertyValue })
    void userProps.setUserProperty(name, value as PropertyValue)
  },

  pushFCMToken(token: string) {
    tallyoClient.setUserProperty('__fcm_token__', token)
    tallyoClient.setUserProperty('__tz_offset__', new Date().getTimezoneOffset())
  },

  flush: () => flush(),
}

function add(entry: QueueEntry) {
  queue.push(entry)
  if (isStarted && runningFlushes === 0) timer ??= setTimeout(flush, PERIOD)
}

async function flush() {
  clearTimeout(timer)
  timer = undefined
  if (queue.isEmpty()) return
  runningFlushes++
  failures = (await flushQueue(queue)) ? 0 : failures + 1
  runningFlushes--
  clearTimeout(timer)
  timer = queue.isEmpty() ? undefined : setTimeout(flush, PERIOD * (failures * 2 || 1))
}
