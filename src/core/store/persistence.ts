import type { DeviceStorage } from '@/platform/storage/types'
import { isRecord, parseJson, type Shape } from './shapes'

export type PersistedSlice = {
  stateKey: string
  /** The key under which the slice is stored on the device. */
  storageKey: string
  /** Fields that are not stored. */
  keptOut?: readonly string[]
  /** More checks for stored fields. One that does not pass, or has another type, gets its initial value. */
  shapes?: Readonly<Record<string, Shape | undefined>>
}

type Slices = Record<string, Record<string, unknown>>
type Store = { getState: () => unknown; subscribe: (listener: () => void) => () => void }

const WRITE_PAUSE = 250

/**
 * Stores slices on the device. `restore` reads all of them at once. After `start`, slices that change are written a
 * moment later, so that several quick changes need one write.
 */
export function createPersistence(storage: DeviceStorage, slices: readonly PersistedSlice[]) {
  const written: Slices = {}
  let timer: ReturnType<typeof setTimeout> | undefined

  /** Writes changed slices at once, for when the app may be closed. */
  async function flush(store: Store) {
    clearTimeout(timer)
    timer = undefined
    const state = store.getState() as Slices
    const texts: Record<string, string> = {}
    const before: Slices = {}
    for (const { stateKey, storageKey, keptOut } of slices) {
      const record = withoutFields(state[stateKey], keptOut)
      if (isSame(record, written[stateKey])) continue
      before[stateKey] = written[stateKey]
      written[stateKey] = record
      texts[storageKey] = JSON.stringify(record)
    }
    if (!Object.keys(texts).length) return
    await storage.setMany(texts).catch(error => {
      // If the storage is full, the former records stay and the next change tries again.
      Object.assign(written, before)
      console.warn('The device did not take the changes', error)
    })
  }

  return {
    flush,

    /** Resolves to the initial state merged with what is stored on the device. */
    async restore(initial: Slices): Promise<Slices> {
      const texts = await storage.getMany(slices.map(slice => slice.storageKey)).catch(() => [])
      const restored = { ...initial }
      slices.forEach(({ stateKey, keptOut, shapes = {} }, index) => {
        const own = initial[stateKey]
        const record = withoutFields(readRecord(texts[index]), keptOut)
        const fitting = Object.entries(record).filter(
          ([name, value]) => isOfSameKind(value, own[name]) && (shapes[name]?.(value) ?? true),
        )
        restored[stateKey] = { ...own, ...Object.fromEntries(fitting) }
        written[stateKey] = withoutFields(restored[stateKey], keptOut)
      })
      return restored
    },

    start(store: Store) {
      return store.subscribe(() => {
        timer ??= setTimeout(() => flush(store), WRITE_PAUSE)
      })
    },
  }
}

function withoutFields(record: Record<string, unknown>, names: readonly string[] = []) {
  return Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)))
}

function isSame(one: Record<string, unknown>, other: Record<string, unknown> = {}) {
  const names = Object.keys(one)
  return names.length === Object.keys(other).length && names.every(name => one[name] === other[name])
}

/** Returns no fields for a damaged record. */
function readRecord(text: string | null | undefined): Record<string, unknown> {
  const record = parseJson(text ?? '')
  return isRecord(record) ? record : {}
}

/** Selectors expect lists and records to exist, so null does not replace them. */
function isOfSameKind(value: unknown, initial: unknown) {
  const expected = kindOf(initial)
  if (value === null) return expected !== 'object' && expected !== 'list'
  return expected === 'nothing' || kindOf(value) === expected
}

export const kindOf = (value: unknown) => {
  if (value === null || value === undefined) return 'nothing'
  return Array.isArray(value) ? 'list' : typeof value
}
