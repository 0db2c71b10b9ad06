import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { getAuthPlaceInOnboarding, getOnbHiddenScreens, getPersonalInfoPlace } from '@/core/remote-config/selectors'
import { IS_IOS } from '@/platform/device/os'
import { AUTH_PLACE, FLOW_A, FLOW_B, ONBOARDING_STEPS, PERSONAL_INFO_PLACE } from './steps'

/** The steps of the onboarding, in order. */
export const selectFlow = createSelector([getOnbHiddenScreens, getPersonalInfoPlace], (hidden, personalInfoPlace) => {
  const flow = personalInfoPlace === PERSONAL_INFO_PLACE.BEGINNING ? FLOW_A : FLOW_B
  // Only iOS asks for the permission here; elsewhere the first reminder does.
  return flow.filter(step => !hidden.includes(step) && (IS_IOS || step !== ONBOARDING_STEPS.NOTIFICATION))
})

/** The step on the screen. */
export const selectCurrentStep = (state: AppState) =>
  FLOW_A.find(step => step === state.onboarding.lastStep) ?? selectFlow(state).at(0) ?? ONBOARDING_STEPS.WELCOME

export const selectIsAuthBeforeOnboarding = (state: AppState) => getAuthPlaceInOnboarding(state) === AUTH_PLACE.BEFORE
export const selectIsShowSignInPhrase = (state: AppState) => !selectIsAuthBeforeOnboarding(state)
