import { SQLiteStorage } from 'expo-sqlite/kv-store'
import type { DeviceStorage } from './types'

const database = new SQLiteStorage('storage')
let last: Promise<unknown> = Promise.resolve()

/** Writing several keys locks the database, and a simultaneous call may fail. So calls run one after another. */
function takeTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = last.then(work)
  last = result.catch(() => undefined)
  return result
}

export const storage: DeviceStorage = {
  getItem: key => takeTurn(() => database.getItem(key)),
  setItem: (key, value) => takeTurn(() => database.setItem(key, value)),
  removeItem: key => takeTurn(() => database.removeItem(key)),
  getMany: keys => takeTurn(async () => (await database.multiGet(keys)).map(([, value]) => value)),
  setMany: values => takeTurn(() => database.multiSet(Object.entries(values))),
  removeMany: keys => takeTurn(() => database.multiRemove(keys)),
  getAllKeys: () => takeTurn(() => database.getAllKeys()),
}
