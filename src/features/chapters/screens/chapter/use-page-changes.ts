import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { cachingChapter } from '@/features/courses/state/cache-chapters'
import { TYPES_CHAPTER_LOADING } from '@/features/courses/state/constants'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { getModulesData } from '@/features/courses/state/slice'
import { leaveNotificationBehind, showNotificationError } from '@/ui/dialogs/banner'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { PageResult } from '../../components/actions/button-actions'
import { findNextPlace, prepareChapter, rememberPlace, saveAndPrepareNext } from '../../state/chapter-moves'
import { findStartPlace, isSameChapter, type Place } from '../../state/played-module'
import { isSoonDone, loadFiles } from './load-files'
import type { ShownChapter } from './use-chapter'
import { usePageFades } from './use-page-fades'

/** Which pages fade: both, only the next one, or none. */
type Fade = 'out-and-in' | 'in' | 'none'

/** Work that takes longer shows a spinner. For shorter work it would only flicker. */
const LONG_WAIT = 700

/** Saves a page and shows the next one. One change must finish before the next one starts. */
export function usePageChanges(params: ChapterParams, shown: ShownChapter) {
  const { userHabitId, isPreview } = params
  const dispatch = useAppDispatch()
  const store = useStore<AppState>()
  const navigation = useNavigation()
  const fades = usePageFades()
  const { isClosed, close } = useClosing()
  const [isChanging, setIsChanging] = useState(true)
  const [isWaiting, setIsWaiting] = useState(false)
  const isArriving = useRef(false)
  // The page that is shown now. It changes while the functions below run.
  const latest = useLatestCallback(() => shown)

  /** `animate` is false when the person returns from another screen. Resolves to false if the page stays. */
  function goToNextPage(animate = true, result?: PageResult): Promise<boolean> {
    const { place, played, page, pages } = latest()
    const to = dispatch(findNextPlace(params, played, place))
    if (!to) return saveAndMove(to, 'none', result)
    const isToTransition = isSameChapter(place, to) && pages[to.pageIndex].type === 'transition'
    if (isToTransition && page.type !== 'letter') return saveAndMove(to, 'in', result)
    return saveAndMove(to, animate || isToTransition ? 'out-and-in' : 'none', result)
  }

  /** Going back saves nothing. */
  async function goToPrevPage(): Promise<boolean> {
    const { place, page } = latest()
    setIsChanging(true)
    await fades.leave(page)
    await enter({ ...place, pageIndex: place.pageIndex - 1 }, 'out-and-in')
    return true
  }

  /** Saves the page. Then shows the one at `to`, or closes the chapter if that is null. */
  async function saveAndMove(to: Place | null, fade: Fade, result?: PageResult): Promise<boolean> {
    const { place, played, page, didReadArticle } = latest()
    setIsChanging(true)
    leaveNotificationBehind()
    const spinner = setTimeout(setIsWaiting, LONG_WAIT, true)
    const saving = dispatch(saveAndPrepareNext(params, played, place, to, result)).finally(() => {
      clearTimeout(spinner)
      setIsWaiting(false)
    })
    const [problem] = await Promise.all([saving, fade === 'out-and-in' && fades.leave(page)])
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

  async function enter(place: Place, fade: Fade) {
    const { place: before, played } = latest()
    if (place.idModule === before.idModule) dispatch(rememberPlace(params, played, place))
    await showPage(place, before, fade)
  }

  /** Shows the page at a place. Before that, a loading page if the files of its chapter aren't loaded yet. */
  async function showPage(place: Place, before: Place | null, fade: Fade) {
    const isStaying = before !== null && isSameChapter(before, place)
    const chapter = getModulesData(store.getState())[place.idModule].chapters[place.chapterIndex]
    const files = isStaying ? Promise.resolve() : loadFiles(store, chapter)
    const isReady = await isSoonDone(files)
    if (fade === 'in') fades.hide()
    fades.scrollValue.setValue(0)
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
    if (navigation.isFocused()) latest().events.trackLoaded()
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

  const track = (before: Place | null) => navigation.isFocused() && latest().events.trackEntry(before)
  const fadeIn = () => fades.enter(latest().page, latest().didReadArticle)
  const cacheNextChapter = () => {
    const { idModule, chapterIndex } = latest().place
    const of = { userHabitId, indexCurrentChapter: chapterIndex }
    dispatch(cachingChapter(idModule, TYPES_CHAPTER_LOADING.NEXT, of)).catch(() => undefined)
  }

  return {
    fades,
    isChanging,
    /** Saving takes long, so a spinner is shown. */
    isWaiting,
    /** The next page is already rendered and is fading in. */
    isArriving: () => isArriving.current,
    open,
    goToNextPage,
    goToPrevPage,
    cacheNextChapter,
    close,
  }
}

/** Removes the chapter from the stack, even if another screen was opened on top of it. */
function useClosing() {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isClosed = useRef(false)
  useEffect(() => {
    isClosed.current = false
    return () => void (isClosed.current = true)
  }, [])
  return {
    isClosed: () => isClosed.current,
    close() {
      isClosed.current = true
      navigation.dispatch(state => ({ ...StackActions.pop(), source: key, target: state.key }))
    },
  }
}
