import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'
import type { DeviceStorage } from './types'

/** The name and the table of `expo-sqlite/kv-store`, which wrote this database in earlier versions. */
const NAME = 'storage'
const TABLE = 'CREATE TABLE IF NOT EXISTS storage (key TEXT PRIMARY KEY NOT NULL, value TEXT)'

let opening: Promise<SQLiteDatabase> | undefined
let last: Promise<unknown> = Promise.resolve()

async function open() {
  const database = await openDatabaseAsync(NAME)
  await database.execAsync(TABLE)
  return database
}

/** Calls run one after another. If the database cannot be opened, the next call tries again. */
function run<Result>(work: (database: SQLiteDatabase) => Promise<Result>): Promise<Result> {
  const result = last.then(async () => {
    opening ??= open().catch(error => {
      opening = undefined
      throw error
    })
    return work(await opening)
  })
  last = result.catch(() => undefined)
  return result
}

const repeat = (text: string, { length }: { length: number }) => Array(length).fill(text).join()

/** All keys of a call take a single statement: it is written whole or not at all, and the start reads many keys. */
export const storage: DeviceStorage = {
  getItem: async key => (await storage.getMany([key]))[0],
  setItem: (key, value) => storage.setMany({ [key]: value }),
  removeItem: key => storage.removeMany([key]),

  async getMany(keys) {
    const sql = `SELECT key, value FROM storage WHERE key IN (${repeat('?', keys)})`
    const rows = await run(database => database.getAllAsync<{ key: string; value: string }>(sql, keys))
    const values = new Map(rows.map(({ key, value }) => [key, value]))
    return keys.map(key => values.get(key) ?? null)
  },

  async setMany(values) {
    const entries = Object.entries(values)
    if (!entries.length) return
    const sql = `INSERT OR REPLACE INTO storage (key, value) VALUES ${repeat('(?, ?)', entries)}`
    await run(database => database.runAsync(sql, entries.flat()))
  },

  async removeMany(keys) {
    await run(database => database.runAsync(`DELETE FROM storage WHERE key IN (${repeat('?', keys)})`, keys))
  },
}
