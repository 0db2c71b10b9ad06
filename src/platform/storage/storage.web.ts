import type { DeviceStorage } from './types'

const STORE = 'kv'
let opened: Promise<IDBDatabase | null> | null = null

/** For browsers that forbid pages to keep anything: the app works, and forgets with the page. */
const memory = new Map<string, string>()

function open(): Promise<IDBDatabase | null> {
  opened ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('storage', 1)
    request.onupgradeneeded = () => request.result.createObjectStore(STORE)
    request.onerror = () => reject(request.error)
    request.onsuccess = () => {
      // Browsers close the connection of a page that slept for long; the next call then opens a new one.
      request.result.onclose = () => (opened = null)
      resolve(request.result)
    }
  }).catch(() => null)
  return opened
}

function run<T>(database: IDBDatabase, mode: IDBTransactionMode, ask: (store: IDBObjectStore) => IDBRequest<T>[]) {
  return new Promise<T[]>((resolve, reject) => {
    const transaction = database.transaction(STORE, mode)
    const requests = ask(transaction.objectStore(STORE))
    // Without this a page that is closed just now would take the change with it. After reading it would be wrong: long
    // texts are read from files of their own, and a transaction that is told to end does not wait for them.
    if (mode === 'readwrite') transaction.commit?.()
    transaction.oncomplete = () => resolve(requests.map(request => request.result))
    transaction.onabort = () => reject(transaction.error) // "QuotaExceededError": nothing of it was written
  })
}

export const storage: DeviceStorage = {
  getItem: async key => (await storage.getMany([key]))[0],
  setItem: (key, value) => storage.setMany({ [key]: value }),
  removeItem: key => storage.removeMany([key]),

  async getMany(keys) {
    const database = await open()
    if (!database) return keys.map(key => memory.get(key) ?? null)
    const values = await run<unknown>(database, 'readonly', store => keys.map(key => store.get(key)))
    return values.map(value => (typeof value === 'string' ? value : null))
  },

  async setMany(values) {
    const database = await open()
    const entries = Object.entries(values)
    if (!database) return entries.forEach(([key, value]) => memory.set(key, value))
    await run(database, 'readwrite', store => entries.map(([key, value]) => store.put(value, key)))
  },

  async removeMany(keys) {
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
