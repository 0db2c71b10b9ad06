import { useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getVisibleTrackHabitTutorial } from '@/features/coach/state/selectors'

const BEGINNING = { isTutorialRow: true, isNeeded: true, isClosed: false, isRewardShown: false }

/** The part of the guided first session in which a new person checks off for the first time and is praised. */
export function useCompleteHabitTutorial(showTutorial: boolean) {
  const isWanted = useAppSelector(getVisibleTrackHabitTutorial)
  const isTutorialRow = showTutorial && isWanted
  const [state, setState] = useState({ isTutorialRow, isNeeded: isTutorialRow, isClosed: false, isRewardShown: false })
  if (state.isTutorialRow !== isTutorialRow) {
    setState(isTutorialRow ? BEGINNING : { ...state, isTutorialRow })
  }
  return {
    /** False for all rows that never had to do with it. */
    isNeeded: state.isNeeded,
    isVisible: !state.isClosed && (isTutorialRow || state.isRewardShown),
    /** The box waits for its first tick, whatever is stored. */
    isWaiting: isTutorialRow && !state.isRewardShown,
    isRewardShown: state.isRewardShown,
    showReward: () => setState(before => ({ ...before, isRewardShown: true })),
    close: () => setState(before => ({ ...before, isClosed: true })),
  }
}
