import { createStoredRecord } from './stored-record'

export type PropertyValue = string | number | boolean | null

const WRITE = { writeDelay: 200, isPutOff: true }
const properties = createStoredRecord<PropertyValue>('@RNOV/USER_PROPERTIES', WRITE)
const counters = createStoredRecord<number>('@RNOV/EVENT_COUNTERS', WRITE)

/** All properties and events since the installation. The experiments service asks for them in its rules. */
export const userProps = {
  fetch: properties.read,
  setUserProperty: (name: string, value: PropertyValue) => properties.set(name, () => value),
  fetchEventCounters: counters.read,
  trackEvent: (name: string) => counters.set(name, (count = 0) => count + 1),
}
