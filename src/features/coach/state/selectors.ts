/*
 * Reads the coach's slice for the flags that decide which tips and banners appear, joining them
 * with goal and first session state where needed.
 */
import type { AppState } from '@/app/store/state'
import { selectIsGoalCompleted } from '@/features/habits/state/goal-selectors'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'

export const getVisibleSmallMessages = (state: AppState) => state.coach.visibleSmallMessages
export const getFinishCheckProgress = (state: AppState) => state.coach.finishCheckProgress
export const getFinishSwitchMode = (state: AppState) => state.coach.finishSwitchMode
export const getVisibleTrackHabitTutorial = (state: AppState) => state.coach.visibleTrackHabitTutorial

/**
 * The stored flag is checked first, so once it is set the other two selectors don't run. All three
 * conditions must hold.
 */
export const getCanShowCheckProgress = (state: AppState) =>
  !getFinishCheckProgress(state) && selectIsGoalCompleted(state) && getIsFinishedFirstSession(state)

/** Whether the person has closed the banner, or had finished its story when the app started. */
export const getHiddenSuperstoryBanner = (
  { coach: { superstoryBanner: banner } }: AppState,
  { superstoryId, userHabitId }: { superstoryId: number; userHabitId: number },
) => banner.superstoryId === superstoryId && banner.userHabitId === userHabitId && (banner.hidden || banner.autoHidden)
