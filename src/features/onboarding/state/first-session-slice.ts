import type { AppAction, AppState } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'

/** What the steps of the guided first session switch on in the screens that they lead through. */
export type FirstSessionState = {
  isStartStep: boolean
  isMilestonesStep: boolean
  isFirstCoachStep: boolean
  isSecondCoachStep: boolean
  isThirdCoachStep: boolean
  isShowGoalModal: boolean
  /** The second coach step is left out for some: the third one then counts as the second of two. */
  hasSecondStep: boolean
  hasGoalStep: boolean
}

export const initialFirstSessionState: FirstSessionState = {
  isStartStep: false,
  isMilestonesStep: false,
  isFirstCoachStep: false,
  isSecondCoachStep: false,
  isThirdCoachStep: false,
  isShowGoalModal: false,
  hasSecondStep: false,
  hasGoalStep: false,
}

/** By action type, the field that its payload goes into. */
const FIELDS: Partial<Record<string, keyof FirstSessionState>> = {}

function createSetter(name: string, field: keyof FirstSessionState) {
  const type = `firstSession/${name}`
  FIELDS[type] = field
  return (payload: boolean) => ({ type, payload })
}

export const setIsFirstSessionStartAC = createSetter('setIsFirstSessionStartAC', 'isStartStep')
export const setIsFirstSessionMilestonesAC = createSetter('setIsFirstSessionMilestonesAC', 'isMilestonesStep')
export const setIsFirstSessionFirstCoachStepAC = createSetter('setIsFirstSessionFirstCoachStepAC', 'isFirstCoachStep')
export const setIsFirstSessionSecondCoachStepAC = createSetter(
  'setIsFirstSessionSecondCoachStepAC',
  'isSecondCoachStep',
)
export const setIsFirstSessionThirdCoachStepAC = createSetter('setIsFirstSessionThirdCoachStepAC', 'isThirdCoachStep')
export const setIsShowGoalModalAC = createSetter('setIsShowGoalModalAC', 'isShowGoalModal')
export const setHasSecondStepAC = createSetter('setHasSecondStepAC', 'hasSecondStep')
export const setHasGoalStepAC = createSetter('setHasGoalStepAC', 'hasGoalStep')

export const firstSessionReducer = prepareReducer((state = initialFirstSessionState, { type, payload }: AppAction) => {
  const field = FIELDS[type]
  return field ? { ...state, [field]: payload as boolean } : state
})

export const getIsFirstSessionStart = (state: AppState) => state.firstSession.isStartStep
export const getIsFirstSessionMilestones = (state: AppState) => state.firstSession.isMilestonesStep
export const getIsShowGoalModal = (state: AppState) => state.firstSession.isShowGoalModal
export const getIsFirstSessionFirstCoach = (state: AppState) => state.firstSession.isFirstCoachStep
export const getIsFirstSessionSecondCoach = (state: AppState) => state.firstSession.isSecondCoachStep
export const getIsFirstSessionThirdCoach = (state: AppState) => state.firstSession.isThirdCoachStep
export const getHasSecondStep = (state: AppState) => state.firstSession.hasSecondStep
export const getHasGoalStep = (state: AppState) => state.firstSession.hasGoalStep
