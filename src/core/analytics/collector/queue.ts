import { isRecord, parseJson } from '@/core/store/shapes'
import { storage } from '@/platform/storage/storage'
import type { PropertyValue } from '../device/user-props'
import type { EventParams } from '../hub'

export type QueuedEvent = { event_name: string; event_time_ms: number; event_params: EventParams | null }
export type QueuedProperty = { name: string; value: PropertyValue }
export type QueueEntry = QueuedEvent | QueuedProperty
export type Batch = Map<string, QueueEntry>

const PREFIX = '@RN_TALLY/'
const KEYS = '@RN_TALLY_KEYS'
/** After weeks without a connection one request could not carry everything. */
const BATCH_SIZE = 500

export const isEvent = (entry: QueueEntry): entry is QueuedEvent => 'event_name' in entry

/**
 * Events and properties that still have to reach the collector. An entry stays in storage until it is delivered, so
 * that an app that is closed before that sends it at its next start. The next batch is taken from `waiting`. Nothing is
 * written to storage before `mayWrite` resolves.
 */
export function createQueue(mayWrite: Promise<void>) {
  let waiting: Batch = new Map()
  /** Keys of all entries in storage, including batches that are being sent. */
  let keys = new Set<string>()
  let restoring: Promise<void> | null = null
  /** New entries, collected so that one write stores them together. */
  let unwritten: Record<string, string> = {}

  /** The list of keys must be complete before it is written for the first time. */
  const restore = () => (restoring ??= readStored().then(addStored))

  function addStored(stored: Batch) {
    waiting = new Map([...stored, ...waiting])
    keys = new Set([...stored.keys(), ...keys])
  }

  async function writeNew() {
    await Promise.all([restore(), mayWrite])
    const texts = unwritten
    unwritten = {}
    await storage.setMany({ ...texts, [KEYS]: JSON.stringify([...keys]) })
  }

  return {
    restore,
    isEmpty: () => waiting.size === 0,
    push(entry: QueueEntry) {
      let key = String(Date.now())
      while (keys.has(key)) key = `0${key}`
      keys.add(key)
      waiting.set(key, entry)
      const isPlanned = Object.keys(unwritten).length > 0
      unwritten[PREFIX + key] = JSON.stringify(entry)
      if (!isPlanned) write(writeNew)
    },
    /**
     * Takes the oldest waiting entries. The caller must `remove` them once delivered, or `putBack` them after a
     * failure.
     */
    take(): Batch {
      const entries = [...waiting]
      waiting = new Map(entries.slice(BATCH_SIZE))
      return new Map(entries.slice(0, BATCH_SIZE))
    },
    putBack(batch: Batch) {
      waiting = new Map([...batch, ...waiting])
    },
    remove(batch: Batch) {
      for (const key of batch.keys()) keys.delete(key)
      write(async () => {
        await storage.setItem(KEYS, JSON.stringify([...keys]))
        await storage.removeMany([...batch.keys()].map(key => PREFIX + key))
      })
    },
  }
}

/** If the storage is full, the entry still waits in memory and is lost only when the app is closed. */
const write = (work: () => Promise<void>) => void work().catch(() => undefined)

async function readStored(): Promise<Batch> {
  const stored: Batch = new Map()
  try {
    const keys = JSON.parse((await storage.getItem(KEYS)) ?? '[]') as string[]
    const texts = await storage.getMany(keys.map(key => PREFIX + key))
    texts.forEach((text, i) => {
      const entry = parseJson(text ?? '')
      if (isRecord(entry)) stored.set(keys[i], entry as QueueEntry)
    })
  } catch {
    // An unreadable list counts as an empty one.
  }
  return stored
}
