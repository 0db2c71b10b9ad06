import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { getFirstSessionFlow } from '@/core/remote-config/selectors'
import { readSteps, STATUS_STEP } from '@/core/store/flow-state'
import {
  FIRST_SESSION_FLOW_STEPS,
  FIRST_SESSION_STORE_NAME,
  type FirstSessionStep,
  LOCAL_FIRST_SESSION_FLOW,
  LOCAL_TO_FIRST_FLOW_STEPS,
  REMOTE_TO_FIRST_FLOW_STEPS,
} from './first-session-steps'

/** Dialogs and tips wait until the guided first session is over. */
export const getIsFinishedFirstSession = (state: AppState) => {
  const { isStarted, isFinished } = state[FIRST_SESSION_STORE_NAME]
  return isStarted && isFinished
}

const isCurrent = (step: FirstSessionStep) => (state: AppState) =>
  readSteps(state[FIRST_SESSION_STORE_NAME]).current === step

export const getIsFirstSessionStart = isCurrent(FIRST_SESSION_FLOW_STEPS.START)
/** The first chapter of the new habit is about to open. */
export const getIsSetupFirstSession = isCurrent(FIRST_SESSION_FLOW_STEPS.SETUP)
/** The coach points at the button-like label of the habit's card. */
export const getVisibleOpenModalTrackHabitTutorial = isCurrent(FIRST_SESSION_FLOW_STEPS.TRACK_LIST)
export const getIsFirstSessionMilestones = isCurrent(FIRST_SESSION_FLOW_STEPS.MILESTONE)
export const getIsFirstSessionFirstCoach = isCurrent(FIRST_SESSION_FLOW_STEPS.COACH_1)
export const getIsFirstSessionSecondCoach = isCurrent(FIRST_SESSION_FLOW_STEPS.COACH_2)
export const getIsFirstSessionThirdCoach = isCurrent(FIRST_SESSION_FLOW_STEPS.COACH_3)

/** False if the second coach step was skipped; then the third one is numbered as the second. */
export const getHasSecondStep = (state: AppState) =>
  state[FIRST_SESSION_STORE_NAME].statuses[FIRST_SESSION_FLOW_STEPS.COACH_2] === STATUS_STEP.FINISH

/** The next step can't start yet, such as checking off a habit that is planned for another day. */
export const getIsWaitingFirstSession = (state: AppState) => {
  const { current, next } = readSteps(state[FIRST_SESSION_STORE_NAME])
  return !current && next !== null
}

/** The steps of the session. Unknown groups are ignored. */
export const selectFirstSessionFlow = createSelector([getFirstSessionFlow], groups => [
  ...LOCAL_FIRST_SESSION_FLOW.flatMap(group => LOCAL_TO_FIRST_FLOW_STEPS[group]),
  ...groups.flatMap(group =>
    Object.hasOwn(REMOTE_TO_FIRST_FLOW_STEPS, group) ? REMOTE_TO_FIRST_FLOW_STEPS[group] : [],
  ),
])
