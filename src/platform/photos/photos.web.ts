import { createElement } from '../frame/element'

/** Every page may offer a download. */
export const maySavePhotos = async (): Promise<boolean> => true

/** A page has no way to the photos, so the picture goes to the downloads. */
export async function savePhoto(location: string): Promise<'saved' | 'refused'> {
  const answer = await fetch(location)
  if (!answer.ok) throw new Error(`The picture could not be loaded (${answer.status})`)
  // A link to another site's picture would leave the page instead of saving it.
  const address = URL.createObjectURL(await answer.blob())
  const link = createElement('a', { href: address, download: 'picture.jpg' })
  document.body.append(link)
  link.click()
  link.remove()
  setTimeout(() => URL.revokeObjectURL(address), 60_000)
  return 'saved'
}
