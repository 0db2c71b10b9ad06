import { readLocalText, writeLocalText } from '../storage/local-text'
import { randomHex } from './random'

const KEY = '@device/id'
let id: Promise<string> | undefined

/** With the page's data its id goes as well. */
export const ID_OUTLIVES_DATA = false

/** An id that stays as long as the browser keeps the page's data. It signs a guest in, so nobody may guess it. */
export const getDeviceId = (): Promise<string> => (id ??= readOrCreate())

async function readOrCreate() {
  const kept = await readLocalText(KEY).catch(() => null)
  if (kept) return kept
  const created = randomHex(16)
  // Where nothing can be kept, it lasts until the page is closed.
  await writeLocalText(KEY, created).catch(() => undefined)
  return created
}
