import { toHex } from './random'

/** The digest of the UTF-8 text as 64 lower-case hexadecimal digits. Rejects on a page without https. */
export const sha256 = async (text: string): Promise<string> =>
  toHex(new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))))
