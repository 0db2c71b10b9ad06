import { useState } from 'react'
import { trackEventSignIn } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { showFailure } from '@/core/backend/show-failure'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { selectRemoteCourseParams } from '@/core/remote-config/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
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
import { hideNotificationError } from '@/ui/dialogs/banner'

/** Signs in to an existing account. */
export function useSignIn() {
  const dispatch = useAppDispatch()
  const remoteParams = useAppSelector(selectRemoteCourseParams)
  const [isPending, setIsPending] = useState(false)

  const signIn = async (events: { start: string; success: string }, getAccount: () => Promise<AuthData>) => {
    hideNotificationError()
    trackEventSignIn(events.start)
    setIsPending(true)
    try {
      const account = await getAccount()
      trackEventSignIn(events.success)
      await dispatch(updateAuthData(account, true))
      trackEventSignIn(AE.SIGN_IN.process.success)
      firstSessionFlowManager.finishFlow()
      dispatch(dropGoalOfReturningUser())
      // Otherwise the next start would open the onboarding.
      dispatch(finishOnboardingAction())
      navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
    } catch (error) {
      showFailure(error)
      setIsPending(false)
    }
  }

  return {
    isPending,
    signInWithEmail: (email: string, password: string) =>
      void signIn(AE.SIGN_IN.email, () => onEmailSignInPress({ email, password, remoteParams })),
    signInWithApple: () => void signIn(AE.SIGN_IN.apple, onAppleButtonPress),
    signInWithFacebook: () => void signIn(AE.SIGN_IN.fb, onFacebookButtonPress),
    signInWithGoogle: () => void signIn(AE.SIGN_IN.google, onGoogleButtonPress),
  }
}
