import { whenStarted } from '../app-life/started'
import { openDatabase, readAll } from './database.web'
import type { DeviceStorage } from './types'

const STORE = 'kv'
/** A browser that has not answered by then will not do so any more. */
const TIME_LIMIT = 3000

/** For browsers that forbid pages to keep anything: the app works, and forgets with the page. */
const memory = new Map<string, string>()

/** Both have begun before this script was there. */
const page = globalThis as {
  storageOpening?: ReturnType<typeof openDatabase>
  storageReading?: ReturnType<typeof readAll>
}

let opened: Promise<IDBDatabase | null> | null = page.storageOpening?.then(watchClosing) ?? null

/** What the start asks for, except what has been written since. */
let early = page.storageReading
const changedKeys = new Set<string>()
const noteChange = (keys: string[]) => early && keys.forEach(key => changedKeys.add(key))
void whenStarted().then(() => {
  early = page.storageReading = undefined
  changedKeys.clear()
})

const open = () => (opened ??= openDatabase().then(watchClosing))

/** Browsers close the connection of a page that slept for long; the next call then opens a new one. */
function watchClosing(database: IDBDatabase | null) {
  if (database) database.onclose = () => (opened = null)
  return database
}

type Ask<T> = (store: IDBObjectStore) => IDBRequest<T>[]

/** `isTold` lets the transaction end as soon as it can, instead of waiting whether the page wants more of it. */
function run<T>(database: IDBDatabase, mode: IDBTransactionMode, ask: Ask<T>, isTold = true): Promise<T[]> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The browser does not answer')), TIME_LIMIT)
    const transaction = database.transaction(STORE, mode)
    const requests = ask(transaction.objectStore(STORE))
    // A page that is closed just now would else take its change with it, and so would one that waits for a reader.
    if (isTold) transaction.commit?.()
    transaction.oncomplete = () => {
      clearTimeout(timer)
      // Long texts lie in files of their own, for which a transaction that was told to end does not wait.
      const isCutShort = requests.some(request => request.readyState === 'pending')
      resolve(isCutShort ? run(database, mode, ask, false) : requests.map(request => request.result))
    }
    transaction.onabort = () => reject(transaction.error) // "QuotaExceededError": nothing of it was written
  })
}

const toText = (value: unknown) => (typeof value === 'string' ? value : null)

export const storage: DeviceStorage = {
  getItem: async key => (await storage.getMany([key]))[0],
  setItem: (key, value) => storage.setMany({ [key]: value }),
  removeItem: key => storage.removeMany([key]),

  async getMany(keys) {
    const records = keys.some(key => changedKeys.has(key)) ? null : await early
    if (records) return keys.map(key => toText(records.get(key)))
    const database = await open()
    if (!database) return keys.map(key => memory.get(key) ?? null)
    const values = await run<unknown>(database, 'readonly', store => keys.map(key => store.get(key)))
    return values.map(toText)
  },

  async setMany(values) {
    noteChange(Object.keys(values))
    const database = await open()
    const entries = Object.entries(values)
    if (!database) return entries.forEach(([key, value]) => memory.set(key, value))
    await run(database, 'readwrite', store => entries.map(([key, value]) => store.put(value, key)))
  },

  async removeMany(keys) {
    noteChange(keys)
    const database = await open()
    if (!database) return keys.forEach(key => memory.delete(key))
    await run(database, 'readwrite', store => keys.map(key => store.delete(key)))
  },

  async getAllKeys() {
    const database = await open()
    if (!database) return [...memory.keys()]
    const [keys] = await run(database, 'readonly', store => [store.getAllKeys()])
    return keys.map(String)
  },
}
