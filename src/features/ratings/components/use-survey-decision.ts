import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { appTasks } from '@/core/store/app-tasks'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { selectHasFirstHabit } from '@/features/habits/state/selectors'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { decideOnSurvey } from '../state/survey'

/** Decides once in a run of the app, as soon as somebody with a habit is past the loading screen and the first session. */
export function useSurveyDecision(onWanted: () => void) {
  const dispatch = useAppDispatch()
  const [isReady, setIsReady] = useState(false)
  const isDecided = useRef(false)
  const isLoaded = useAppSelector(getLoadingCompleted)
  const isFirstSessionOver = useAppSelector(getIsFinishedFirstSession)
  // True as long as the first habit is still to come.
  const hasNoHabit = useAppSelector(selectHasFirstHabit)
  const canDecide = isReady && isLoaded && isFirstSessionOver && !hasNoHabit
  const tell = useEffectEvent(onWanted)

  useEffect(() => {
    void appTasks()
      .isReadyApplication()
      .then(() => setIsReady(true))
  }, [])
  useEffect(() => {
    if (!canDecide || isDecided.current) return
    isDecided.current = true
    void dispatch(decideOnSurvey()).then(isWanted => isWanted && tell())
  }, [canDecide, dispatch])
}
