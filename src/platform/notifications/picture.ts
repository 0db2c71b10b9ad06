import { File, Paths } from 'expo-file-system'
import { md5 } from '../device/md5'
import { download, exists, locationOf } from '../files/files'

const loading = new Map<string, Promise<string>>()

/** iOS accepts only local files and moves them away, so each notification gets its own copy. */
export async function copyPicture(address: string, id: string) {
  try {
    const picture = address.startsWith('file:') ? address : await loadOnce(address)
    const copy = new File(Paths.cache, `notification-${id}.png`)
    await new File(picture).copy(copy, { overwrite: true })
    return [{ identifier: id, url: copy.uri, type: null }]
  } catch {
    return undefined // The notification is shown without a picture.
  }
}

/** Many reminders share a picture, so simultaneous requests for one share a download. */
function loadOnce(address: string): Promise<string> {
  const location = loading.get(address) ?? load(address)
  loading.set(address, location)
  location.finally(() => loading.delete(address)).catch(() => undefined)
  return location
}

async function load(address: string): Promise<string> {
  const picture = locationOf('notification-pictures', `${md5(address)}.png`)
  if (!(await exists(picture))) await download(address, picture, 10_000)
  return picture
}
