import { md5 } from '@/platform/device/md5'
import { download, exists, locationOf, readText, remove } from '@/platform/files/files'
import { OrderManager } from './order-manager'

/** Folders for copies of remote media. Browsers have none and use the remote address. */
export const CACHED_LOCATIONS = {
  IMAGES: 'image-cache',
  AUDIO: 'audio-cache',
  VIDEO: 'video-cache',
  ANIMATIONS: 'animations-cache',
  SOUNDS: 'sound-cache',
} as const
type CachedLocation = (typeof CACHED_LOCATIONS)[keyof typeof CACHED_LOCATIONS]
const { IMAGES, VIDEO } = CACHED_LOCATIONS

/** Limits for the total weight of simultaneous downloads: see `getWeight`. */
const MAX_MAIN = 12
const MAX_BG = 8

/** For what a screen is about to show. */
const main = new OrderManager({ maxInProgress: MAX_MAIN })
/** For what may be needed later. While it is busy, `main` gets only the rest of the limit. */
const background = new OrderManager({
  maxInProgress: MAX_BG,
  onStart: () => main.setMaxInProgress(MAX_MAIN - MAX_BG),
  onEnd: () => main.setMaxInProgress(MAX_MAIN),
})

/** A download that hangs must not block its queue for ever. */
const LONGEST_DOWNLOAD = 10 * 60_000

/** Copies that exist for sure, so that no file access is needed to find them again. */
const known = new Set<string>()

export const isRemoteUri = (value: unknown): value is string => typeof value === 'string' && value.startsWith('http')

export function extractExtensionFromUri(uri: string) {
  const [address] = uri.split(/[?#]/)
  return address.split('/').at(-1)!.split('.').at(-1)!
}

/** The path for the copy of an address, whether or not it exists; empty where files are not cached. */
export const getFullCachePath = (url: string, folder: CachedLocation = IMAGES) =>
  // Hashing is slow, so it is skipped in browsers, where `locationOf` gives nothing.
  url && locationOf(folder, '') && locationOf(folder, `${md5(url)}.${extractExtensionFromUri(url)}`)

export async function hasCacheUrl(url: string, folder: CachedLocation = IMAGES) {
  const location = getFullCachePath(url, folder)
  return location !== '' && exists(location)
}

/** The copy of a picture if it can be shown at once, or null if that is not known yet. */
export function getKnownCopy(url: string) {
  const location = getFullCachePath(url)
  return location === '' ? url : known.has(location) ? location : null
}

/** The copy if there is one, else the remote address. */
export const getPlayableUri = async (url: string, folder: CachedLocation = IMAGES) =>
  (await hasCacheUrl(url, folder)) ? getFullCachePath(url, folder) : url

const getWeight = (folder: CachedLocation, inBg: boolean) => (folder === VIDEO ? (inBg ? MAX_BG : MAX_MAIN) - 1 : 1)

/**
 * A download that has started stays in its queue; one that waits in the background moves to `main` once a screen needs
 * it.
 */
function getAndUpdateOrder(inBg: boolean, key: string) {
  if (inBg) return main.has(key) ? main : background
  const waiting = background.removeFromWaiting(key)
  if (waiting) void main.addDataToOrder(waiting)
  return background.hasInProgress(key) ? background : main
}

export type DownloadOptions = { cacheLocation?: CachedLocation; inBg?: boolean }

/** Resolves to the path of the copy, or to the address itself if there is none. Never rejects. */
export async function downloadAndCacheUrl(url: string, { cacheLocation = IMAGES, inBg = true }: DownloadOptions = {}) {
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

/** Rejects if the file can be read neither from its copy nor from its address. */
export async function cacheUrlAndReadFile(
  url: string,
  { cacheLocation = IMAGES }: Pick<DownloadOptions, 'cacheLocation'> = {},
) {
  const path = await downloadAndCacheUrl(url, { cacheLocation })
  return { path, file: await readText(path) }
}

/**
 * Deletes a damaged copy, such as the log-in page of a public network, so that the next request downloads the file
 * again. Never rejects.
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
