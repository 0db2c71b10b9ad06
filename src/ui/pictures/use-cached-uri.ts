import { useEffect, useMemo, useState } from 'react'
import { downloadAndCacheUrl, getKnownCopy } from '@/core/files/cache-manager'
import { prefetchPicture } from './prefetch-picture'

/** Where a remote picture can be shown from once it was loaded; null until then. */
export function useCachedUri(address: string | null): string | null {
  const [found, setFound] = useState<{ address: string; uri: string } | null>(null)
  // A picture that is drawn once more is there at once.
  const copy = useMemo(() => address && getKnownCopy(address), [address])

  useEffect(() => {
    if (!address) return
    // A card that is used again for another item must not show what was asked for the first one.
    let isCurrent = true
    const show = (uri: string) => {
      if (isCurrent && uri !== copy) setFound({ address, uri })
    }
    downloadAndCacheUrl(address, { inBg: false }).then(
      uri => {
        prefetchPicture(uri).catch(() => undefined)
        show(uri)
      },
      () => show(address),
    )
    return () => {
      isCurrent = false
    }
  }, [address, copy])

  return found && found.address === address ? found.uri : copy
}
