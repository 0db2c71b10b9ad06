import { getRandomValues } from './random-values'

/** Random enough for ids that sign somebody in. (`getRandomBytes` of the same package is not in development.) */
export function randomBytes(count: number): Uint8Array {
  return getRandomValues(new Uint8Array(count))
}

export function randomHex(byteCount: number): string {
  return Array.from(randomBytes(byteCount), byte => byte.toString(16).padStart(2, '0')).join('')
}
