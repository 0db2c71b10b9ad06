import type { DeviceStorage } from './types'

const STORE = 'kv'
/** Some browsers never respond to a request for their database. */
const TIME_LIMIT = 3000

/** For browsers without a database: everything is lost when the page is closed. */
const memory = new Map<string, string | null>()

let opened: Promise<IDBDatabase | null> | null = null

const open = () => (opened ??= openDatabase().catch(() => null))

function openDatabase() {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('storage', 1)
    setTimeout(reject, TIME_LIMIT)
    request.onupgradeneeded = () => request.result.createObjectStore(STORE)
    request.onerror = () => reject(request.error)
    request.onsuccess = () => {
      // Browsers close the connection of a page that was suspended for long. The next call opens a new one.
      request.result.onclose = () => (opened = null)
      resolve(request.result)
    }
  })
}

type Ask<T> = (store: IDBObjectStore) => IDBRequest<T>[]

/** `isCommitted` ends the transaction at once, instead of waiting for further requests. */
function run<T>(database: IDBDatabase, mode: IDBTransactionMode, ask: Ask<T>, isCommitted = true): Promise<T[]> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The browser does not answer')), TIME_LIMIT)
    const transaction = database.transaction(STORE, mode)
    const requests = ask(transaction.objectStore(STORE))
    // Without this a change is lost if the page is closed right after it.
    if (isCommitted) transaction.commit?.()
    transaction.oncomplete = () => {
      clearTimeout(timer)
      // Browsers store long texts in separate files, and a committed transaction does not wait for reading those.
      const isCutShort = requests.some(request => request.readyState === 'pending')
      resolve(isCutShort ? run(database, mode, ask, false) : requests.map(request => request.result))
    }
    transaction.onabort = () => reject(transaction.error) // "QuotaExceededError": nothing of it was written
  })
}

/** Null removes the key. */
type Changes = Record<string, string | null>

/**
 * Changes that the database has not confirmed. Browsers drop them when the page is closed or reloaded, so a hidden page
 * also keeps them in `localStorage`, which writes at once. The next page writes them again.
 */
const UNCONFIRMED = '@unconfirmed'
const unconfirmed: Changes = {}

function keepUnconfirmed() {
  try {
    if (document.hidden && Object.keys(unconfirmed).length) {
      localStorage.setItem(UNCONFIRMED, JSON.stringify(unconfirmed))
    } else localStorage.removeItem(UNCONFIRMED)
  } catch {
    // `localStorage` is full or forbidden. Mostly the database is quick enough.
  }
}

async function write(changes: Changes) {
  Object.assign(unconfirmed, changes)
  if (document.hidden) keepUnconfirmed()
  const entries = Object.entries(changes)
  const change = (store: IDBObjectStore, [key, value]: [string, string | null]): IDBRequest =>
    value === null ? store.delete(key) : store.put(value, key)
  const database = await open()
  if (database) await run(database, 'readwrite', store => entries.map(entry => change(store, entry)))
  else entries.forEach(([key, value]) => memory.set(key, value))
  for (const [key, value] of entries) if (unconfirmed[key] === value) delete unconfirmed[key]
  keepUnconfirmed()
}

try {
  const changes = JSON.parse(localStorage.getItem(UNCONFIRMED) ?? 'null')
  // The first read comes later, so it waits for this.
  if (changes) write(changes).catch(() => undefined)
} catch {
  // `localStorage` is forbidden.
}
document.addEventListener('visibilitychange', keepUnconfirmed)

const toText = (value: unknown) => (typeof value === 'string' ? value : null)

export const storage: DeviceStorage = {
  getItem: async key => (await storage.getMany([key]))[0],
  setItem: (key, value) => storage.setMany({ [key]: value }),
  removeItem: key => storage.removeMany([key]),

  async getMany(keys) {
    const database = await open()
    if (!database) return keys.map(key => memory.get(key) ?? null)
    const values = await run<unknown>(database, 'readonly', store => keys.map(key => store.get(key)))
    return values.map(toText)
  },

  setMany: write,
  removeMany: keys => write(Object.fromEntries(keys.map(key => [key, null]))),
}
