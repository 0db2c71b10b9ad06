import type { AppThunk } from '@/app/store/state'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { getAuthPlaceInOnboarding } from '@/core/remote-config/selectors'
import { selectFlow, selectIsAuthBeforeOnboarding } from './flow-selectors'
import { setOnboardingCompletedAC } from './slice'
import { AUTH_PLACE, getNext, type OnboardingStep } from './steps'

/** The step to show after the given one. Without one the onboarding goes on where it was left. */
export const getNextRouteAction =
  (step?: OnboardingStep | null): AppThunk<OnboardingStep | null> =>
  (_, getState) => {
    const { lastStep } = getState().onboarding
    return !step && lastStep ? lastStep : getNext(selectFlow(getState()), step)
  }

/** For people without a session: to the loading screen if it signs them in, else straight to the first questions. */
export const goToOnboardingOrSplashAction = (): AppThunk => (_, getState) =>
  selectIsAuthBeforeOnboarding(getState()) ? navigationService.goToSplash() : navigationService.goToOnboarding()

export const finishOnboardingAction = () => setOnboardingCompletedAC(true)

export const navigateAfterFinishOnboardingAction = (): AppThunk => (dispatch, getState) => {
  dispatch(finishOnboardingAction())
  const isAuthNext = getAuthPlaceInOnboarding(getState()) === AUTH_PLACE.AFTER
  navigationService.resetAndNavigateToRoute(isAuthNext ? ROUTES.ONBOARDING_AUTH : ROUTES.BOTTOM_TAB_NAVIGATOR)
}
