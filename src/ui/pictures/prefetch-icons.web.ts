import { IMAGES, type Picture } from './images'
import { prefetchPicture } from './prefetch-picture'

/** Loads the small pictures that many screens share, so that no button lacks its icon while the connection is lost. */
export function prefetchIcons(): void {
  for (const picture of Object.values<Picture | { uri: string }>(IMAGES)) {
    if (typeof picture === 'object' && picture.uri.endsWith('.png')) prefetchPicture(picture.uri).catch(() => undefined)
  }
}
