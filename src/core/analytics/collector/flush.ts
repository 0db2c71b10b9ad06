/*
 * Delivers one batch of the queue to the collector and reports whether that worked, from which the
 * client derives its next pause. A batch is split into events and properties, which are sent at
 * the same time and succeed or fail separately. Delivered entries leave the queue for good; the
 * others return to its front for a later flush.
 */
import { storage } from '@/platform/storage/storage'
import { OS_NAME } from '@/platform/device/os'
import { getDeviceProps } from '../device/device-props'
import { getDeviceIds } from '../device/ids'
import { readRecord } from '../device/stored-record'
import type { PropertyValue } from '../device/user-props'
import { tallyoApi } from './api'
import { isEvent, type Batch, type createQueue, type QueuedEvent, type QueuedProperty } from './queue'

/**
 * Holds the last delivered value of each property, against which `sendProperties` compares.
 */
const SENT_PROPERTIES = '@TALLYO/USER_PROPERTIES'
const SDK_VERSION = '3.2.0'

/** Sends the next batch: one request for events, one for properties. Resolves to true if both were delivered. */
export async function flushQueue(queue: ReturnType<typeof createQueue>): Promise<boolean> {
  // Finding the device's ids may take seconds. Until then the entries stay in the queue, where another flush finds
  // them.
  const envelope = await createEnvelope()
  // Taken only after the await, with no further await before `deliver` starts, so each taken entry
  // ends in `remove` or `putBack`.
  const entries = [...queue.take()]
  const events: Batch = new Map(entries.filter(([, entry]) => isEvent(entry)))
  const properties: Batch = new Map(entries.filter(([, entry]) => !isEvent(entry)))

  // Turns a failure into false instead of rejecting, so one failed request does not hide the
  // result of the other. An empty batch counts as delivered.
  async function deliver(batch: Batch, send: () => Promise<void>) {
    if (batch.size === 0) return true
    try {
      await send()
      queue.remove(batch)
      return true
    } catch {
      queue.putBack(batch)
      return false
    }
  }

  const results = await Promise.all([
    deliver(events, () =>
      tallyoApi.request('/collector/event', { ...envelope, events: [...events.values()] as QueuedEvent[] }),
    ),
    deliver(properties, () => sendProperties(envelope, [...properties.values()] as QueuedProperty[])),
  ])
  return results.every(Boolean)
}

async function createEnvelope() {
  const { app_version, os_version } = getDeviceProps()
  return { platform: OS_NAME, ...(await getDeviceIds()), app_version, os_version, sdk_version: SDK_VERSION }
}

/** Sends only the properties that differ from those sent before. */
async function sendProperties(envelope: object, properties: QueuedProperty[]) {
  const sent = await readRecord<PropertyValue>(SENT_PROPERTIES)
  const device = Object.entries(getDeviceProps()).map(([name, value]) => [`__${name}__`, value])
  // Later entries win: of two queued values for one name the newer is sent, and device values
  // replace queued ones of the same name.
  const values: Record<string, PropertyValue> = {
    ...Object.fromEntries(properties.map(({ name, value }) => [name, value])),
    ...Object.fromEntries(device),
    __sdk_version__: SDK_VERSION,
  }
  const changed = Object.entries(values).filter(([name, value]) => value !== sent[name])
  if (changed.length > 0) {
    await tallyoApi.request('/collector/user-property', { ...envelope, user_properties: Object.fromEntries(changed) })
  }
  // Reached only if the request succeeded or was not needed, so after a failure the same values
  // still count as changed. If this write fails, they are merely sent again.
  storage.setItem(SENT_PROPERTIES, JSON.stringify({ ...sent, ...values })).catch(() => undefined)
}
