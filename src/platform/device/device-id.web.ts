import { readLocalText, writeLocalText } from '../storage/local-text'
import { randomHex } from './random'

const KEY = '@device/id'
let id: Promise<string> | undefined

/** The id is part of the page's data and is deleted with it. */
export const ID_OUTLIVES_DATA = false

/** An id that stays as long as the browser keeps the page's data. It signs a guest in, so nobody may guess it. */
export const getDeviceId = (): Promise<string> => (id ??= readOrCreate())

async function readOrCreate() {
  const kept = await readLocalText(KEY).catch(() => null)
  if (kept) return kept
  const created = randomHex(16)
  // Without storage the id is valid until the page is closed.
  await writeLocalText(KEY, created).catch(() => undefined)
  return created
}
