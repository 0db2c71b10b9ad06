import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { getFirstSessionFlow } from '@/core/remote-config/selectors'
import { getUserHabits } from '@/features/habits/state/getters'
import {
  FIRST_SESSION_STORE_NAME,
  LOCAL_FIRST_SESSION_FLOW,
  LOCAL_TO_FIRST_FLOW_STEPS,
  REMOTE_TO_FIRST_FLOW_STEPS,
} from './first-session-steps'

export const getIsStartedFirstSession = (state: AppState) => state[FIRST_SESSION_STORE_NAME].isStarted

/** Dialogs, tips and reminders' taps wait until the guided first session is over. */
export const getIsFinishedFirstSession = (state: AppState) => {
  const { isStarted, isFinished } = state[FIRST_SESSION_STORE_NAME]
  // PROVISIONAL: nothing starts the guided session yet, so having habits stands for it. Once it exists, this line goes.
  if (!isStarted) return Object.keys(getUserHabits(state)).length > 0
  return isStarted && isFinished
}

/** The steps with which the session starts. Groups that the app does not know add none. */
export const selectFirstSessionFlow = createSelector([getFirstSessionFlow], groups => [
  ...LOCAL_FIRST_SESSION_FLOW.flatMap(group => LOCAL_TO_FIRST_FLOW_STEPS[group]),
  ...groups.flatMap(group =>
    Object.hasOwn(REMOTE_TO_FIRST_FLOW_STEPS, group) ? REMOTE_TO_FIRST_FLOW_STEPS[group] : [],
  ),
])
