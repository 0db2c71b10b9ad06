/*
 * Opens content from the feed: articles and stories by navigating to their viewers, reflection
 * questions by dispatching an action. The open event is sent at the press, before any media is
 * prepared. The actions are created once per component and ask getView for the mode when they need
 * it, so they don't depend on a render.
 */
import { useState } from 'react'
import type { AppDispatch } from '@/app/store/state'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { answerQuestion } from '@/features/journal/state/answer-question'
import { prepareMedia } from '../../components/prepare-media'
import { INSIGHT_TYPES, type StoryPlace } from '../../state/constants'
import { selectFeed, selectFeedBookmark } from '../../state/insight-selectors'
import type { InsightItem, StoryItem, SuperStoryItem } from '../../state/records'
import { getShownRun } from './entries'
import type { FeedEvents } from './feed-events'

const { open, close, success, media } = AE.CONTENT
const { REFLECTION_QUESTION, PODCAST, VIDEO } = INSIGHT_TYPES

type Options = {
  events: FeedEvents
  /** Returns the state of the screen at the time of a press. */
  getView: () => { isOnlyBookmark: boolean; isFocus: boolean }
  /** Scrolls the feed to the item that the viewer shows. */
  scrollToItem: RouteParams['INSIGHT_ARTICLE']['feed']['scrollToItem']
}

function createFeedOpening(dispatch: AppDispatch, { events, getView, scrollToItem }: Options) {
  // Shared by large and featured cards: while the media of one article is prepared, a press on
  // another doesn't open a second viewer. Stories and questions ignore it.
  let isOpening = false

  async function toArticle(item: InsightItem, fromSmall: boolean) {
    if (isOpening) return
    isOpening = true
    await prepareMedia(item)
    isOpening = false
    // Read after the wait, since both values may have changed during it.
    const { isOnlyBookmark, isFocus } = getView()
    // The person may have left the screen meanwhile.
    if (!isFocus) return
    // Dispatching a function gives access to the current state outside of a render, so the page
    // below belongs to the feed as it is now.
    const view = dispatch((_, getState) => (isOnlyBookmark ? selectFeedBookmark : selectFeed)(getState()))
    // The end of the shown run is 0 once the feed is loaded completely, and -1 if nothing is
    // loaded.
    const { to: page } = getShownRun(view)
    navigationService.navigate(ROUTES.INSIGHT_ARTICLE, {
      feed: { item, page, fromSmall, isOnlyBookmark, fromRoute: ROUTES.INSIGHTS, scrollToItem },
    })
  }

  const toStory = (item: StoryItem | SuperStoryItem, place: StoryPlace) => {
    // Stops the timers of entries that are read in place, so none of them fires while the viewer
    // is open.
    events.clearTimeouts()
    events.track(open, item)
    const { isOnlyBookmark } = getView()
    const superStory = item.type === 'super_story'
    navigationService.navigate(ROUTES.INSIGHT_STORY, {
      story: { fromRoute: ROUTES.INSIGHTS, item, place, isOnlyBookmark, scrollToItem, superStory },
    })
  }

  return {
    toStory,
    /** Opens an item from a large card. */
    toItem(item: InsightItem) {
      // Podcasts and videos send two events, this one and the general one below.
      if (item.type === PODCAST || item.type === VIDEO) events.track(media.open, item)
      events.track(open, item)
      // A question doesn't go to the article viewer. Its end is reported through onEnd, as success
      // if it was finished and as close otherwise.
      if (item.type !== REFLECTION_QUESTION) return void toArticle(item, false)
      const onEnd = (isFinished: boolean) => events.track(isFinished ? success : close, item)
      dispatch(answerQuestion(item, { from: ROUTES.INSIGHTS, onEnd }))
    },
    /** Opens an item from a featured row. */
    toFeatured(item: InsightItem) {
      events.track(open, item)
      void toArticle(item, true)
    },
  }
}

export type FeedOpening = ReturnType<typeof createFeedOpening>

/** The actions that open content from the feed. */
export function useFeedOpening(options: Options) {
  const dispatch = useAppDispatch()
  // Only the options of the first render are used, so getView has to return current values by
  // itself, and events and scrollToItem have to stay valid as long as the component is mounted.
  const [opening] = useState(() => createFeedOpening(dispatch, options))
  return opening
}
