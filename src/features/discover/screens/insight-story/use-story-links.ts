/*
 * Carries out what the links and buttons of a story lead to, using the open story, slide and pause
 * control of the viewer it is given. Each path pauses the story before it leaves, reports its
 * events and then navigates or dispatches an action. Some actions come back with a result, which
 * decides whether the story counts as fully watched or the viewer moves on.
 */
import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import type { AppThunk } from '@/app/store/state'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { buttonActionHandler } from '@/features/chapters/components/actions/button-actions'
import { selectCurrentModuleData } from '@/features/courses/state/position-selectors'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { answerQuestion } from '@/features/journal/state/answer-question'
import type { MotivationPicsHandle } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'
import { showNotificationError } from '@/ui/dialogs/banner'
import { useNavigateWithPromise, type NavigateWithPromise } from '@/ui/screens/use-returned-result'
import { INSIGHT_TYPES } from '../../state/constants'
import { fetchFeedPage } from '../../state/feed'
import { selectFeed } from '../../state/insight-selectors'
import type { InsightItem, StoryItem } from '../../state/records'
import type { StoryViewer } from './use-story-viewer'

const { INSIGHT_STORY } = ROUTES
const { open, success } = AE.CONTENT

/** The article may be on a page of the feed that isn't loaded yet. */
const loadLinkedArticle =
  ({ linked_article_page: page, linked_article_id }: StoryItem): AppThunk<Promise<InsightItem | undefined>> =>
  async (dispatch, getState) => {
    // Wrapped in a function because it must read the state anew after the fetch. A story without a
    // page looks up index -1, which holds no list, so nothing is found.
    const find = () => selectFeed(getState()).lists[page ?? -1]?.fullList.find(({ id }) => id === linked_article_id)
    // Skips the request if the article is already loaded. If the fetched page doesn't contain it
    // either, the result is undefined.
    if (!find()) await dispatch(fetchFeedPage(page, false, false, true))
    return find()
  }

/** The links of a story: to an article, the journal or an action for its habit. */
export function useStoryLinks(viewer: StoryViewer) {
  const { story, slide, events, setPause, handleFullWatchedStory, handleNextStory } = viewer
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const refVisualization = useRef<MotivationPicsHandle>(null)
  // Shared by both selectors, so the habit and the module belong to the same link. Null stands for
  // a story that isn't linked to a habit.
  const ofHabit = { userHabitId: story.user_link_habit_id ?? null }
  const userHabit = useAppSelector(state => selectUserHabit(state, ofHabit))
  const module = useAppSelector(state => selectCurrentModuleData(state, ofHabit))

  const navigateWithPromise = useNavigateWithPromise()

  // Following a link counts as both opened and successful at once, so the two events go out
  // together.
  const trackOpened = (item: InsightItem) => {
    events.content(open, item)
    events.content(success, item)
  }

  const toArticle = async (from: StoryItem) => {
    setPause(true)
    // A failed request becomes undefined, which puts it on the same path as an article that wasn't
    // found.
    const item = await dispatch(loadLinkedArticle(from)).catch(() => undefined)
    // The person may have closed the story meanwhile.
    if (!navigation.isFocused()) return
    // The person stays on the story in this case, so it must run again after the message.
    if (!item) {
      showNotificationError({ text: t('NOT_LOADED.MESSAGE') })
      return setPause(false)
    }
    trackOpened(item)
    const feed = { item, page: from.linked_article_page ?? 0, fromRoute: INSIGHT_STORY, isOnlyBookmark: false }
    navigationService.navigate(ROUTES.INSIGHT_ARTICLE, {
      feed: { ...feed, isPersonalized: false, userHabitId: userHabit?.id ?? null },
    })
  }

  // Articles open on their own screen, while other insights are answered through the journal.
  const toStoryLinkedInsight = (item: InsightItem) => {
    setPause(true)
    // Events count slides from 1, so the slide with index 4 is reported as 5.
    events.takeAction(story, slide + 1)
    trackOpened(item)
    if (item.type === INSIGHT_TYPES.ARTICLE) {
      navigationService.navigate(ROUTES.CHAPTER_ARTICLE, {
        route: INSIGHT_STORY,
        article: item,
        visibleButton: false,
        userHabit: userHabit ?? undefined,
      })
    } else {
      // Leaving the question unfinished doesn't mark the story as fully watched.
      const onEnd = (isFinished: boolean) => isFinished && handleFullWatchedStory()
      dispatch(answerQuestion(item, { from: INSIGHT_STORY, params: {}, onEnd }))
    }
  }

  const handleButtonAction = async () => {
    // Besides ignoring plain stories, this narrows the type, so that story.button can be read
    // below.
    if (story.type !== 'super_story') return
    // Marks the story as watched before the action starts, so this doesn't depend on how the
    // action ends.
    handleFullWatchedStory()
    setPause(true)
    events.takeAction(story, slide + 1)
    // Buttons that need a habit are only shown if it exists.
    const context = { route: { name: INSIGHT_STORY }, userHabit: userHabit!, module, source: 'superstory' }
    const button = story.button && { type: 'big' as const, ...story.button }
    // Moves on to the next story just when the action reports success; otherwise the viewer stays
    // where it is.
    if (await dispatch(buttonActionHandler(button, { ...context, refVisualization, navigateWithPromise })))
      handleNextStory()
  }

  /** Opens the screen of the chosen motivation picture. */
  const navigateMotivation = async (...args: Parameters<NavigateWithPromise>) => {
    // The same rule as for button actions: without a result the viewer stays on this story.
    if (await navigateWithPromise(...args)) handleNextStory()
  }

  return {
    hasHabit: Boolean(userHabit),
    refVisualization,
    navigateMotivation,
    toArticle,
    toStoryLinkedInsight,
    handleButtonAction,
  }
}
