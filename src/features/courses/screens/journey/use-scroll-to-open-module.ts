import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import type { JourneyModule } from '../../state/records'
import { isModuleAvailable } from './course-progress'
import type { useJourneyList } from './use-journey-list'

type Options = {
  course: JourneyModule[]
  /** What the screen was opened with. */
  opening: object
  isFocused: boolean
  isExplaining: boolean
  scrollTo: ReturnType<typeof useJourneyList>['scrollTo']
}

/**
 * Moves the list to the module under way: once for each opening, and after a tutorial. Answers how to tell it where the
 * modules begin in the list, and where each of them begins among the modules.
 */
export function useScrollToOpenModule({ course, opening, isFocused, isExplaining, scrollTo }: Options) {
  const isReady = useIsReady()
  const [start, setStart] = useState<number>()
  const [tops, setTops] = useState<Record<number, number>>({})
  const openModule = course.findLast((_, i) => isModuleAvailable(course, i))
  const top = openModule && findTop(start, tops[openModule.id])
  const movedFor = useRef<object>(undefined)

  useEffect(() => {
    if (isExplaining) movedFor.current = undefined
    if (isExplaining || !isReady || !isFocused || top === undefined || movedFor.current === opening) return
    movedFor.current = opening
    scrollTo({ y: top }, true)
  }, [isExplaining, isReady, isFocused, top, opening, scrollTo])

  const setTop = useCallback(
    ({ id }: JourneyModule, y: number) => setTops(known => (known[id] === y ? known : { ...known, [id]: y })),
    [],
  )
  return { setStart, setTop }
}

/** Right below the white bar. Whoever is at the first module sees the picture as well. */
function findTop(start?: number, top?: number) {
  if (start === undefined || top === undefined) return undefined
  return top && start + top - HEADER_HEIGHT - HEADER_OFFSET
}

/** Whether the screen has arrived: before that the list does not move by itself. */
function useIsReady() {
  const navigation = useNavigation()
  const [isReady, setIsReady] = useState(false)
  // The type of the stack's own events is known only to its screens.
  useEffect(() => navigation.addListener('transitionEnd' as 'focus', () => setIsReady(true)), [navigation])
  return isReady
}
