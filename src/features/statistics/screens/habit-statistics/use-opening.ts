import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { getIsConnected } from '@/core/app-status/selectors'
import type { HabitStatisticsParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { setVisibleTabBar } from '@/core/navigation/slice'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { setFinishOpenJourneyTutorial } from '@/features/coach/state/slice'
import { getJourneyForHabit } from '@/features/courses/state/loading'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { afterTransitions } from '@/platform/app-life/transitions'
import { fetchStatsJourney } from '../../state/loading'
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

/** Whoever comes back may have checked the habit off, written about it or done a chapter. */
export function useFreshNumbers(userHabitId: number | undefined) {
  const dispatch = useAppDispatch()
  const isConnected = useAppSelector(getIsConnected)
  useFocusEffect(
    useCallback(() => {
      if (userHabitId === undefined || !isConnected) return
      void dispatch(fetchStatsJourney(userHabitId, false))
      // The map loaded last goes on serving.
      dispatch(getJourneyForHabit(userHabitId)).catch(() => undefined)
    }, [dispatch, isConnected, userHabitId]),
  )
}

const isCoachWanted =
  ({ from, showTutorial = false }: HabitStatisticsParams): AppThunk<boolean> =>
  (_, getState) =>
    from === ROUTES.CHAPTER && showTutorial && !getState().coach.finishOpenJourneyTutorial

/** After the first chapters the coach points at the map, and the map then explains itself. */
export function useVoyageCoach(params: HabitStatisticsParams) {
  const dispatch = useAppDispatch()
  const [isReady, setIsReady] = useState(false)
  const [isWanted, setIsWanted] = useState(false)
  const canExplainMap = useRef(false)
  const checked = useRef<HabitStatisticsParams>(undefined)

  useFocusEffect(
    useCallback(() => {
      dispatch(setVisibleTabBar(false))
      // A screen that comes back with a result makes them new.
      if (checked.current !== params && dispatch(isCoachWanted(params))) {
        canExplainMap.current = true
        setIsWanted(true)
      }
      checked.current = params
      const cancel = afterTransitions(() => setIsReady(true))
      return () => {
        cancel()
        dispatch(setVisibleTabBar(true))
        setIsReady(false)
        setIsWanted(false)
      }
    }, [dispatch, params]),
  )

  return {
    isReady,
    isWanted,
    close() {
      if (isWanted) trackEvent(AC.JOURNEY, AE.JOURNEY.tutorial_0.success)
      setIsWanted(false)
    },
    /** Whoever opens the map needs the coach no more. Answers whether the map has to explain itself. */
    finish() {
      const canExplain = canExplainMap.current
      if (canExplain) dispatch(setFinishOpenJourneyTutorial(true))
      canExplainMap.current = false
      return canExplain
    },
  }
}
