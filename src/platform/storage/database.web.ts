// A built page holds these two functions as texts and calls them while the app's script is still on its way, see
// `scripts/page.mjs`. So they use nothing but what stands in them.

/** Null in browsers that forbid pages to keep anything, and in those that do not answer: the app must open all the same. */
export function openDatabase(): Promise<IDBDatabase | null> {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('storage', 1)
    setTimeout(reject, 3000)
    request.onupgradeneeded = () => request.result.createObjectStore('kv')
    request.onerror = () => reject(request.error)
    request.onsuccess = () => resolve(request.result)
  }).catch(() => null)
}

/** Everything that is kept at this moment, by key. Null if it cannot be read. */
export async function readAll(opening: Promise<IDBDatabase | null>): Promise<Map<IDBValidKey, unknown> | null> {
  const database = await opening
  return new Promise<Map<IDBValidKey, unknown>>((resolve, reject) => {
    setTimeout(reject, 3000)
    const transaction = database!.transaction('kv')
    const keys = transaction.objectStore('kv').getAllKeys()
    const values = transaction.objectStore('kv').getAll()
    values.onsuccess = () => resolve(new Map(keys.result.map((key, i) => [key, values.result[i]])))
    transaction.onabort = () => reject(transaction.error)
  }).catch(() => null)
}
