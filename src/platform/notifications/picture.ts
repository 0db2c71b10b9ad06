import { File, Paths } from 'expo-file-system'
import { md5 } from '../device/md5'
import { download, exists, locationOf } from '../files/files'

const loading = new Map<string, Promise<string>>()

/** iOS takes only a file that lies on the phone, and takes it away. So each notification gets a copy of its own. */
export async function copyPicture(address: string, id: string) {
  try {
    const picture = address.startsWith('file:') ? address : await loadOnce(address)
    const copy = new File(Paths.cache, `notification-${id}.png`)
    await new File(picture).copy(copy, { overwrite: true })
    return [{ identifier: id, url: copy.uri, type: null }]
  } catch {
    return undefined // The text says it all without a picture.
  }
}

/** The reminders of a week show the same few pictures. */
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
