import { Directory, File, Paths } from 'expo-file-system'
import { randomHex } from '../device/random'
import { fetchText } from './fetch-text'

const DAY = 24 * 60 * 60 * 1000

/**
 * Where a file of the cache lies, whether or not it is there: "file://…". The system may delete such files when it
 * needs room. Without a name: the folder. In a browser: empty.
 */
export function locationOf(folder: string, name: string): string {
  return name ? new File(Paths.cache, folder, toPlainName(name)).uri : new Directory(Paths.cache, folder).uri
}

/** Names are made from addresses. Nothing in them may lead out of the folder or be read as a query. */
const toPlainName = (name: string) => name.replace(/^\.+|[^\w.-]/g, '_')

export async function exists(location: string): Promise<boolean> {
  return new File(location).exists
}

let isTidy = false

/** An app that was closed half-way has left half files behind. */
function tidyOnce(folder: Directory) {
  if (!isTidy && folder.exists) folder.delete()
  isTidy = true
}

/** After a failure or `limit` milliseconds it rejects, and nothing half-loaded lies at the location. */
export async function download(address: string, location: string, limit = DAY): Promise<void> {
  const folder = new Directory(Paths.cache, 'loading')
  const spareName = randomHex(8)
  const abort = new AbortController()
  const timer = setTimeout(() => abort.abort(), limit)
  try {
    tidyOnce(folder)
    folder.create({ intermediates: true, idempotent: true })
    const spare = new File(folder, spareName)
    // `downloadFileAsync` would stand still on an iPhone while the app is in the background.
    await File.createDownloadTask(address, spare, { signal: abort.signal }).downloadAsync()
    const target = new File(location)
    target.parentDirectory.create({ intermediates: true, idempotent: true })
    await spare.move(target, { overwrite: true })
  } finally {
    clearTimeout(timer)
    const rest = new File(folder, spareName)
    if (rest.exists) rest.delete()
  }
}

/** Reads a file, or an address where there is no copy. */
export async function readText(location: string): Promise<string> {
  return location.startsWith('file:') ? new File(location).text() : fetchText(location)
}

/** Removes a file, or a folder with all that is in it. */
export async function remove(location: string): Promise<void> {
  for (const entry of [new File(location), new Directory(location)]) {
    if (entry.exists) entry.delete()
  }
}
