/*
 * Handles the opening of the map: hides the tab bar, loads the journey, picks a tutorial and
 * reports the opening. The tutorial is chosen after the load has succeeded, because the choice
 * reads the course from the store. A ref remembers the parameters of the last load, which keeps a
 * mere return to the screen from loading again.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import type { AppThunk } from '@/app/store/state'
import { setDidOpenJourney } from '@/core/app-status/actions'
import { getIsConnected } from '@/core/app-status/selectors'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { setFinishFirstModuleTutorial } from '@/features/coach/state/slice'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { useHiddenTabBar } from '@/ui/screens/use-hidden-tab-bar'
import { selectCourseForJourney } from '../../state/journey-selectors'
import { getJourneyForHabit } from '../../state/loading'
import { trackOpen } from './events'
import { findTutorialModule, TYPES_COACH, type TypeCoach } from './tutorial'

type Params = RouteParams['JOURNEY']
const { NONE, PROGRESS, NEXT } = TYPES_COACH

/** The tutorial to show on opening, if there is a module for it. PROGRESS is shown only once. */
const decideTutorial =
  ({ userHabitId, showTutorial, from, courseNumberModule = 0 }: Params): AppThunk<TypeCoach> =>
  (dispatch, getState) => {
    const isFromCourse = from === ROUTES.CHAPTER || from === ROUTES.HABIT_STATISTICS
    // A missing module number defaults to 0 and so yields no tutorial.
    if (!showTutorial || !isFromCourse || courseNumberModule < 1) return NONE
    // The stored flag is set further down, after a module has been found. An opening without a
    // suitable module therefore doesn't use up PROGRESS; once it is used, later openings get NEXT.
    const kind = getState().coach.finishFirstModuleTutorial ? NEXT : PROGRESS
    if (!findTutorialModule(kind, selectCourseForJourney(getState(), { userHabitId }))) return NONE
    if (kind === PROGRESS) dispatch(setFinishFirstModuleTutorial(true))
    return kind
  }

/**
 * Compares by content, so a new object with equal parameters counts as the same opening. The order
 * of the keys matters. An undefined `b` never equals an object's text, which lets the first focus
 * load.
 */
const areSame = (a: object, b: object | undefined) => JSON.stringify(a) === JSON.stringify(b)

/** Loads the map whenever it is opened, but not when returning from a chapter. */
export function useOpening(params: Params, habit: UserHabitMerged | null, startTutorial: (kind: TypeCoach) => void) {
  const dispatch = useAppDispatch()
  const isConnected = useAppSelector(getIsConnected)
  const opened = useRef<Params>(undefined)
  const habitId = habit?.id

  useHiddenTabBar()
  useFocusEffect(
    useCallback(() => {
      if (habitId === undefined || !isConnected || areSame(params, opened.current)) return
      // Set before the request, so that another focus during loading doesn't start a second one.
      opened.current = params
      dispatch(getJourneyForHabit(habitId)).then(
        () => startTutorial(dispatch(decideTutorial(params))),
        // If it fails, the stored map stays, and the next focus or reconnection retries.
        () => void (opened.current = undefined),
      )
    }, [dispatch, habitId, isConnected, params, startTutorial]),
  )
}

export function useFirstOpening({ sourceAnalytics }: Params, habit: UserHabitMerged | null) {
  const dispatch = useAppDispatch()
  const didOpenJourney = useAppSelector(({ app }) => app.didOpenJourney)
  // An effect event sees the current values without being a dependency, so the effect below can
  // run on mount alone. `didOpenJourney` is the value from the render, so the first opening is
  // still reported as first after the dispatch.
  const open = useEffectEvent(() => {
    if (!didOpenJourney) dispatch(setDidOpenJourney(true))
    trackOpen(habit, sourceAnalytics, !didOpenJourney)
  })
  useEffect(() => open(), [])
}
