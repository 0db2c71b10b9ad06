import { md5 } from '@/platform/device/md5'
import { download, exists, locationOf, readText, remove } from '@/platform/files/files'
import { OrderManager } from './order-manager'

/** Copies of remote media on the device, one folder for each kind. In a browser the address stands for the copy. */
export const CACHED_LOCATIONS = {
  IMAGES: 'image-cache',
  AUDIO: 'audio-cache',
  VIDEO: 'video-cache',
  ANIMATIONS: 'animations-cache',
  SOUNDS: 'sound-cache',
} as const
export type CachedLocation = (typeof CACHED_LOCATIONS)[keyof typeof CACHED_LOCATIONS]
const { IMAGES, VIDEO } = CACHED_LOCATIONS

/** In weights: a picture weighs 1, a video nearly as much as a whole order. */
const MAX_MAIN = 12
const MAX_BG = 8

/** For what a screen is about to show. */
const main = new OrderManager({ maxInProgress: MAX_MAIN })
/** For what may be needed later. While it works, it leaves a third of the lines to the other. */
const background = new OrderManager({
  maxInProgress: MAX_BG,
  onStart: () => main.setMaxInProgress(MAX_MAIN - MAX_BG),
  onEnd: () => main.setMaxInProgress(MAX_MAIN),
})

/** A transfer that hangs must not keep its place in the order for good. */
const LONGEST_DOWNLOAD = 10 * 60_000

/** Copies that were found or made in this run, so that asking again costs no look at the disk. */
const known = new Set<string>()

export const isRemoteUri = (value: unknown): value is string => typeof value === 'string' && value.startsWith('http')

export function extractExtensionFromUri(uri: string) {
  const [address] = uri.split(/[?#]/)
  return address.split('/').at(-1)!.split('.').at(-1)!
}

/** Where the copy of an address lies, whether or not it is there; empty where the device keeps none. */
export const getFullCachePath = (url: string, folder: CachedLocation = IMAGES) =>
  // Names take time to make, and a browser needs none.
  url && locationOf(folder, '') && locationOf(folder, `${md5(url)}.${extractExtensionFromUri(url)}`)

export async function hasCacheUrl(url: string, folder: CachedLocation = IMAGES) {
  const location = getFullCachePath(url, folder)
  return location !== '' && exists(location)
}

/** Where a picture can be shown from without a wait; null when that is not known yet. */
export function getKnownCopy(url: string, folder: CachedLocation = IMAGES) {
  const location = getFullCachePath(url, folder)
  return location === '' ? url : known.has(location) ? location : null
}

/** The copy when there is one, else the remote address. */
export const getPlayableUri = async (url: string, folder: CachedLocation = IMAGES) =>
  (await hasCacheUrl(url, folder)) ? getFullCachePath(url, folder) : url

const getWeight = (folder: CachedLocation, inBg: boolean) => (folder === VIDEO ? (inBg ? MAX_BG : MAX_MAIN) - 1 : 1)

/** What is on its way stays where it is; what only waits for later is moved forward once a screen needs it. */
function getAndUpdateOrder(inBg: boolean, key: string) {
  if (inBg) return main.has(key) ? main : background
  const waiting = background.removeFromWaiting(key)
  if (waiting) void main.addDataToOrder(waiting)
  return background.hasInProgress(key) ? background : main
}

type Options = { cacheLocation?: CachedLocation; inBg?: boolean }

/** Answers where the copy lies, or the address itself when there is none. Never fails. */
export async function downloadAndCacheUrl(url: string, { cacheLocation = IMAGES, inBg = true }: Options = {}) {
  const location = getFullCachePath(url, cacheLocation)
  if (!location) return url
  if (known.has(location)) return location
  try {
    if (!(await exists(location))) {
      const load = () => download(url, location, LONGEST_DOWNLOAD)
      await getAndUpdateOrder(inBg, location).addToOrder(location, load, getWeight(cacheLocation, inBg))
    }
    known.add(location)
    return location
  } catch {
    return url
  }
}

/** Fails when the file can be read neither from its copy nor from its address. */
export async function cacheUrlAndReadFile(
  url: string,
  { cacheLocation = IMAGES }: Pick<Options, 'cacheLocation'> = {},
) {
  const path = await downloadAndCacheUrl(url, { cacheLocation })
  return { path, file: await readText(path) }
}

/**
 * For a copy that turns out to be none, as when a public network answered with its log-in page: the next request loads
 * it anew. Never fails.
 */
export async function deleteUrl(url: string, folder: CachedLocation = IMAGES) {
  const location = getFullCachePath(url, folder)
  known.delete(location)
  if (location) await remove(location).catch(() => undefined)
}

export async function clearCache() {
  known.clear()
  const folders = Object.values(CACHED_LOCATIONS).map(folder => locationOf(folder, ''))
  await Promise.allSettled(folders.map(remove))
}
