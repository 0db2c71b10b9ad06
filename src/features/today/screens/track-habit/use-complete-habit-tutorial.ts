import { useEffect, useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getVisibleTrackHabitTutorial } from '@/features/coach/state/selectors'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'

const STEP = FIRST_SESSION_FLOW_STEPS.TRACK_MODAL_AND_REWARD

const INITIAL_STATE = {
  isClosed: false,
  isHidden: false,
  isRewardShown: false,
  answer: 'pending' as 'pending' | 'saved' | 'refused' | 'putAside',
}

/**
 * The step of the guided first session in which a person checks off for the first time and is praised. It ends once the
 * praise is closed and the server has saved the check. If the check is refused, the praise closes and comes back with
 * the next one. People who have not done the habit yet can put the step aside.
 */
export function useCompleteHabitTutorial(showTutorial: boolean) {
  const isWanted = useAppSelector(getVisibleTrackHabitTutorial)
  const isTutorialRow = showTutorial && isWanted
  const [state, setState] = useState({ ...INITIAL_STATE, isTutorialRow, isNeeded: isTutorialRow })
  if (state.isTutorialRow !== isTutorialRow) {
    setState(isTutorialRow ? { ...INITIAL_STATE, isTutorialRow, isNeeded: true } : { ...state, isTutorialRow })
  }
  const change = (part: Partial<typeof state>) => setState(before => ({ ...before, ...part }))

  const outcome = state.isHidden ? state.answer : 'pending'
  useEffect(() => {
    if (outcome === 'saved') firstSessionFlowManager.finishCurrStep(STEP)
    if (outcome === 'putAside') firstSessionFlowManager.skipCurrStep(STEP)
  }, [outcome])

  return {
    /** False for rows that were never part of the tutorial. */
    isNeeded: state.isNeeded,
    isVisible: !state.isClosed && (isTutorialRow || state.isRewardShown),
    /** The box is shown unchecked until the tutorial's tap, whatever is stored. */
    isWaiting: isTutorialRow && !state.isRewardShown,
    isRewardShown: state.isRewardShown,
    isRefused: state.answer === 'refused',
    showReward: () => change({ ...INITIAL_STATE, isRewardShown: true }),
    close: () => change({ isClosed: true }),
    putAside: () => state.isRewardShown || change({ isClosed: true, answer: 'putAside' }),
    /** The tutorial has left the screen. */
    hide: () => change({ isHidden: true }),
    async awaitAnswer(isSaved: boolean | Promise<boolean>) {
      if (!state.isNeeded) return
      change((await isSaved) ? { answer: 'saved' } : { answer: 'refused', isClosed: true })
    },
  }
}
