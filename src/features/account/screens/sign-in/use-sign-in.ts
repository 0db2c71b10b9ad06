/*
 * Offers four ways to sign in, by email, Apple, Facebook and Google, which differ in their event
 * and request but share `enter` as the way into the app. `getAccount` receives the three together,
 * and its `isPending` is passed on for the screen to show.
 */
import { trackEventSignIn } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { selectRemoteCourseParams } from '@/core/remote-config/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { useAuthRequest } from '@/features/account/components/use-auth-request'
import { updateAuthData } from '@/features/account/state/auth-data'
import {
  onAppleButtonPress,
  onEmailSignInPress,
  onFacebookButtonPress,
  onGoogleButtonPress,
} from '@/features/account/state/provider-sign-in'
import type { AuthData } from '@/features/account/state/records'
import { dropGoalOfReturningUser } from '@/features/habits/state/habit-navigation'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { finishOnboardingAction } from '@/features/onboarding/state/navigation'

/** Signs in to an existing account. */
export function useSignIn() {
  const dispatch = useAppDispatch()
  const remoteParams = useAppSelector(selectRemoteCourseParams)
  const { isPending, getAccount } = useAuthRequest(trackEventSignIn)

  // The account is stored first and awaited, so the later steps run with it in place. If storing
  // it fails, the rest is skipped: no success is reported and the person stays on the screen.
  const enter = async (account: AuthData) => {
    await dispatch(updateAuthData(account, true))
    trackEventSignIn(AE.SIGN_IN.process.success)
    firstSessionFlowManager.finishFlow()
    dispatch(dropGoalOfReturningUser())
    // Otherwise the next start would open the onboarding.
    dispatch(finishOnboardingAction())
    navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  }

  return {
    isPending,
    // Wrapped in a function to carry the input and the remote parameters. The provider requests
    // need neither and are passed as they are.
    signInWithEmail: (email: string, password: string) =>
      void getAccount(AE.SIGN_IN.email, () => onEmailSignInPress({ email, password, remoteParams }), enter),
    providers: {
      appleOnPress: () => void getAccount(AE.SIGN_IN.apple, onAppleButtonPress, enter),
      fbOnPress: () => void getAccount(AE.SIGN_IN.fb, onFacebookButtonPress, enter),
      googleOnPress: () => void getAccount(AE.SIGN_IN.google, onGoogleButtonPress, enter),
    },
  }
}
