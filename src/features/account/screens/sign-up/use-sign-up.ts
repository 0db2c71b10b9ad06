import { useState } from 'react'
import { trackEventSignUp } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { showFailure } from '@/core/backend/show-failure'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { updateAuthData } from '@/features/account/state/auth-data'
import {
  onAppleButtonPress,
  onEmailSignUpPress,
  onFacebookButtonPress,
  onGoogleButtonPress,
} from '@/features/account/state/provider-sign-in'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { finishOnboardingAction } from '@/features/onboarding/state/navigation'
import { hideNotificationError } from '@/ui/dialogs/banner'

/** Turns the guest account into a registered one. */
export function useSignUp(continueOnboarding?: () => void) {
  const dispatch = useAppDispatch()
  const accessToken = useAppSelector(state => state.user.accessToken)
  /** Only one request at a time: a second one would create another, empty account. */
  const [isPending, setIsPending] = useState(false)

  const goToTabs = () => {
    dispatch(finishOnboardingAction())
    navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  }

  const signUpWithEmail = async (email: string, password: string) => {
    hideNotificationError()
    setIsPending(true)
    trackEventSignUp(AE.SIGN_UP.email.start)
    try {
      const account = await onEmailSignUpPress({ email, password, socialToken: accessToken ?? '' })
      trackEventSignUp(AE.SIGN_UP.email.success)
      // The account stays the same, so the screens needn't wait for its data.
      dispatch(updateAuthData(account, true)).catch(() => undefined)
      trackEventSignUp(AE.SIGN_UP.process.success)
      if (account.is_onboarding_finished) firstSessionFlowManager.finishFlow()
      if (!account.is_onboarding_finished && continueOnboarding) continueOnboarding()
      else goToTabs()
    } catch (error) {
      showFailure(error)
      setIsPending(false)
    }
  }

  const signUpWith =
    (events: { start: string; success: string }, pressButton: typeof onAppleButtonPress) => async () => {
      hideNotificationError()
      setIsPending(true)
      trackEventSignUp(events.start)
      try {
        const account = await pressButton({ isSignUp: true })
        trackEventSignUp(events.success)
        await dispatch(updateAuthData(account, true))
        trackEventSignUp(AE.SIGN_UP.process.success)
        goToTabs()
      } catch (error) {
        showFailure(error)
        setIsPending(false)
      }
    }

  return {
    isPending,
    signUpWithEmail,
    signUpWithApple: signUpWith(AE.SIGN_UP.apple, onAppleButtonPress),
    signUpWithFacebook: signUpWith(AE.SIGN_UP.fb, onFacebookButtonPress),
    signUpWithGoogle: signUpWith(AE.SIGN_UP.google, onGoogleButtonPress),
  }
}
