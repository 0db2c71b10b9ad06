import { Image } from 'react-native'

const loads = new Map<string, Promise<unknown>>()

/** Loads a picture before it is shown. Remembers each address, because browsers would load it again at every call. */
export function prefetchPicture(uri: string): Promise<unknown> {
  const load = loads.get(uri) ?? Image.prefetch(uri)
  loads.set(uri, load)
  load.catch(() => loads.delete(uri))
  return load
}
