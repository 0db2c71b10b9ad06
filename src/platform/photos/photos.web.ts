import { createElement } from '../frame/element'

/** Downloads need no permission. */
export const maySavePhotos = async (): Promise<boolean> => true

/** Pages cannot access the photos, so the picture is downloaded. */
export async function savePhoto(location: string): Promise<'saved' | 'refused'> {
  const answer = await fetch(location)
  if (!answer.ok) throw new Error(`The picture could not be loaded (${answer.status})`)
  // Browsers ignore `download` for other origins and would open the picture, hence the blob.
  const picture = await answer.blob()
  const address = URL.createObjectURL(picture)
  const link = createElement('a', { href: address, download: picture.type.replace('/', '.') })
  document.body.append(link)
  link.click()
  link.remove()
  setTimeout(() => URL.revokeObjectURL(address), 60_000)
  return 'saved'
}
