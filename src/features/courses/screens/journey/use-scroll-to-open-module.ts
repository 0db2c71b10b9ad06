import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { afterOpening } from '@/ui/screens/after-opening'
import { HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import type { JourneyModule } from '../../state/records'
import { isModuleAvailable } from './course-progress'
import type { useJourneyList } from './use-journey-list'

type Options = {
  course: JourneyModule[]
  /** The route parameters. A new object means a new opening. */
  opening: object
  isFocused: boolean
  isExplaining: boolean
  scrollTo: ReturnType<typeof useJourneyList>['scrollTo']
}

/**
 * Scrolls to the current module, once per opening and after a tutorial. Returns setters for the offset of the modules
 * in the list, and of each module within them.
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

/** The offset that places the module below the white header. For the first module the picture stays visible. */
function findTop(start?: number, top?: number) {
  if (start === undefined || top === undefined) return undefined
  return top && start + top - HEADER_HEIGHT - HEADER_OFFSET
}

/** Whether the transition has ended. Before that the list doesn't scroll by itself. */
function useIsReady() {
  const navigation = useNavigation()
  const [isReady, setIsReady] = useState(false)
  useEffect(() => afterOpening(navigation, () => setIsReady(true)), [navigation])
  return isReady
}
