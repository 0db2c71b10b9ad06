import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { isReadyApplication } from '@/core/app-status/readiness'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { selectHasNeverHadHabit } from '@/features/habits/state/selectors'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { decideOnSurvey, type SurveyReason } from '../state/survey'

/**
 * Decides once per app start whether to show the survey, after loading and the first session, for people with a habit.
 */
export function useSurveyDecision(onWanted: (reason: SurveyReason) => void) {
  const dispatch = useAppDispatch()
  const [isReady, setIsReady] = useState(false)
  const isDecided = useRef(false)
  const isLoaded = useAppSelector(getLoadingCompleted)
  const isFirstSessionOver = useAppSelector(getIsFinishedFirstSession)
  // Despite its name, the selector is true until the person has a habit.
  const hasNoHabit = useAppSelector(selectHasNeverHadHabit)
  const canDecide = isReady && isLoaded && isFirstSessionOver && !hasNoHabit
  const tell = useEffectEvent(onWanted)

  useEffect(() => {
    void isReadyApplication().then(() => setIsReady(true))
  }, [])
  useEffect(() => {
    if (!canDecide || isDecided.current) return
    isDecided.current = true
    void dispatch(decideOnSurvey()).then(reason => reason && tell(reason))
  }, [canDecide, dispatch])
}
