/*
 * Ties focus, tab presses and the results of closed viewers to the state of the screen, and
 * returns whether it is focused and shows only bookmarks. On focus it first loads what is missing
 * and then follows the viewer to its last item. On blur it stops the timers of the events.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import type { FeedRouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { clearQuizState } from '@/features/quiz/state/slice'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useReturnedResult } from '@/ui/screens/use-returned-result'
import { useTabPresses } from '@/ui/screens/use-tab-presses'
import type { StoryPlace } from '../../state/constants'
import { updateLastOpening } from '../../state/feed'
import type { StoryItem } from '../../state/records'
import { setSortedStoresByWatched } from '../../state/stories-slice'
import type { FeedEvents } from './feed-events'
import type { ListHandle } from './List'
import type { useFeed } from './use-feed'

type Params = {
  /** Opens the bookmarks instead of the feed. */
  isOnlyBookmark?: boolean
  /** The route of a viewer that was closed; `feed` or `story` is the last item it showed. */
  from?: string
  feed?: Pick<FeedRouteParams, 'item' | 'hasTurned'>
  story?: { item?: StoryItem; place?: StoryPlace }
}

type Options = {
  events: FeedEvents
  feed: ReturnType<typeof useFeed>
  scrollToTop: () => void
  scrollToItem: ListHandle['scrollToItem']
}

/** Handles focusing and leaving the Discover screen. */
export function useDiscoverFocus({ events, feed, scrollToTop, scrollToItem }: Options) {
  const dispatch = useAppDispatch()
  const takeResult = useReturnedResult<Params>()
  const [isFocus, setIsFocus] = useState(false)
  const [isOnlyBookmark, setIsOnlyBookmark] = useState(false)
  // Cleared on focus and set by the reset below, so the reset runs at most once per visit. It is a
  // ref because nothing rendered depends on it.
  const isTidied = useRef(false)

  const followViewer = () => {
    // Without a result each field is undefined, and none of the branches below runs.
    const { from, feed: shown, story, isOnlyBookmark: isWanted } = takeResult() ?? {}
    if (isWanted) {
      setIsOnlyBookmark(true)
      void feed.loadBookmarks(true)
    }
    // The feed stays where it was if only the pressed card was read.
    if (from === ROUTES.INSIGHT_ARTICLE && shown?.hasTurned) scrollToItem(shown.item.id, shown.item.type)
    // Stories can have a row in the header and another at the end of the feed, so the place goes
    // along with the id.
    if (from === ROUTES.INSIGHT_STORY && story?.item) scrollToItem(story.item.id, story.item.type, story.place)
  }
  const handleFocus = useLatestCallback(() => {
    isTidied.current = false
    setIsFocus(true)
    feed.loadMissing()
    followViewer()
  })
  const handleBlur = useLatestCallback(() => {
    setIsFocus(false)
    // Some entries count as read by staying visible, so a running timer would report them after
    // the screen was left.
    events.clearTimeouts()
  })
  // The callback has to be memoized, otherwise each render while focused would run the blur and
  // the focus handler again.
  useFocusEffect(
    useCallback(() => {
      handleFocus()
      return handleBlur
    }, [handleFocus, handleBlur]),
  )

  const lastFeedUpdate = useAppSelector(({ insight }) => insight.lastFeedUpdate)
  // A feed that is renewed while it is shown isn't news either.
  useEffect(() => {
    // Nothing here reads lastFeedUpdate; it is a dependency only to run the effect again.
    if (isFocus) dispatch(updateLastOpening())
  }, [dispatch, isFocus, lastFeedUpdate])

  useTabPresses(ROUTES.INSIGHTS, scrollToTop, () => {
    if (isTidied.current) return
    isTidied.current = true
    // From here on, entries that were already reported count as new views.
    events.clearViewableItems()
    setIsOnlyBookmark(false)
    dispatch(clearQuizState())
    dispatch(setSortedStoresByWatched())
  })
  return { isFocus, isOnlyBookmark, setIsOnlyBookmark }
}
