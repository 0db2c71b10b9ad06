import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useMemo, useRef } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import type { PageButton } from '@/features/courses/state/page-records'
import { selectIsLastModule } from '@/features/courses/state/position-selectors'
import { setDidStarted } from '@/features/courses/state/slice'
import type { MotivationPicsHandle } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'
import { fetchHabitStats } from '@/features/statistics/state/loading'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useNavigateWithPromise, type NavigateWithPromise } from '@/ui/screens/use-returned-result'
import { buttonActionHandler, type PageResult } from '../../components/actions/button-actions'
import { loadAnswers } from '../../state/answers'
import { getComponentButton } from '../../state/page-buttons'
import { useAnimationFiles } from './use-animation-files'
import { useChapter, type ShownChapter } from './use-chapter'
import { usePageChanges } from './use-page-changes'

type OnMoved = (at: Pick<ChapterParams, 'idModule' | 'numberChapter'>) => void

/**
 * The logic of a chapter, without its UI. What a press of "Next" does:
 *
 * 1. `finishPage` ignores it while an earlier press is being handled.
 * 2. `buttonActionHandler` runs the action of the page's button. Most only go on; some open another screen first.
 * 3. `goToNextPage` saves the page with its answer, by `sendPageChanges`, and shows the next one.
 */
export function usePlayer(params: ChapterParams, onMoved: OnMoved) {
  const { isFromSettings, isFirstSessionSetup, isPreview } = params
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const shown = useChapter(params)
  const { played, chapter, page, keyPage, userHabit, events } = shown
  const changes = usePageChanges(params, shown)
  const { isChanging, isWaiting, fades, close } = changes
  const takeTurn = useTurns()
  const extraData = useLoading(params, shown, changes.cacheNextChapter)

  const open = useLatestCallback(() => changes.open().then(() => true))
  useEffect(() => void takeTurn(open), [takeTurn, open])
  const { idModule, chapterIndex } = shown.place
  useEffect(() => onMoved({ idModule, numberChapter: chapterIndex + 1 }), [onMoved, idModule, chapterIndex])

  // Another device has deleted the habit: no page could be saved any more.
  const isHabitGone = !userHabit && !isPreview
  const closeWithHabit = useLatestCallback(close)
  useEffect(() => {
    if (isHabitGone) closeWithHabit()
  }, [isHabitGone, closeWithHabit])

  /**
   * `key` names the page of the pressed button. Ignores late presses from a page that is leaving or has left, and
   * presses while the chapter closes. Presses on a page that is still fading in run as soon as it is ready.
   */
  const takeFrom = (key: string, work: () => Promise<boolean>) => {
    if (key !== keyPage || !navigation.isFocused()) return Promise.resolve(false)
    return takeTurn(work, changes.isArriving())
  }

  const refVisualization = useRef<MotivationPicsHandle>(null)
  const openScreen = useNavigateWithPromise()
  const navigateWithPromise: NavigateWithPromise = async (...args) => {
    const result = await openScreen(...args)
    if (!result) events.trackReturn()
    return result
  }
  const runAction = (button: PageButton | null, result: PageResult) => {
    // Actions need a habit. A preview may have none and only goes on.
    if (!userHabit) return { animate: true, result }
    const route = { name: ROUTES.CHAPTER, params }
    const context = { route, userHabit, module: played.module, chapter, page, source: 'chapter' }
    return dispatch(buttonActionHandler(button, { ...context, refVisualization, navigateWithPromise }, result))
  }

  const unsaved = useRef<{ key: string; result: PageResult } | null>(null)
  const finishPage = useLatestCallback((key: string, given: PageResult = {}) =>
    takeFrom(key, async () => {
      // If saving has failed, pressing the button again resends the answer.
      const result = !given.draft && unsaved.current?.key === key ? unsaved.current.result : given
      const button = getComponentButton(page, { isFromSettings, isFirstSession: isFirstSessionSetup })
      events.trackNext(button, result)
      const next = await runAction(button, result)
      const isDone = next ? await changes.goToNextPage(next.animate, next.result) : false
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
  /** Opens the screen of the chosen motivation picture, and goes on when it was saved. */
  const navigateMotivation = useLatestCallback((...args: Parameters<NavigateWithPromise>) =>
    takeTurn(async () => ((await navigateWithPromise(...args)) ? changes.goToNextPage(false) : false)),
  )
  return {
    ...shown,
    finishPage,
    skipPage,
    goBack,
    navigateMotivation,
    refVisualization,
    extraData,
    fades,
    isChanging,
    isWaiting,
    close,
  }
}

export type Player = ReturnType<typeof usePlayer>

/**
 * Runs one task at a time. Others are dropped meanwhile and resolve to false, except for the first one that may wait.
 */
function useTurns() {
  const running = useRef<Promise<unknown> | null>(null)
  const isSomebodyWaiting = useRef(false)

  return useCallback(async (work: () => Promise<boolean>, canWait = false): Promise<boolean> => {
    if (running.current) {
      if (!canWait || isSomebodyWaiting.current) return false
      isSomebodyWaiting.current = true
      await running.current.catch(() => undefined)
      isSomebodyWaiting.current = false
    }
    const turn = work()
    running.current = turn
    try {
      return await turn
    } finally {
      running.current = null
    }
  }, [])
}

/** Loads what the chapter needs beside its pages. Returns the animation of the page once it is there. */
function useLoading(
  { userHabitId, isPreview }: ChapterParams,
  { place, played, chapter, page, isLoader }: ShownChapter,
  cacheNextChapter: () => void,
) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { files, loadAnimations } = useAnimationFiles(played.pages)
  const isLastModule = useAppSelector(state => selectIsLastModule(state, { userHabitId, idModule: place.idModule }))

  useEffect(() => {
    if (chapter) void dispatch(loadAnswers(userHabitId, chapter))
  }, [dispatch, userHabitId, chapter])

  const handleFocus = useLatestCallback(() => {
    const isCourseEnd = isLastModule && chapter === played.module.chapters.at(-1)
    if (isCourseEnd) void dispatch(fetchHabitStats(userHabitId))
    loadAnimations()
    if (!isLoader && !isPreview) cacheNextChapter()
  })
  useEffect(() => navigation.addListener('focus', handleFocus), [navigation, handleFocus])

  const startCourse = useLatestCallback(() => !isPreview && dispatch(setDidStarted(userHabitId)))
  useEffect(
    // Delayed until the transition has ended, because it re-renders the screens below.
    () => navigation.addListener('transitionEnd' as 'focus', () => startCourse()),
    [navigation, startCourse],
  )
  const animation = page.type === 'animation' ? files[page.content.url] : undefined
  return useMemo(() => (animation ? { source: animation } : null), [animation])
}
