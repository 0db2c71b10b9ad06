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
import { findNextPlace, prepareChapter, rememberPlace, savePage } from '../../state/chapter-moves'
import { findStartPlace, type Place } from '../../state/played-module'
import type { ChapterEvents } from './chapter-events'
import { isSoonDone, loadFiles } from './load-files'
import type { ShownChapter } from './use-chapter'
import type { PageFades } from './use-page-fades'

/** After so long a press needs another answer than the page that went. */
const LONG_WAIT = 700

type Fade = 'out-and-in' | 'in' | 'none'

type Options = {
  params: ChapterParams
  chapter: ShownChapter
  events: ChapterEvents
  fades: PageFades
  scrollValue: Animated.Value
  /** Whether the person still looks at the chapter: events tell nothing of what nobody sees. */
  isSeen: () => boolean
  isClosed: () => boolean
  close: () => void
}

const isSameChapter = (a: Place, b: Place) => a.idModule === b.idModule && a.chapterIndex === b.chapterIndex

/** Leads from page to page. One change has to end before the next one begins. */
export function usePageChanges(options: Options) {
  const { params, fades, scrollValue, isSeen, isClosed, close } = options
  const { userHabitId, isPreview } = params
  const dispatch = useAppDispatch()
  const store = useStore<AppState>()
  const [isChanging, setIsChanging] = useState(true)
  const [isWaiting, setIsWaiting] = useState(false)
  const isArriving = useRef(false)
  // Each step of a change finds another page here.
  const latest = useLatestCallback(() => ({ ...options.chapter, events: options.events }))

  const track = (before: Place | null) => isSeen() && latest().events.trackEntry(before)
  const fadeIn = () => fades.enter(latest().page, latest().didReadArticle)

  const cacheNextChapter = () => {
    const { idModule, chapterIndex } = latest().place
    const of = { userHabitId, indexCurrentChapter: chapterIndex }
    dispatch(cachingChapter(idModule, TYPES_CHAPTER_LOADING.NEXT, of)).catch(() => undefined)
  }

  /** Brings in the page at a place. Until the files of its chapter are there, that is the loading page. */
  async function bringIn(place: Place, before: Place | null, fade: Fade) {
    const { show } = latest()
    const isStaying = before !== null && isSameChapter(before, place)
    const chapter = getModulesData(store.getState())[place.idModule].chapters[place.chapterIndex]
    const files = isStaying ? Promise.resolve() : loadFiles(store, chapter)
    const isReady = await isSoonDone(files)
    if (fade === 'in') fades.hide()
    scrollValue.setValue(0)
    await show({ place, phase: isReady ? 'page' : 'loading' })
    track(before)
    if (!isReady) {
      await fadeIn()
      await files
      await fades.leave(latest().page)
      if (isSeen()) latest().events.trackLoaded()
      await show({ place, phase: 'page' })
      track(null)
    }
    isArriving.current = true
    if (fade === 'none' && isReady) fades.showAtOnce(latest().page, latest().didReadArticle)
    else await fadeIn()
    isArriving.current = false
    setIsChanging(false)
    if (!isStaying && !isPreview) cacheNextChapter()
  }

  /** The chapter was opened. */
  async function open() {
    try {
      await dispatch(prepareChapter(userHabitId, latest().place))
    } catch {
      showNotificationError({ text: t('JOURNEY.NOT_OPENED') })
      await latest().show({ place: latest().place, phase: 'loading' })
      return void fadeIn()
    }
    await bringIn(dispatch(findStartPlace(params)), null, 'out-and-in')
  }

  async function enter(place: Place, fade: Fade) {
    const { place: before, played } = latest()
    if (place.idModule === before.idModule) dispatch(rememberPlace(params, played, place))
    await bringIn(place, before, fade)
  }

  /** Answers with the text to show when something went wrong. */
  async function save(to: Place | null, result?: PageResult): Promise<string | null> {
    const { place, played } = latest()
    try {
      // Without the pages of the next chapter there would be nothing to move on to.
      if (to && !isSameChapter(place, to)) await dispatch(prepareChapter(userHabitId, to))
    } catch {
      return t('JOURNEY.NOT_OPENED')
    }
    try {
      await dispatch(savePage(params, played, place, to, result))
      return null
    } catch {
      return t('CHAPTER.NOT_SAVED')
    }
  }

  /** Saves the page and moves on; without a place to go to it closes the chapter. False: the page is still there. */
  async function move(to: Place | null, fade: Fade, result?: PageResult): Promise<boolean> {
    const { page, didReadArticle } = latest()
    setIsChanging(true)
    hideNotificationError()
    const spinner = setTimeout(setIsWaiting, LONG_WAIT, true)
    const saving = save(to, result).finally(() => {
      clearTimeout(spinner)
      setIsWaiting(false)
    })
    const [problem] = await Promise.all([saving, fade === 'out-and-in' ? fades.leave(page) : null])
    if (isClosed()) {
      // The answer is lost for whoever believes it saved.
      if (problem) showNotificationError({ text: t('CHAPTER.NOT_SAVED') })
      return true
    }
    if (problem) {
      showNotificationError({ text: problem })
      // The page learns of it before it comes back: it may have changed its look on the way out.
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
    /** Something is being saved that takes its time. */
    isWaiting,
    /** The next page is there already, and only has to fade in. */
    isArriving: () => isArriving.current,
    cacheNextChapter,
    open,

    /** `isAnimated` is false when the person comes back from another screen. */
    goToNextPage(isAnimated = true, result?: PageResult): Promise<boolean> {
      const { place, played, page, pages } = latest()
      const to = dispatch(findNextPlace(params, played, place))
      if (!to) return move(to, 'none', result)
      const isToTransition = isSameChapter(place, to) && pages[to.pageIndex].type === 'transition'
      if (isToTransition && page.type !== 'letter') return move(to, 'in', result)
      return move(to, isAnimated || isToTransition ? 'out-and-in' : 'none', result)
    },

    /** Nothing is saved on the way back. */
    async goToPrevPage(): Promise<boolean> {
      const { place, page } = latest()
      setIsChanging(true)
      await fades.leave(page)
      await enter({ ...place, pageIndex: place.pageIndex - 1 }, 'out-and-in')
      return true
    },
  }
}
