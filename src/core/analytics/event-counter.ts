import { storage } from '@/platform/storage/storage'
import { createStoredRecord } from './device/stored-record'
import type { EventOptions, EventParams } from './hub'
import { AC } from './names'
import { trackEvent } from './track-event'

const KEY = 'eventCounter'
const MILESTONES = [1, 2, 3, 5, 10]

const counter = createStoredRecord<number>(KEY, { writeDelay: 3000 })

/** Resolves to the number of times that this has been counted since the installation, this time included. */
const incrementCounter = (category: string, event: string) =>
  counter.set(`${category}-${event}`, (count = 0) => count + 1)

/** ["check"], and at the counts of `MILESTONES` ["check", "check_5"]. */
const returnActionsNamesArr = (category: string, event: string, count: number) =>
  category !== AC.COUNTER.rate_us && MILESTONES.includes(count) ? [event, `${event}_${count}`] : [event]

/** Records an event, and at the counts of `MILESTONES` a second one without parameters, such as "check_5". */
export async function trackEventCounter(
  category: string,
  event: string,
  params?: EventParams | null,
  options?: EventOptions,
) {
  const count = await incrementCounter(category, event)
  const [name, milestone] = returnActionsNamesArr(category, event, count)
  trackEvent(category, name, params, options)
  if (milestone) trackEvent(category, milestone, null, options)
}

/** The counts stay in memory: the next event writes them again. */
export const deleteEventCounterFromStorage = () => storage.removeItem(KEY)
