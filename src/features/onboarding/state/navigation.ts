import type { AppThunk } from '@/app/store/state'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { getAuthPlaceInOnboarding, getOnboardingRateUsIOS } from '@/core/remote-config/selectors'
import { IS_IOS } from '@/platform/device/os'
import { askForReview } from '@/platform/review/review'
import { selectFlow, selectIsAuthBeforeOnboarding } from './flow-selectors'
import { setIsShowOnboardingSplashAC, setOnboardingCompletedAC, setOnboardingDataAC } from './slice'
import { AUTH_PLACE, getNext, ONBOARDING_STEPS, type OnboardingStep } from './steps'

/** The step after the given one. Without an argument, the step where the onboarding was left. */
export const getNextRouteAction =
  (step?: OnboardingStep | null): AppThunk<OnboardingStep | null> =>
  (_, getState) => {
    const { lastStep } = getState().onboarding
    return !step && lastStep ? lastStep : getNext(selectFlow(getState()), step)
  }

/** Makes it the current step, also after a restart. */
export const saveStepAction =
  (step: OnboardingStep): AppThunk =>
  (dispatch, getState) => {
    dispatch(setOnboardingDataAC({ lastStep: step }))
    const hasBegun = selectFlow(getState()).indexOf(step) > 0 || step === ONBOARDING_STEPS.WELCOME
    if (hasBegun && getState().onboarding.isShowOnboardingSplash) dispatch(setIsShowOnboardingSplashAC(false))
    dispatch(askForReviewAtStep(step))
  }

/**
 * Opens the sign-up if it is configured before the plan, and returns true. The sign-up then continues with the step.
 */
export const signUpBeforeAction =
  (step: OnboardingStep): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isInside = getAuthPlaceInOnboarding(getState()) === AUTH_PLACE.INSIDE
    // People who have already signed up skip it.
    if (!isInside || step !== ONBOARDING_STEPS.MAGIC || !getState().user.is_guest_user) return false
    const onNextCallback = () => {
      navigationService.navigate(ROUTES.ONBOARDING)
      dispatch(saveStepAction(step))
    }
    navigationService.navigate(ROUTES.ONBOARDING_AUTH, { onNextCallback })
    return true
  }

/** The remote configuration can choose a step at which iOS asks for a review. */
export const askForReviewAtStep =
  (step: OnboardingStep): AppThunk =>
  (_, getState) => {
    if (IS_IOS && getOnboardingRateUsIOS(getState()) === step) void askForReview()
  }

/** For people without a session: opens the loading screen if that will sign them in, otherwise the onboarding. */
export const goToOnboardingOrSplashAction = (): AppThunk => (_, getState) =>
  selectIsAuthBeforeOnboarding(getState()) ? navigationService.goToSplash() : navigationService.goToOnboarding()

export const finishOnboardingAction = () => setOnboardingCompletedAC(true)

export const navigateAfterFinishOnboardingAction = (): AppThunk => (dispatch, getState) => {
  dispatch(finishOnboardingAction())
  const goToTabs = () => navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  if (getAuthPlaceInOnboarding(getState()) !== AUTH_PLACE.AFTER) return goToTabs()
  // Otherwise the sign-up would return to the onboarding, whose last step would open it again.
  const onNextCallback = () => {
    dispatch(finishOnboardingAction())
    goToTabs()
  }
  navigationService.resetAndNavigateToRoute(ROUTES.ONBOARDING_AUTH, { onNextCallback })
}
