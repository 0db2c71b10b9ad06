import { randomHex } from './random'

const KEY = '@device/id'
let id: string | null = null

/** With the page's data its id goes as well. */
export const ID_OUTLIVES_DATA = false

/** An id that stays as long as the browser keeps the page's data. It signs a guest in, so nobody may guess it. */
export async function getDeviceId(): Promise<string> {
  try {
    id ??= localStorage.getItem(KEY) ?? randomHex(16)
    localStorage.setItem(KEY, id)
  } catch {
    // Storage is full or forbidden: the id then lasts until the page is closed.
    id ??= randomHex(16)
  }
  return id
}
