import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { downloadAndCacheUrl, isRemoteUri } from '@/core/files/cache-manager'

type Found = { source: string; uri: string }

/** The address to show a picture from: at once for a local one, after loading for a remote one, null until then. */
export function useCachedUri(uri: string | null): string | null {
  const [found, setFound] = useState<Found | null>(null)
  const isRemote = isRemoteUri(uri)

  useEffect(() => {
    if (!isRemoteUri(uri)) return
    // A card that is used again for another item must not show what was asked for the first one.
    let isCurrent = true
    const show = (shown: string) => {
      if (isCurrent) setFound({ source: uri, uri: shown })
    }
    downloadAndCacheUrl(uri, { inBg: false }).then(
      local => {
        Image.prefetch(local).catch(() => undefined)
        show(local)
      },
      () => show(uri),
    )
    return () => {
      isCurrent = false
    }
  }, [uri])

  if (!isRemote) return uri
  return found?.source === uri ? found.uri : null
}
