import type { AppState } from '@/app/store/state'
import { getCountFullCompletions } from './getters'

export const GOAL = 3

export const selectIsGoalCompleted = (state: AppState) => getCountFullCompletions(state) >= GOAL
/** Only for the completion that reached the goal, not for later ones. */
export const selectIsShowGoalModal = (state: AppState) => getCountFullCompletions(state) === GOAL
