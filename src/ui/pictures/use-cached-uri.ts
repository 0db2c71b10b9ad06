import { useEffect, useMemo, useState } from 'react'
import { downloadAndCacheUrl, getKnownCopy } from '@/core/files/cache-manager'
import { prefetchPicture } from './prefetch-picture'

/** The address of the local copy of a remote picture; null until it is loaded. */
export function useCachedUri(address: string | null): string | null {
  const [found, setFound] = useState<{ address: string; uri: string } | null>(null)
  // A picture that is already on the device is shown in the first render.
  const copy = useMemo(() => address && getKnownCopy(address), [address])

  useEffect(() => {
    if (!address) return
    // If the component gets another address, the result for the old one must be ignored.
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
