import type { AppThunk } from '@/app/store/state'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { getAuthPlaceInOnboarding, getOnboardingRateUsIOS } from '@/core/remote-config/selectors'
import { IS_IOS } from '@/platform/device/os'
import { askForReview } from '@/platform/review/review'
import { selectFlow, selectIsAuthBeforeOnboarding } from './flow-selectors'
import { setIsShowOnboardingSplashAC, setOnboardingCompletedAC, setOnboardingDataAC } from './slice'
import { AUTH_PLACE, getNext, ONBOARDING_STEPS, type OnboardingStep } from './steps'

/** The step to show after the given one. Without one the onboarding goes on where it was left. */
export const getNextRouteAction =
  (step?: OnboardingStep | null): AppThunk<OnboardingStep | null> =>
  (_, getState) => {
    const { lastStep } = getState().onboarding
    return !step && lastStep ? lastStep : getNext(selectFlow(getState()), step)
  }

/** Shows the step, also after a restart. */
export const saveStepAction =
  (step: OnboardingStep): AppThunk =>
  (dispatch, getState) => {
    dispatch(setOnboardingDataAC({ lastStep: step }))
    const hasBegun = selectFlow(getState()).indexOf(step) > 0 || step === ONBOARDING_STEPS.WELCOME
    if (hasBegun && getState().onboarding.isShowOnboardingSplash) dispatch(setIsShowOnboardingSplashAC(false))
    dispatch(askForReviewAtStep(step))
  }

/** Sign-up can stand before the plan. True: its screen is open, and leads to the step in the end. */
export const signUpBeforeAction =
  (step: OnboardingStep): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isInside = getAuthPlaceInOnboarding(getState()) === AUTH_PLACE.INSIDE
    // Whoever was interrupted after signing up need not do it twice.
    if (!isInside || step !== ONBOARDING_STEPS.MAGIC || !getState().user.is_guest_user) return false
    const onNextCallback = () => {
      navigationService.navigate(ROUTES.ONBOARDING)
      dispatch(saveStepAction(step))
    }
    navigationService.navigate(ROUTES.ONBOARDING_AUTH, { onNextCallback })
    return true
  }

/** One step can be chosen at which iOS asks people how they like the app. */
export const askForReviewAtStep =
  (step: OnboardingStep): AppThunk =>
  (_, getState) => {
    if (IS_IOS && getOnboardingRateUsIOS(getState()) === step) void askForReview()
  }

/** For people without a session: to the loading screen if it signs them in, else straight to the first questions. */
export const goToOnboardingOrSplashAction = (): AppThunk => (_, getState) =>
  selectIsAuthBeforeOnboarding(getState()) ? navigationService.goToSplash() : navigationService.goToOnboarding()

export const finishOnboardingAction = () => setOnboardingCompletedAC(true)

export const navigateAfterFinishOnboardingAction = (): AppThunk => (dispatch, getState) => {
  dispatch(finishOnboardingAction())
  const goToTabs = () => navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  if (getAuthPlaceInOnboarding(getState()) !== AUTH_PLACE.AFTER) return goToTabs()
  // Without this the sign-up would lead back into the onboarding, whose last step leads here again.
  const onNextCallback = () => {
    dispatch(finishOnboardingAction())
    goToTabs()
  }
  navigationService.resetAndNavigateToRoute(ROUTES.ONBOARDING_AUTH, { onNextCallback })
}
