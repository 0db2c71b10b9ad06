import { useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getVisibleTrackHabitTutorial } from '@/features/coach/state/selectors'

const INITIAL_STATE = { isTutorialRow: true, isNeeded: true, isClosed: false, isRewardShown: false }

/** The step of the guided first session in which a person checks off for the first time and is praised. */
export function useCompleteHabitTutorial(showTutorial: boolean) {
  const isWanted = useAppSelector(getVisibleTrackHabitTutorial)
  const isTutorialRow = showTutorial && isWanted
  const [state, setState] = useState({ isTutorialRow, isNeeded: isTutorialRow, isClosed: false, isRewardShown: false })
  if (state.isTutorialRow !== isTutorialRow) {
    setState(isTutorialRow ? INITIAL_STATE : { ...state, isTutorialRow })
  }
  return {
    /** False for rows that were never part of the tutorial. */
    isNeeded: state.isNeeded,
    isVisible: !state.isClosed && (isTutorialRow || state.isRewardShown),
    /** The box is shown unchecked until the tutorial's tap, whatever is stored. */
    isWaiting: isTutorialRow && !state.isRewardShown,
    isRewardShown: state.isRewardShown,
    showReward: () => setState(before => ({ ...before, isRewardShown: true })),
    close: () => setState(before => ({ ...before, isClosed: true })),
  }
}
