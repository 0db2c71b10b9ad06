import { whenCalm } from '@/platform/app-life/idle'
import { watchAppState } from '@/platform/app-life/app-state'
import { IS_WEB } from '@/platform/device/os'
import { userProps, type PropertyValue } from '../device/user-props'
import type { EventParams } from '../hub'
import { hasCollector } from './api'
import { flushQueue } from './flush'
import { createQueue, type QueueEntry } from './queue'

/** Pause before new entries are sent together. Short in browsers, where a page may be closed at any moment. */
const PERIOD = IS_WEB ? 100 : 4000

/** Nothing is written or sent until the first screen can be used, as that would slow it down. */
const firstScreen = whenCalm()
const queue = createQueue(firstScreen)
let isStarted = false
let failures = 0
let runningFlushes = 0
let timer: ReturnType<typeof setTimeout> | undefined

/**
 * Client of the event collector. Events and properties stay in storage until they are delivered; after each failure the
 * pause before the next try grows.
 */
export const tallyoClient = {
  async init() {
    if (hasCollector) await queue.restore()
    tallyoClient.setUserProperty('__last_session__', Date.now())
    void firstScreen.then(() => {
      isStarted = true
      // Called at once with the current state, so this is also the first flush. Later it flushes when the app is left,
      // because it may not be opened again for long.
      watchAppState(() => void flush())
    })
  },

  trackEvent(name: string, params: EventParams | null = {}) {
    if (name) add({ event_name: name, event_time_ms: Date.now(), event_params: params })
    void userProps.trackEvent(name)
  },

  /** Ignores records and lists: a property holds a single value. */
  setUserProperty(name: string, value: unknown) {
    if (typeof value === 'object' && value !== null) return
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
  if (!hasCollector) return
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
