import type { AppState } from '@/app/store/state'
import { selectIsGoalCompleted } from '@/features/habits/state/goal-selectors'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import type { SuperstoryBanner } from './records'
import { DEFAULT_SUPERSTORY_BANNER } from './slice'

export const getVisibleSmallMessages = (state: AppState) => state.coach.visibleSmallMessages
export const getFinishCheckProgress = (state: AppState) => state.coach.finishCheckProgress
export const getFinishSwitchMode = (state: AppState) => state.coach.finishSwitchMode
export const getVisibleTrackHabitTutorial = (state: AppState) => state.coach.visibleTrackHabitTutorial

export const getCanShowCheckProgress = (state: AppState) =>
  !getFinishCheckProgress(state) && selectIsGoalCompleted(state) && getIsFinishedFirstSession(state)

type OfBanner = { superstoryId: number; userHabitId: number }

function getParamFromSuperstoryBanner<Field extends keyof SuperstoryBanner>(
  { coach: { superstoryBanner } }: AppState,
  { superstoryId, userHabitId }: OfBanner,
  field: Field,
): SuperstoryBanner[Field] {
  const isSame = superstoryBanner.superstoryId === superstoryId && superstoryBanner.userHabitId === userHabitId
  return (isSame ? superstoryBanner : DEFAULT_SUPERSTORY_BANNER)[field]
}

export const getVisibleLargeMessageWithBanner = (state: AppState, of: OfBanner) =>
  getParamFromSuperstoryBanner(state, of, 'visibleLargeBubble')
const getUserHiddenSuperstoryBanner = (state: AppState, of: OfBanner) =>
  getParamFromSuperstoryBanner(state, of, 'hidden')
export const getAutoHiddenSuperstoryBanner = (state: AppState, of: OfBanner) =>
  getParamFromSuperstoryBanner(state, of, 'autoHidden')
export const getHiddenSuperstoryBanner = (state: AppState, of: OfBanner) =>
  getUserHiddenSuperstoryBanner(state, of) || getAutoHiddenSuperstoryBanner(state, of)
