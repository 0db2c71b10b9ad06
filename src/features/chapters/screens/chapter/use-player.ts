import { useNavigation } from '@react-navigation/native'
import { useEffect, useMemo, useState } from 'react'
import { Animated } from 'react-native'
import { useAppDispatch } from '@/core/store/hooks'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { setDidStarted } from '@/features/courses/state/slice-actions'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { loadAnswers } from '../../state/answers'
import { createChapterEvents } from './chapter-events'
import { useAnimationFiles } from './use-animation-files'
import { useChapter } from './use-chapter'
import { useClosing } from './use-closing'
import { usePageChanges } from './use-page-changes'
import { usePageFades } from './use-page-fades'
import { usePresses } from './use-presses'
import { useTurns } from './use-turns'

type OnMoved = (at: Pick<ChapterParams, 'idModule' | 'numberChapter'>) => void

/** The logic of a chapter, without its UI. */
export function usePlayer(params: ChapterParams, onMoved: OnMoved) {
  const { userHabitId, isPreview } = params
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const shown = useChapter(params)
  const { place, played, chapter, page, userHabit } = shown
  const events = createChapterEvents({ module: played.module, place, page, userHabit })
  const fades = usePageFades()
  const [scrollValue] = useState(() => new Animated.Value(0))
  const { isClosed, close } = useClosing()
  const isFocused = () => navigation.isFocused()
  const changes = usePageChanges({ params, chapter: shown, events, fades, scrollValue, isFocused, isClosed, close })
  const takeTurn = useTurns()
  const { files, loadAnimations } = useAnimationFiles(played.pages)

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

  const presses = usePresses({ params, shown, events, changes, takeTurn, loadAnimations })
  const animation = page.type === 'animation' ? files[page.content.url] : undefined
  const extraData = useMemo(() => (animation ? { source: animation } : null), [animation])
  return {
    ...shown,
    ...presses,
    events,
    fades,
    scrollValue,
    /** The page's animation, once it is loaded. */
    extraData,
    isChanging: changes.isChanging,
    isWaiting: changes.isWaiting,
    close,
  }
}

export type Player = ReturnType<typeof usePlayer>
