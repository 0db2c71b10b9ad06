import { useEffect, useState } from 'react'
import { getIsConnected } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { fetchFeedPage } from '../../state/feed'
import { fetchBookmark, fetchStories } from '../../state/stories'
import { useLoads } from './use-loads'

/** Loads the newest page of the feed and the stories, and reloads them when there may be updates. */
export function useFeed() {
  const dispatch = useAppDispatch()
  const isConnected = useAppSelector(getIsConnected)
  const lastFeedUpdate = useAppSelector(({ insight }) => insight.lastFeedUpdate)
  const isEmpty = useAppSelector(({ insight }) => !Object.keys(insight.feed).length)
  const firstLoad = isConnected ? 'loading' : 'failed'
  const { status, run, retry } = useLoads({
    feed: firstLoad,
    stories: firstLoad,
    feedBookmark: 'loaded',
    storiesBookmark: 'loaded',
    superStoriesBookmark: 'loaded',
  })

  // The effects below load again with the connection. The message about the failed load would do the same, so it goes.
  const [wasConnected, setWasConnected] = useState(isConnected)
  if (isConnected !== wasConnected) {
    setWasConnected(isConnected)
    if (isConnected) retry('feed', 'stories')
  }

  const loadFeed = useLatestCallback(() => run('feed', () => dispatch(fetchFeedPage(null, false, false, true))))
  const loadStories = useLatestCallback(() => run('stories', () => dispatch(fetchStories())))
  useEffect(() => {
    if (isConnected) void loadFeed()
  }, [isConnected, lastFeedUpdate, loadFeed])
  useEffect(() => {
    if (isConnected) void loadStories()
  }, [isConnected, loadStories])

  return {
    status,
    isEmpty,
    refresh: () => Promise.all([loadFeed(), loadStories()]),
    /** Retries loads that have failed in the background. */
    loadMissing() {
      if (isEmpty && status.feed !== 'loading') void loadFeed()
      if (status.stories === 'failed') void loadStories()
    },
    /** With `showsLoading` the loading state replaces what was loaded before. */
    loadBookmarks: (showsLoading?: boolean) =>
      Promise.all([
        run('feedBookmark', () => dispatch(fetchFeedPage(null, true, true, true)), showsLoading),
        run('storiesBookmark', () => dispatch(fetchBookmark()), showsLoading),
        run('superStoriesBookmark', () => dispatch(fetchBookmark(undefined, true)), showsLoading),
      ]),
  }
}
