/*
 * Reads animation files through the cache and keeps their parsed JSON in state. Loading starts
 * whenever `pages` changes, and callers can start it again with `loadAnimations`.
 */
import { useEffect, useState } from 'react'
import { CACHED_LOCATIONS, cacheUrlAndReadFile, deleteUrl } from '@/core/files/cache-manager'
import type { CoursePage } from '@/features/courses/state/page-records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Preloads the animations of a module's pages, by URL. */
export function useAnimationFiles(pages: CoursePage[][]) {
  const [files, setFiles] = useState<Record<string, unknown>>({})

  /** Each call retries the files that have failed. */
  const loadAnimations = useLatestCallback(() => {
    const animations = pages.flat().filter(page => page.type === 'animation')
    for (const { url } of animations.map(({ content }) => content)) {
      if (url in files) continue
      // The last handler catches failed reads as well as invalid JSON. Deleting the URL matters
      // for the latter, or the next call could read the same damaged file again.
      cacheUrlAndReadFile(url, { cacheLocation: CACHED_LOCATIONS.ANIMATIONS })
        .then(({ file }) => JSON.parse(file))
        .then(
          source => setFiles(all => ({ ...all, [url]: source })),
          () => deleteUrl(url, CACHED_LOCATIONS.ANIMATIONS),
        )
    }
  })
  useEffect(loadAnimations, [pages, loadAnimations])
  return { files, loadAnimations }
}
