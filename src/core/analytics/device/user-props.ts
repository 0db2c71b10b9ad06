import { createStoredRecord } from './stored-record'

export type PropertyValue = string | number | boolean | null

const WRITE = { writeDelay: 200, isDebounced: true }
const properties = createStoredRecord<PropertyValue>('@RNOV/USER_PROPERTIES', WRITE)
const counters = createStoredRecord<number>('@RNOV/EVENT_COUNTERS', WRITE)

/** All properties and event counts since the installation. The rules of experiments refer to them. */
export const userProps = {
  fetch: properties.read,
  setUserProperty: (name: string, value: PropertyValue) => properties.set(name, () => value),
  fetchEventCounters: counters.read,
  trackEvent: (name: string) => counters.set(name, (count = 0) => count + 1),
}
