// MD5 as in RFC 1321, because browsers do not offer it.
const SHIFTS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21]
const SINES = Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32))

/** The digest of the UTF-8 text as 32 lower-case hexadecimal digits. Use it only where a service requires MD5. */
export function md5(text: string): string {
  const words = toPaddedWords(new TextEncoder().encode(text))
  let state = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476]
  for (let start = 0; start < words.length; start += 16) {
    const mixed = mixBlock(state, words.subarray(start, start + 16))
    state = state.map((value, i) => (value + mixed[i]) | 0)
  }
  const digest = new DataView(new ArrayBuffer(16))
  state.forEach((value, i) => digest.setInt32(i * 4, value, true))
  return Array.from(new Uint8Array(digest.buffer), byte => byte.toString(16).padStart(2, '0')).join('')
}

/** The bytes, a single 1 bit, zeros up to a full block of 64 bytes, and the length in bits at its end. */
function toPaddedWords(bytes: Uint8Array): Uint32Array {
  const padded = new DataView(new ArrayBuffer(Math.ceil((bytes.length + 9) / 64) * 64))
  bytes.forEach((byte, i) => padded.setUint8(i, byte))
  padded.setUint8(bytes.length, 0x80)
  padded.setUint32(padded.byteLength - 8, bytes.length * 8, true)
  padded.setUint32(padded.byteLength - 4, Math.floor(bytes.length / 2 ** 29), true)
  return Uint32Array.from({ length: padded.byteLength / 4 }, (_, i) => padded.getUint32(i * 4, true))
}

function mixBlock(state: number[], block: Uint32Array): number[] {
  let [a, b, c, d] = state
  for (let i = 0; i < 64; i++) {
    const round = i >> 4
    const [mixed, word] = [
      [(b & c) | (~b & d), i],
      [(d & b) | (~d & c), 5 * i + 1],
      [b ^ c ^ d, 3 * i + 5],
      [c ^ (b | ~d), 7 * i],
    ][round]
    const sum = (a + mixed + SINES[i] + block[word % 16]) | 0
    const shift = SHIFTS[round * 4 + (i % 4)]
    ;[a, d, c, b] = [d, c, b, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0]
  }
  return [a, b, c, d]
}
