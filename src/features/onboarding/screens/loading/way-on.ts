import type { AppState } from '@/app/store/state'
import { ROUTES } from '@/core/navigation/routes'
import { selectIsAuthBeforeOnboarding } from '@/features/onboarding/state/flow-selectors'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'

const selectIsAuthNext = (state: AppState) => selectIsAuthBeforeOnboarding(state) && !getOnboardingIsCompleted(state)

/** Signing up needs the device's guest account, which it turns into a full one. */
export const selectLacksAccount = (state: AppState) => selectIsAuthNext(state) && !state.user.id

/** Where somebody belongs after the start. */
export function selectWayOn(state: AppState) {
  if (getOnboardingIsCompleted(state)) return ROUTES.BOTTOM_TAB_NAVIGATOR
  return selectIsAuthNext(state) && state.user.is_guest_user ? ROUTES.ONBOARDING_AUTH : ROUTES.ONBOARDING
}
