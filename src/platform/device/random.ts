import { getRandomValues } from './random-values'

/** Cryptographically secure. (`getRandomBytes` of expo-crypto is not, in development builds.) */
export function randomBytes(count: number): Uint8Array {
  return getRandomValues(new Uint8Array(count))
}

export const randomHex = (byteCount: number): string => toHex(randomBytes(byteCount))

export const toHex = (bytes: Uint8Array): string =>
  Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('')
