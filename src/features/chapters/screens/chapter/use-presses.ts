import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import { APP_INVITE_LINK } from '@/core/settings/invite-links'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getContentByPageId } from '@/features/courses/state/drafts'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { selectIsLastModule } from '@/features/courses/state/position-selectors'
import type { MotivationPicsHandle } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'
import { fetchStatsJourney } from '@/features/statistics/state/loading'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { useActionHandlerController } from '../../components/actions/ActionHandlerController'
import type { ButtonActionContext, PageResult } from '../../components/actions/action-types'
import { getFormTextForMotivation } from '../../state/motivation-text'
import { getComponentButton } from '../../state/page-buttons'
import type { ChapterEvents } from './chapter-events'
import type { ShownChapter } from './use-chapter'
import type { usePageChanges } from './use-page-changes'
import type { useTurns } from './use-turns'

type Options = {
  params: ChapterParams
  shown: ShownChapter
  events: ChapterEvents
  changes: ReturnType<typeof usePageChanges>
  takeTurn: ReturnType<typeof useTurns>
  loadAnimations: () => void
}

/** What the buttons of a page do. `key` names the page of the pressed button. */
export function usePresses({ params, shown, events, changes, takeTurn, loadAnimations }: Options) {
  const { userHabitId, isPreview, isFromSettings, isFirstSessionSetup } = params
  const { place, played, chapter, page, keyPage, isLoader, userHabit } = shown
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const refVisualization = useRef<MotivationPicsHandle>(null)
  const finishOpenJourneyTutorial = useAppSelector(state => state.coach.finishOpenJourneyTutorial)
  const isLastModule = useAppSelector(state => selectIsLastModule(state, { userHabitId, idModule: place.idModule }))

  const actions = useActionHandlerController({
    dispatch,
    addListener: (event, handler) => navigation.addListener(event, handler),
    getRouteParams: () => params,
    trackEvent: events.trackAction,
    getFormTextForMotivation: () => dispatch(getFormTextForMotivation(userHabitId, chapter)),
    callback: changes.goToNextPage,
    handleFocus() {
      const isCourseEnd = isLastModule && chapter === played.module.chapters.at(-1)
      if (isCourseEnd) void dispatch(fetchStatsJourney(userHabitId))
      loadAnimations()
      if (!isLoader && !isPreview) changes.cacheNextChapter()
    },
  })
  const getContext = (): ButtonActionContext => ({
    route: { name: ROUTES.CHAPTER, params },
    userHabit: userHabit!,
    module: played.module,
    file: (page.content as { file?: string } | undefined)?.file,
    typedText: dispatch(getContentByPageId({ userHabitId, pageId: page.id ?? -1 }))?.text,
    appLink: APP_INVITE_LINK,
    coreEventParams: events.params.core,
    refVisualization,
    source: 'chapter',
    finishOpenJourneyTutorial,
  })

  /**
   * Ignores late presses from a page that is leaving or has left, and presses while the chapter closes. Presses on a
   * page that is still fading in run as soon as it is ready.
   */
  const takeFrom = (key: string, work: () => Promise<boolean>) => {
    if (key !== keyPage || !navigation.isFocused()) return Promise.resolve(false)
    return takeTurn(work, changes.isArriving())
  }

  const unsaved = useRef<{ key: string; result: PageResult } | null>(null)
  const finishPage = useLatestCallback((key: string, given: PageResult = {}) =>
    takeFrom(key, async () => {
      // If saving has failed, pressing the button again resends the answer.
      const result = !given.draft && unsaved.current?.key === key ? unsaved.current.result : given
      const button = getComponentButton(page, { isFromSettings, isFirstSession: isFirstSessionSetup })
      events.trackNext(button)
      // Actions need a habit. A preview may have none and only goes on.
      const isDone = Boolean(await actions.buttonActionHandler(userHabit ? button : null, getContext(), result))
      unsaved.current = !isDone && result.draft ? { key, result } : null
      return isDone
    }),
  )
  const skipPage = useLatestCallback((key: string) =>
    takeFrom(key, () => {
      events.trackSkip()
      return changes.goToNextPage()
    }),
  )
  const goBack = useLatestCallback(() =>
    takeFrom(keyPage, () => {
      events.trackBack()
      return changes.goToPrevPage()
    }),
  )
  /** Opens the screen of the motivation picture. */
  const navigateMotivation = useLatestCallback((...args: Parameters<typeof actions.navigateWithPromise>) =>
    takeTurn(async () => Boolean(await actions.defaultFinishNavigate(await actions.navigateWithPromise(...args)))),
  )
  return { finishPage, skipPage, goBack, navigateMotivation, refVisualization }
}
