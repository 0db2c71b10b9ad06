import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { getIsInUse } from '@/core/app-status/selectors'
import type { HabitStatisticsParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { setFinishOpenJourneyTutorial } from '@/features/coach/state/slice'
import { getJourneyForHabit } from '@/features/courses/state/loading'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { afterTransitions } from '@/platform/app-life/transitions'
import { useHiddenTabBar } from '@/ui/screens/use-hidden-tab-bar'
import { fetchHabitStats } from '../../state/loading'
import { getStatsForHabit } from '../../state/selectors'
import { incrementCountOfOpeningStatsScreenAction } from '../../state/opening'

export function useFirstOpening({ sourceAnalytics }: HabitStatisticsParams, habit: UserHabitMerged | null) {
  const dispatch = useAppDispatch()
  const open = useEffectEvent(() => {
    dispatch(incrementCountOfOpeningStatsScreenAction())
    trackEvent(AC.STATS, AE.STATS.open, {
      source: sourceAnalytics,
      course_version: habit?.base_course_version,
      habit_id: habit?.habit_id,
      custom: habit?.is_custom,
    })
  })
  useEffect(() => open(), [])
}

/**
 * Reloads the numbers whenever the screen is focused, because other screens or devices may have changed them.
 * `areMissing` is true if they can't be loaded and there are no older ones.
 */
export function useFreshNumbers(userHabitId: number | undefined) {
  const dispatch = useAppDispatch()
  const isInUse = useAppSelector(getIsInUse)
  const hasNumbers = useAppSelector(state => getStatsForHabit(state, { userHabitId: userHabitId ?? -1 }) !== null)
  const [hasFailed, setHasFailed] = useState(false)
  const load = useCallback(async () => {
    setHasFailed((await dispatch(fetchHabitStats(userHabitId, false))) === null)
  }, [dispatch, userHabitId])
  useFocusEffect(
    useCallback(() => {
      if (userHabitId === undefined || !isInUse) return
      // The transition would stutter if the requests and their answers interrupted it.
      return afterTransitions(() => {
        void load()
        // If it fails, the stored map is used.
        dispatch(getJourneyForHabit(userHabitId)).catch(() => undefined)
      })
    }, [dispatch, isInUse, load, userHabitId]),
  )
  return { areMissing: !hasNumbers && (hasFailed || !isInUse), load }
}

/** After the first chapters the coach highlights the map's button, and the map then shows its own tutorial. */
export function useJourneyCoach({ from, showTutorial = false }: HabitStatisticsParams) {
  const dispatch = useAppDispatch()
  const [isReady, setIsReady] = useState(false)
  const canExplainMap = useAppSelector(
    state => from === ROUTES.CHAPTER && showTutorial && !state.coach.finishOpenJourneyTutorial,
  )
  // Once closed, the highlight doesn't return while this screen is open.
  const [isWanted, setIsWanted] = useState(canExplainMap)

  useHiddenTabBar()
  useFocusEffect(
    useCallback(() => {
      const cancel = afterTransitions(() => setIsReady(true))
      return () => {
        cancel()
        setIsReady(false)
        setIsWanted(false)
      }
    }, []),
  )

  return {
    isReady,
    isWanted,
    close() {
      if (isWanted) trackEvent(AC.JOURNEY, AE.JOURNEY.tutorial_0.success)
      setIsWanted(false)
    },
    /** Ends the tip when the map is opened. Returns whether the map should show its tutorial. */
    finish() {
      if (canExplainMap) dispatch(setFinishOpenJourneyTutorial(true))
      return canExplainMap
    },
  }
}
