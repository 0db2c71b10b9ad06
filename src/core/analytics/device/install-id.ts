import { randomBytes } from '@/platform/device/random'
import { storage } from '@/platform/storage/storage'

const KEY = '@RNOV/IDFO'
/** UUIDs of version 1 count from the start of the Gregorian calendar: this many milliseconds before 1970. */
const GREGORIAN_START_MS = 12_219_292_800_000

let lookup: Promise<string> | null = null

/** The id of this installation, created once. Empty if the storage does not work. */
export const getIDFO = () => (lookup ??= findInstallId().catch(() => ''))

async function findInstallId() {
  const stored = await storage.getItem(KEY)
  if (stored) return stored
  const id = createInstallId(Date.now(), randomBytes(16))
  await storage.setItem(KEY, id)
  return id
}

/** A UUID of version 1 (RFC 4122) whose node and clock sequence are random: the device's address stays private. */
function createInstallId(now: number, random: Uint8Array) {
  const ticks = (BigInt(now + GREGORIAN_START_MS) * BigInt(10_000)).toString(16).padStart(15, '0')
  const hex = (bytes: number[]) => bytes.map(byte => byte.toString(16).padStart(2, '0')).join('')
  const [clock, clockLow, node, ...nodeRest] = random
  const clockSequence = hex([(clock & 0x3f) | 0x80, clockLow])
  // An odd first byte marks the node as random, not as the address of a network card.
  return `${ticks.slice(7)}-${ticks.slice(3, 7)}-1${ticks.slice(0, 3)}-${clockSequence}-${hex([node | 1, ...nodeRest.slice(0, 5)])}`
}
