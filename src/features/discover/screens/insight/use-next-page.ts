import { useState } from 'react'
import { useAppDispatch } from '@/core/store/hooks'
import { fetchFeedPage } from '../../state/feed'
import type { FeedView } from '../../state/feed-view'
import { getShownRun } from './entries'

type Options = {
  view: FeedView
  isOnlyBookmark: boolean
  /** The feed was cleared, and `view` shows its old pages until it is reloaded. */
  isCleared: boolean
}

/** Loads the next page of what the list shows. */
export function useNextPage({ view, isOnlyBookmark, isCleared }: Options) {
  const dispatch = useAppDispatch()
  const { to } = getShownRun(view)
  const page = isCleared ? null : to - 1
  const name = `${isOnlyBookmark ? 'bookmarks' : 'feed'}/${page}`
  const [failed, setFailed] = useState('')
  return {
    hasMore: to > 0,
    status: failed === name ? ('failed' as const) : ('loaded' as const),
    async load() {
      setFailed('')
      await dispatch(fetchFeedPage(page, isOnlyBookmark)).catch(() => setFailed(name))
    },
  }
}
