import { useNavigation } from '@react-navigation/native'
import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { ROUTES } from '@/core/navigation/routes'
import { APP_INVITE_LINK } from '@/core/settings/invite-links'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getContentByPageId } from '@/features/courses/state/drafts'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { selectIsLastModule } from '@/features/courses/state/position-selectors'
import { setDidStarted } from '@/features/courses/state/slice-actions'
import { fetchStatsJourney } from '@/features/statistics/state/loading'
import type { MotivationPicsHandle } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { useActionHandlerController } from '../../components/actions/ActionHandlerController'
import type { ButtonActionContext, PageResult } from '../../components/actions/action-types'
import { loadAnswers } from '../../state/answers'
import { getFormTextForMotivation } from '../../state/motivation-text'
import { getComponentButton } from '../../state/page-buttons'
import { createChapterEvents } from './chapter-events'
import { useAnimationFiles } from './use-animation-files'
import { useChapter } from './use-chapter'
import { useClosing } from './use-closing'
import { usePageChanges } from './use-page-changes'
import { usePageFades } from './use-page-fades'
import { useTurns } from './use-turns'

type OnMoved = (at: Pick<ChapterParams, 'idModule' | 'numberChapter'>) => void

/** The logic of a chapter, without its UI. */
export function usePlayer(params: ChapterParams, onMoved: OnMoved) {
  const { userHabitId, isPreview, isFromSettings, isFirstSessionSetup } = params
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const shown = useChapter(params)
  const { place, played, chapter, page, keyPage, isLoader, userHabit } = shown
  const events = createChapterEvents({ module: played.module, place, page, userHabit })
  const fades = usePageFades()
  const [scrollValue] = useState(() => new Animated.Value(0))
  const { isClosed, close } = useClosing()
  const isSeen = () => navigation.isFocused()
  const changes = usePageChanges({ params, chapter: shown, events, fades, scrollValue, isSeen, isClosed, close })
  const takeTurn = useTurns()
  const { files, loadAnimations } = useAnimationFiles(played.pages)
  const refVisualization = useRef<MotivationPicsHandle>(null)
  const finishOpenJourneyTutorial = useAppSelector(state => state.coach.finishOpenJourneyTutorial)
  const isCourseEnd =
    useAppSelector(state => selectIsLastModule(state, { userHabitId, idModule: place.idModule })) &&
    chapter === played.module.chapters.at(-1)

  const open = useLatestCallback(async () => {
    await changes.open()
    return true
  })
  useEffect(() => void takeTurn(open), [takeTurn, open])
  const startCourse = useLatestCallback(() => !isPreview && dispatch(setDidStarted(userHabitId)))
  useEffect(
    // Delayed until the transition has ended, because it re-renders the screens below.
    () => navigation.addListener('transitionEnd' as 'focus', () => startCourse()),
    [navigation, startCourse],
  )
  const { idModule, chapterIndex } = place
  useEffect(() => onMoved({ idModule, numberChapter: chapterIndex + 1 }), [onMoved, idModule, chapterIndex])
  useEffect(() => {
    if (chapter) void dispatch(loadAnswers(userHabitId, chapter))
  }, [dispatch, userHabitId, chapter])

  const actions = useActionHandlerController({
    dispatch,
    addListener: (event, handler) => navigation.addListener(event, handler),
    getRouteParams: () => params,
    trackEvent: events.trackAction,
    getFormTextForMotivation: () => dispatch(getFormTextForMotivation(userHabitId, chapter)),
    callback: changes.goToNextPage,
    handleFocus() {
      if (isCourseEnd) void dispatch(fetchStatsJourney(userHabitId))
      loadAnimations()
      if (!isLoader && !isPreview) changes.cacheNextChapter()
    },
  })

  /**
   * Ignores late presses from a page that is leaving or has left, and presses while the chapter closes. Presses on a
   * page that is still fading in run as soon as it is ready.
   */
  const takeFrom = (key: string, work: () => Promise<boolean>) => {
    if (key !== keyPage || !isSeen()) return Promise.resolve(false)
    return takeTurn(work, changes.isArriving())
  }

  const unsaved = useRef<{ key: string; result: PageResult } | null>(null)
  const finishPage = useLatestCallback((key: string, given: PageResult = {}) =>
    takeFrom(key, async () => {
      // If saving has failed, pressing the button again resends the answer.
      const result = !given.draft && unsaved.current?.key === key ? unsaved.current.result : given
      const button = getComponentButton(page, { isFromSettings, isFirstSession: isFirstSessionSetup })
      events.trackNext(button)
      const context: ButtonActionContext = {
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
      }
      const isDone = Boolean(await actions.buttonActionHandler(button, context, result))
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

  const animation = page.type === 'animation' ? files[page.content.url] : undefined
  const extraData = useMemo(() => (animation ? { source: animation } : null), [animation])
  return {
    ...shown,
    events,
    fades,
    scrollValue,
    /** The page's animation, once it is loaded. */
    extraData,
    isChanging: changes.isChanging,
    isWaiting: changes.isWaiting,
    refVisualization,
    navigateMotivation,
    finishPage,
    skipPage,
    goBack,
    close,
  }
}

export type Player = ReturnType<typeof usePlayer>
