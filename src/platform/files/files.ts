import { Directory, File, Paths } from 'expo-file-system'
import { randomHex } from '../device/random'
import { fetchText } from './fetch-text'

// Files that the system may delete when it needs room. Their names are relative: "video-cache/1f3a.mp4".

const find = (name: string) => new File(Paths.cache, toPlainName(name))

/** Names are made from addresses. Nothing in them may lead out of the folder or be read as a query. */
const toPlainName = (name: string) => name.replace(/\.{2,}/g, '.').replace(/[^\w./-]/g, '_')

/** The "file://" location of a kept file, whether or not it is there; undefined in a browser. */
export const locateFile = (name: string): string | undefined => find(name).uri

export const hasFile = (name: string): boolean => find(name).exists

/** Resolves with the location. After a failure or `limit` milliseconds it rejects, and nothing half-loaded stays. */
export async function downloadFile(address: string, name: string, limit: number): Promise<string> {
  const folder = new Directory(Paths.cache, 'loading')
  const spareName = randomHex(8)
  const abort = new AbortController()
  const timer = setTimeout(() => abort.abort(), limit)
  try {
    folder.create({ intermediates: true, idempotent: true })
    const spare = await File.downloadFileAsync(address, new File(folder, spareName), { signal: abort.signal })
    const target = find(name)
    target.parentDirectory.create({ intermediates: true, idempotent: true })
    await spare.move(target, { overwrite: true })
    return target.uri
  } finally {
    clearTimeout(timer)
    const rest = new File(folder, spareName)
    if (rest.exists) rest.delete()
  }
}

/** Reads a location that `downloadFile` gave, or an address. */
export async function readText(location: string): Promise<string> {
  return /^https?:/i.test(location) ? fetchText(location) : new File(location).text()
}

/** Removes a file, or a folder with all that is in it. */
export async function removeFile(name: string): Promise<void> {
  for (const entry of [find(name), new Directory(Paths.cache, toPlainName(name))]) {
    if (entry.exists) entry.delete()
  }
}
