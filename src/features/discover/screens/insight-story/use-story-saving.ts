/*
 * Sends likes and bookmarks of stories to the store and reports them to analytics. Saving a super
 * story can bring up a tip attached to the bookmark button, whose ref is created here and handed
 * to the layout. The tip's visibility is local state, while the store remembers that it has been
 * shown.
 */
import { useRef, useState } from 'react'
import type { View } from 'react-native'
import type { AppThunk } from '@/app/store/state'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import type { StoryRouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { STORY_PLACES } from '../../state/constants'
import { sendRate, switchStoryBookmark } from '../../state/likes-and-bookmarks'
import type { StoryItem, SuperStoryItem } from '../../state/records'
import { showStoryBookmarkAC } from '../../state/tooltips-slice'
import type { StoryViewer } from './use-story-viewer'

const { content_like, content_unlike, bookmark, close } = AE.CONTENT

/** Likes and bookmarks of stories, and the one-time tip that shows where the saved ones are. */
export function useStorySaving({ place }: StoryRouteParams, viewer: StoryViewer) {
  const { story, events, setPause, handleFullWatchedStory } = viewer
  const dispatch = useAppDispatch()
  const refBookmarkView = useRef<View>(null)
  const [isTipShown, setIsTipShown] = useState(false)

  // Takes the story as an argument instead of using the open one, so the event and the rating
  // concern the same item.
  const handleLike = (liked: StoryItem, isLiked: boolean) => {
    events.content(isLiked ? content_like : content_unlike, liked)
    void dispatch(sendRate(liked.id, liked.type, isLiked))
  }

  // As a thunk it reads the store when dispatched, after the bookmark was saved, not the state of
  // an earlier render.
  const showTooltip: AppThunk = (_, getState) => {
    // Null means the tip was never shown. Showing it stores true and hiding it false, so either
    // value prevents a second time.
    if (getState().tooltips.shownStoryBookmark !== null) return
    dispatch(showStoryBookmarkAC(true))
    setIsTipShown(true)
  }
  const handleBookmark = async (kept: StoryItem | SuperStoryItem, isInBookmark: boolean) => {
    // Sent before the request, so the event is reported even if saving fails.
    events.content(isInBookmark ? bookmark.add : bookmark.remove, kept)
    const isSaved = await dispatch(switchStoryBookmark(kept, isInBookmark))
    // Needs a successful save, so neither a failure nor the removal of a bookmark brings up the
    // tip.
    if (isSaved && isInBookmark && kept.type === 'super_story') dispatch(showTooltip)
  }
  const handleHideBookmarkTooltip = () => {
    dispatch(showStoryBookmarkAC(false))
    setIsTipShown(false)
  }

  /** Closes the viewer and opens the bookmarks in Discover, which loads them. */
  const handleGoInsight = () => {
    handleHideBookmarkTooltip()
    setPause(true)
    handleFullWatchedStory()
    events.content(close, story)
    // A story opened without a place is treated as one from the header.
    const shown = { item: story, place: place ?? STORY_PLACES.HEADER }
    // Goes back first, so that the viewer is closed before the bookmarks open.
    navigationService.goBack()
    navigationService.navigate<string>(ROUTES.INSIGHTS, {
      from: ROUTES.INSIGHT_STORY,
      story: shown,
      isOnlyBookmark: true,
    })
  }

  return {
    refBookmarkView,
    isTipShown,
    handleLike,
    handleBookmark,
    handleHideBookmarkTooltip,
    handleGoInsight,
  }
}
