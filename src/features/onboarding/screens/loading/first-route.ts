import type { AppState } from '@/app/store/state'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { today } from '@/core/dates/date'
import { ROUTES } from '@/core/navigation/routes'
import { selectAreLogsShown } from '@/core/remote-config/selectors'
import { getDay } from '@/features/courses/state/slice'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { selectIsAuthBeforeOnboarding } from '@/features/onboarding/state/flow-selectors'
import { getOnboardingIsCompleted } from '@/features/onboarding/state/slice'

const selectIsAuthNext = (state: AppState) => selectIsAuthBeforeOnboarding(state) && !getOnboardingIsCompleted(state)

/** Signing up needs the device's guest account, which it turns into a full one. */
export const selectLacksAccount = (state: AppState) => selectIsAuthNext(state) && !state.user.accessToken

/** The first route after the start. */
export function selectFirstRoute(state: AppState) {
  if (getOnboardingIsCompleted(state)) return ROUTES.BOTTOM_TAB_NAVIGATOR
  return selectIsAuthNext(state) && state.user.is_guest_user ? ROUTES.ONBOARDING_AUTH : ROUTES.ONBOARDING
}

/**
 * Today can open before everything is loaded, if the account and today's habits are stored. Developers who have the
 * request log on wait for all requests.
 */
export const selectIsLoadedEnough = (state: AppState) =>
  getLoadingCompleted(state) ||
  (!selectAreLogsShown(state) &&
    state.user.accessToken !== null &&
    !state.app.isFirstLoad &&
    getOnboardingIsCompleted(state) &&
    getIsFinishedFirstSession(state) &&
    getDay(state, today()) !== undefined)
