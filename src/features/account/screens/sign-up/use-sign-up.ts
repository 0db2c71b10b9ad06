import { trackEventSignUp } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { useAuthRequest } from '@/features/account/components/use-auth-request'
import { updateAuthData } from '@/features/account/state/auth-data'
import {
  onAppleButtonPress,
  onEmailSignUpPress,
  onFacebookButtonPress,
  onGoogleButtonPress,
} from '@/features/account/state/provider-sign-in'
import type { AuthData } from '@/features/account/state/records'
import { finishOnboardingAction } from '@/features/onboarding/state/navigation'

/** Turns the guest account into a registered one. */
export function useSignUp(continueOnboarding?: () => void) {
  const dispatch = useAppDispatch()
  const accessToken = useAppSelector(state => state.user.accessToken)
  /** Only one request at a time: a second one would create another, empty account. */
  const { isPending, getAccount } = useAuthRequest(trackEventSignUp)

  const goToTabs = () => {
    dispatch(finishOnboardingAction())
    navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  }

  const enterWithEmail = (account: AuthData) => {
    // The account stays the same, so the screens needn't wait for its data.
    dispatch(updateAuthData(account, true)).catch(() => undefined)
    trackEventSignUp(AE.SIGN_UP.process.success)
    if (!account.is_onboarding_finished && continueOnboarding) continueOnboarding()
    else goToTabs()
  }

  const enterWithProvider = async (account: AuthData) => {
    await dispatch(updateAuthData(account, true))
    trackEventSignUp(AE.SIGN_UP.process.success)
    goToTabs()
  }

  const signUpWith = (events: { start: string; success: string }, pressButton: typeof onAppleButtonPress) => () =>
    void getAccount(events, () => pressButton({ isSignUp: true }), enterWithProvider)

  return {
    isPending,
    signUpWithEmail: (email: string, password: string) =>
      void getAccount(
        AE.SIGN_UP.email,
        () => onEmailSignUpPress({ email, password, socialToken: accessToken ?? '' }),
        enterWithEmail,
      ),
    providers: {
      appleOnPress: signUpWith(AE.SIGN_UP.apple, onAppleButtonPress),
      fbOnPress: signUpWith(AE.SIGN_UP.fb, onFacebookButtonPress),
      googleOnPress: signUpWith(AE.SIGN_UP.google, onGoogleButtonPress),
    },
  }
}
