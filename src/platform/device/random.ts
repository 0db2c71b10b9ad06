import { getRandomValues } from './random-values'

/** Cryptographically secure. (`getRandomBytes` of expo-crypto is not, in development builds.) */
export function randomBytes(count: number): Uint8Array {
  return getRandomValues(new Uint8Array(count))
}

export function randomHex(byteCount: number): string {
  return Array.from(randomBytes(byteCount), byte => byte.toString(16).padStart(2, '0')).join('')
}
