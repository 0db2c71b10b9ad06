import { createHash } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

const SERVER_FOLDER = dirname(import.meta.dirname)
const HASH = /\.[0-9a-f]{16}(?=\.\w+$)/

/**
 * "/media/sea.png" becomes "/media/sea.0123456789abcdef.png", with a hash of the file. Apps keep what they have loaded
 * for good, so a picture that is drawn anew needs a new address.
 */
export function addHash(path: string) {
  const file = join(SERVER_FOLDER, path)
  if (!existsSync(file)) return path
  const hash = createHash('sha256').update(readFileSync(file)).digest('hex').slice(0, 16)
  return path.replace(/\.\w+$/, `.${hash}$&`)
}

export const hasHash = (path: string) => HASH.test(path)
export const removeHash = (path: string) => path.replace(HASH, '')
