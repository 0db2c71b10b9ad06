import { isRecord, parseJson } from '@/core/store/shapes'
import { storage } from '@/platform/storage/storage'

type Fields<Value> = Readonly<Record<string, Value>>
type Timing = {
  writeDelay: number
  /** Each change restarts the delay. */
  isDebounced?: boolean
}

/** A record stored on the device and cached in memory. Changes are written together after a delay. Never rejects. */
export function createStoredRecord<Value>(key: string, { writeDelay, isDebounced = false }: Timing) {
  let fields: Fields<Value> = {}
  let loading: Promise<void> | null = null
  let timer: ReturnType<typeof setTimeout> | null = null

  const load = () => (loading ??= readRecord<Value>(key).then(stored => void (fields = stored)))

  function planWrite() {
    if (timer && !isDebounced) return
    if (timer) clearTimeout(timer)
    timer = setTimeout(() => {
      timer = null
      storage.setItem(key, JSON.stringify(fields)).catch(() => undefined)
    }, writeDelay)
  }

  return {
    read: () => load().then(() => fields),
    /** Changes are applied in the order of their calls. */
    async set(name: string, change: (old: Value | undefined) => Value) {
      await load()
      const value = change(fields[name])
      fields = { ...fields, [name]: value }
      planWrite()
      return value
    },
  }
}

/** Reads a record. Resolves to an empty one if it is absent or damaged. */
export async function readRecord<Value>(key: string): Promise<Fields<Value>> {
  const text = await storage.getItem(key).catch(() => null)
  const stored = parseJson(text ?? '')
  return isRecord(stored) ? (stored as Fields<Value>) : {}
}
