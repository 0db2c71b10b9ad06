import { Directory, File, Paths } from 'expo-file-system'
import { randomHex } from '../device/random'
import { fetchText } from './fetch-text'

const DAY = 24 * 60 * 60 * 1000

/**
 * The path of a cached file, whether or not it exists: "file://…". Without a name, that of the folder. The system may
 * delete these files when it needs space. Empty in browsers.
 */
export function locationOf(folder: string, name: string): string {
  return name ? new File(Paths.cache, folder, toPlainName(name)).uri : new Directory(Paths.cache, folder).uri
}

/** Names are made from remote addresses, so characters that could lead out of the folder are replaced. */
const toPlainName = (name: string) => name.replace(/^\.+|[^\w.-]/g, '_')

export async function exists(location: string): Promise<boolean> {
  return new File(location).exists
}

let isTidy = false

/** Deletes incomplete downloads that were left when the app was closed. */
function tidyOnce(folder: Directory) {
  if (!isTidy && folder.exists) folder.delete()
  isTidy = true
}

/** Rejects after a failure or `limit` milliseconds. The location never holds an incomplete file. */
export async function download(address: string, location: string, limit = DAY): Promise<void> {
  const folder = new Directory(Paths.cache, 'loading')
  const spareName = randomHex(8)
  const abort = new AbortController()
  const timer = setTimeout(() => abort.abort(), limit)
  try {
    tidyOnce(folder)
    folder.create({ intermediates: true, idempotent: true })
    const spare = new File(folder, spareName)
    // The default session of iOS is for few, large files: offline it waits for a connection instead of failing.
    const options = { signal: abort.signal, sessionType: 'foreground' } as const
    await File.createDownloadTask(address, spare, options).downloadAsync()
    const target = new File(location)
    target.parentDirectory.create({ intermediates: true, idempotent: true })
    await spare.move(target, { overwrite: true })
  } finally {
    clearTimeout(timer)
    const rest = new File(folder, spareName)
    if (rest.exists) rest.delete()
  }
}

/** Reads a cached file or a remote address. */
export async function readText(location: string): Promise<string> {
  return location.startsWith('file:') ? new File(location).text() : fetchText(location)
}

/** Removes a file, or a folder with its contents. */
export async function remove(location: string): Promise<void> {
  for (const entry of [new File(location), new Directory(location)]) {
    if (entry.exists) entry.delete()
  }
}
