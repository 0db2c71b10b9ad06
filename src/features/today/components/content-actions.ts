/*
 * Turns a tap on a piece of content into analytics events and a navigation. `toItem` picks the
 * path by type: stories open directly, reflection questions go through the store, and the rest is
 * prepared first and then opened in the article viewer. The view is read through `getView` at the
 * moment it is needed, because it can change while the media is being prepared. The actions made
 * by one call share a latch that lets one article open at a time.
 */
import type { AppDispatch } from '@/app/store/state'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { INSIGHT_TYPES } from '@/features/discover/state/constants'
import { getContentParams } from '@/features/discover/state/content-params'
import { addReadIdAction } from '@/features/discover/state/feed'
import type { InsightId, InsightItem, SuperStoryItem } from '@/features/discover/state/records'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import { isTodayHabit, type TodayItem } from '@/features/habits/state/today-selectors'
import { answerQuestion } from '@/features/journal/state/answer-question'
import { prepareMedia } from '@/features/discover/components/prepare-media'
import type { ContentItem } from './discover/use-requested-content'

const { SUPER_STORY, REFLECTION_QUESTION, PODCAST } = INSIGHT_TYPES
const { featured_insight, habit_insight } = AP.CONTENT.source

/** What Today shows when an action starts. */
export type TodayView = {
  currentUserHabitId: TodayItem['id']
  modeMany: boolean
  userHabits: TodayItem[]
  /** The person has left Today; cards that are reported as viewed after that don't count. */
  isLeft: boolean
}

type Options = {
  dispatch: AppDispatch
  getView: () => TodayView
  scrollCarouselToItem: (id: InsightId, type: string) => void
}

/** Opens the content of the carousel and the coach's banner, and answers its questions. */
export function createContentActions({ dispatch, getView, scrollCarouselToItem }: Options) {
  // A custom habit gives `featured_insight`. Any other habit, the card that adds one and an id
  // that is not in the list all give `habit_insight`.
  const getSource = (id = getView().currentUserHabitId) => {
    const habit = getView().userHabits.find(item => item.id === id)
    return habit && isTodayHabit(habit) && habit.is_custom ? featured_insight : habit_insight
  }
  // `params` is spread last, so it wins over a content param of the same name.
  const track = (event: string, item: ContentItem, source = getSource(), params = {}) =>
    trackEvent(AC.CONTENT, event, { ...getContentParams(item, source, event), ...params })

  function toStory(item: SuperStoryItem, disableShared = false, userHabitId = getView().currentUserHabitId) {
    track(AE.CONTENT.open, item, getSource(userHabitId))
    const story = { fromRoute: ROUTES.TODAY, item, place: null, superStory: true, disableShared }
    navigationService.navigate(ROUTES.INSIGHT_STORY, { story })
  }

  // Lives in the closure, so it holds across taps for as long as the same actions object is used.
  let isOpening = false

  // `modeMany` is read before the wait and describes the screen as it was tapped, while `isLeft`
  // has to be read after it. The latch is set before the first `await`, so a second tap in the
  // same tick already returns early.
  async function toArticle(item: InsightItem, userHabitId: TodayItem['id']) {
    const { modeMany } = getView()
    if (isOpening) return
    isOpening = true
    await prepareMedia(item)
    isOpening = false
    // The person may have left Today meanwhile.
    if (getView().isLeft) return
    const source = getSource(userHabitId)
    if (item.type === PODCAST) track(AE.CONTENT.media.open, item, source)
    track(AE.CONTENT.open, item, source)
    // The feed is personalized for one habit and general for all of them. With habit 7 it gets
    // `isPersonalized: true` and `userHabitId: 7`; in the mode with many habits it gets false and
    // null. The card that adds a habit gives a null id too, but stays personalized.
    const feed = {
      fromRoute: ROUTES.TODAY,
      item,
      page: 0,
      fromSmall: true,
      isOnlyBookmark: false,
      countPage: 0,
      isPersonalized: !modeMany,
      userHabitId: modeMany || userHabitId === ADD_HABIT_ID ? null : userHabitId,
      scrollToItem: scrollCarouselToItem,
    }
    navigationService.navigate(ROUTES.INSIGHT_ARTICLE, { feed })
  }

  // The question counts as read as soon as it is opened, whether or not an answer follows.
  function toReflection(item: InsightItem) {
    dispatch(addReadIdAction({ userHabitId: item.user_link_habit_id, id: item.id }))
    dispatch(answerQuestion(item, { from: ROUTES.TODAY }))
  }

  /** `userHabitId` is passed because the carousel may still show the content of the previous habit. */
  function toItem(item: ContentItem, userHabitId = getView().currentUserHabitId) {
    if (item.type === SUPER_STORY) return toStory(item as SuperStoryItem, false, userHabitId)
    if (item.type === REFLECTION_QUESTION) return toReflection(item)
    // `void` drops the promise, so callers get nothing to wait for.
    return void toArticle(item, userHabitId)
  }

  /** Reports that a card was visible for long enough. */
  function trackPreviewEvent(item: ContentItem, index = 0, userHabitId = getView().currentUserHabitId) {
    if (getView().isLeft) return
    // Positions are reported from one: the card at index 0 has `scrollPosition` 1.
    track(AE.CONTENT.preview, item, getSource(userHabitId), { scrollPosition: index + 1 })
  }

  return { toItem, toStory, trackPreviewEvent }
}
