/*
 * Derives the page on screen from a small state, a place and a phase, and from the course data in
 * the store. The place selects the module, `playModule` turns that into lists of pages, and the
 * indices pick the chapter and page from them. `show` replaces place and phase together, and
 * callers await it before they read the new page.
 */
import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import type { CoursePage } from '@/features/courses/state/page-records'
import { selectChapterCompletionsForCurrentModule } from '@/features/courses/state/position-selectors'
import { selectCurrentModuleDataWithSprintf } from '@/features/courses/state/text-selectors'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { LOADER_PAGE } from '../../state/page-lists'
import { findStartPlace, playModule, type Place, type PlayedModule } from '../../state/played-module'
import { createChapterEvents } from './chapter-events'

/**
 * Lets the code below run while no module is found: there is no chapter then, and the page becomes
 * the loader.
 */
const NO_MODULE: PlayedModule = {
  module: { id: -1, version: -1, module_number: -1, chapters: [] },
  pages: [],
  completionPages: [],
}

/** While "opening", only the background and the header are rendered. */
type Shown = { place: Place; phase: 'opening' | 'loading' | 'page' }

/** The person's place in the course, and the page to show there. `show` changes it. */
export function useChapter(params: ChapterParams) {
  const { userHabitId, isFromSettings, isRepeating } = params
  const dispatch = useAppDispatch()
  // The start place is computed on mounting only. Later changes of `params` don't move the person.
  const [{ place, phase }, show] = useShown<Shown>(() => ({
    place: dispatch(findStartPlace(params)),
    phase: 'opening',
  }))
  const { idModule, chapterIndex, pageIndex } = place

  const userHabit = useAppSelector(state => selectUserHabit(state, { userHabitId }))
  const module = useAppSelector(state => selectCurrentModuleDataWithSprintf(state, { userHabitId, idModule }))
  const played = useMemo(
    () => (module ? dispatch(playModule(module, { userHabitId, isFromSettings, isRepeating })) : NO_MODULE),
    [dispatch, module, userHabitId, isFromSettings, isRepeating],
  )
  const chapter = played.module.chapters[chapterIndex]
  const pages = played.pages[chapterIndex] ?? []
  // The loading phase gives false and an index outside the list gives undefined, so both end at
  // `LOADER_PAGE`.
  const page: CoursePage = (phase !== 'loading' && pages[pageIndex]) || LOADER_PAGE
  const isLoader = page === LOADER_PAGE
  // Chapter index 1, page index 2, chapter 40, module 7 and page 90 give "1/2/40/7/90". The same
  // page at another position gets a different key.
  const keyPage = isLoader ? 'loading' : [chapterIndex, pageIndex, chapter.id, idModule, page.id].join('/')

  // Holds the key of the page that was read instead of a flag, so moving to another page needs no
  // reset.
  const [readPage, setReadPage] = useState('')
  const isChapterCompleted = useAppSelector(
    state => chapter?.id in selectChapterCompletionsForCurrentModule(state, { userHabitId, idModule }),
  )
  return {
    place,
    show,
    userHabit,
    played,
    chapter,
    pages,
    page,
    isOpening: phase === 'opening',
    isLoader,
    keyPage,
    events: createChapterEvents({ module: played.module, place, page, userHabit }),
    /** Only articles must be read to the end. */
    didReadArticle: page.type !== 'course_article' || isChapterCompleted || readPage === keyPage,
    markAsRead: () => setReadPage(keyPage),
  }
}

export type ShownChapter = ReturnType<typeof useChapter>

/** A state whose setter resolves after React has rendered it, so that the next step finds the new page. */
function useShown<State>(initial: () => State) {
  const [shown, setShown] = useState(initial)
  const reportRendered = useRef<(() => void) | undefined>(undefined)
  useLayoutEffect(() => reportRendered.current?.(), [shown])
  const show = useCallback(
    (next: State) =>
      new Promise<void>(resolve => {
        // Stored before the state changes, so that the layout effect of the coming render finds
        // it. `next` must be a new object, because an identical state triggers no effect and the
        // promise would stay pending. Calls must not overlap either, since only the latest
        // resolver is kept.
        reportRendered.current = resolve
        setShown(next)
      }),
    [],
  )
  return [shown, show] as const
}
