import { useEffect, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { JourneyModule } from '../../state/records'
import { isModuleAvailable } from './course-progress'

export const TYPES_COACH = { NONE: 'NONE', PROGRESS: 'PROGRESS', NEXT: 'NEXT' } as const
export type TypeCoach = keyof typeof TYPES_COACH
const { NONE, PROGRESS, NEXT } = TYPES_COACH

const EVENTS = { [PROGRESS]: AE.JOURNEY.tutorial_1, [NEXT]: AE.JOURNEY.tutorial_2 }

/** PROGRESS highlights the module that was just completed, NEXT the one that is now available. */
export function findTutorialModule(kind: TypeCoach, course: JourneyModule[]) {
  if (kind === NONE) return undefined
  return course.find((module, i) =>
    kind === PROGRESS
      ? module.is_completed && course[i + 1]?.is_completed === false
      : !module.is_completed && isModuleAvailable(course, i),
  )
}

/** The tips that explain the map after a completed module, one after the other. */
export function useTutorial(course: JourneyModule[], isFocused: boolean) {
  const [kind, setKind] = useState<TypeCoach>(NONE)
  const shown = isFocused ? kind : NONE
  useEffect(() => {
    if (shown !== NONE) return () => trackEvent(AC.JOURNEY, EVENTS[shown].success)
  }, [shown])

  return {
    kind,
    module: findTutorialModule(kind, course),
    start: setKind,
    trackOpen() {
      if (kind !== NONE) trackEvent(AC.JOURNEY, EVENTS[kind].open)
    },
    goOn: () => setKind(kind === PROGRESS && findTutorialModule(NEXT, course) ? NEXT : NONE),
  }
}
