import { useRef, useState } from 'react'
import { useStore } from 'react-redux'
import type { Animated } from 'react-native'
import type { AppState } from '@/app/store/state'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { cachingChapter } from '@/features/courses/state/cache-chapters'
import { TYPES_CHAPTER_LOADING } from '@/features/courses/state/constants'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { getModulesData } from '@/features/courses/state/slice'
import { hideNotificationError, showNotificationError } from '@/ui/dialogs/banner'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { PageResult } from '../../components/actions/action-types'
import { findNextPlace, prepareChapter, rememberPlace, saveAndPrepareNext } from '../../state/chapter-moves'
import { findStartPlace, isSameChapter, type Place } from '../../state/played-module'
import type { ChapterEvents } from './chapter-events'
import { isSoonDone, loadFiles } from './load-files'
import type { ShownChapter } from './use-chapter'
import type { PageFades } from './use-page-fades'
import { useSpinner } from './use-spinner'

/** Which pages fade: both, only the next one, or none. */
type Fade = 'out-and-in' | 'in' | 'none'

type Options = {
  params: ChapterParams
  chapter: ShownChapter
  events: ChapterEvents
  fades: PageFades
  scrollValue: Animated.Value
  /** Whether the chapter is visible. Otherwise no events are sent. */
  isFocused: () => boolean
  isClosed: () => boolean
  close: () => void
}

/** Changes pages. One change must finish before the next one starts. */
export function usePageChanges(options: Options) {
  const { params, fades, scrollValue, isFocused, isClosed, close } = options
  const { userHabitId, isPreview } = params
  const dispatch = useAppDispatch()
  const store = useStore<AppState>()
  const [isChanging, setIsChanging] = useState(true)
  const { isWaiting, waitFor } = useSpinner()
  const isArriving = useRef(false)
  // The current values, which change during a page change.
  const latest = useLatestCallback(() => ({ ...options.chapter, events: options.events }))

  const track = (before: Place | null) => isFocused() && latest().events.trackEntry(before)
  const fadeIn = () => fades.enter(latest().page, latest().didReadArticle)

  const cacheNextChapter = () => {
    const { idModule, chapterIndex } = latest().place
    const of = { userHabitId, indexCurrentChapter: chapterIndex }
    dispatch(cachingChapter(idModule, TYPES_CHAPTER_LOADING.NEXT, of)).catch(() => undefined)
  }

  /** Shows the page at a place. Before that, a loading page if the files of its chapter aren't loaded yet. */
  async function showPage(place: Place, before: Place | null, fade: Fade) {
    const isStaying = before !== null && isSameChapter(before, place)
    const chapter = getModulesData(store.getState())[place.idModule].chapters[place.chapterIndex]
    const files = isStaying ? Promise.resolve() : loadFiles(store, chapter)
    const isReady = await isSoonDone(files)
    if (fade === 'in') fades.hide()
    scrollValue.setValue(0)
    if (!isReady) await showLoadingPage(place, before, files)
    await latest().show({ place, phase: 'page' })
    track(isReady ? before : null)

    isArriving.current = true
    if (fade === 'none' && isReady) fades.showAtOnce(latest().page, latest().didReadArticle)
    else await fadeIn()
    isArriving.current = false
    setIsChanging(false)
    if (!isStaying && !isPreview) cacheNextChapter()
  }

  async function showLoadingPage(place: Place, before: Place | null, files: Promise<void>) {
    await latest().show({ place, phase: 'loading' })
    track(before)
    await fadeIn()
    await files
    await fades.leave(latest().page)
    if (isFocused()) latest().events.trackLoaded()
  }

  /** Shows the first page after opening the chapter. */
  async function open() {
    try {
      await dispatch(prepareChapter(userHabitId, latest().place))
    } catch {
      showNotificationError({ text: t('JOURNEY.NOT_OPENED') })
      await latest().show({ place: latest().place, phase: 'loading' })
      return void fadeIn()
    }
    await showPage(dispatch(findStartPlace(params)), null, 'out-and-in')
  }

  async function enter(place: Place, fade: Fade) {
    const { place: before, played } = latest()
    if (place.idModule === before.idModule) dispatch(rememberPlace(params, played, place))
    await showPage(place, before, fade)
  }

  /**
   * Saves the page and shows the one at `to`, or closes the chapter if that is null. Resolves to false if the page
   * stays.
   */
  async function move(to: Place | null, fade: Fade, result?: PageResult): Promise<boolean> {
    const { place, played, page, didReadArticle } = latest()
    setIsChanging(true)
    hideNotificationError()
    const [problem] = await Promise.all([
      waitFor(dispatch(saveAndPrepareNext(params, played, place, to, result))),
      fade === 'out-and-in' && fades.leave(page),
    ])
    if (isClosed()) {
      // The person must know that the answer wasn't saved.
      if (problem) showNotificationError({ text: t('CHAPTER.NOT_SAVED') })
      return true
    }
    if (problem) {
      showNotificationError({ text: problem })
      // Resolves before the page has faded in again, so that it can reset its own state first.
      const isBack = fade === 'out-and-in' ? fades.enter(page, didReadArticle) : Promise.resolve({ finished: true })
      void isBack.then(({ finished }) => finished && setIsChanging(false))
      return false
    }
    if (to) await enter(to, fade)
    else close()
    return true
  }

  return {
    isChanging,
    /** Saving takes long, so a spinner is shown. */
    isWaiting,
    /** The next page is already rendered and is fading in. */
    isArriving: () => isArriving.current,
    cacheNextChapter,
    open,

    /** `isAnimated` is false when the person returns from another screen. */
    goToNextPage(isAnimated = true, result?: PageResult): Promise<boolean> {
      const { place, played, page, pages } = latest()
      const to = dispatch(findNextPlace(params, played, place))
      if (!to) return move(to, 'none', result)
      const isToTransition = isSameChapter(place, to) && pages[to.pageIndex].type === 'transition'
      if (isToTransition && page.type !== 'letter') return move(to, 'in', result)
      return move(to, isAnimated || isToTransition ? 'out-and-in' : 'none', result)
    },

    /** Going back saves nothing. */
    async goToPrevPage(): Promise<boolean> {
      const { place, page } = latest()
      setIsChanging(true)
      await fades.leave(page)
      await enter({ ...place, pageIndex: place.pageIndex - 1 }, 'out-and-in')
      return true
    },
  }
}
