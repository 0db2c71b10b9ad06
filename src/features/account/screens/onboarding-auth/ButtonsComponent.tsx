/*
 * Offers the ways to sign up during the onboarding: the providers of this device and e-mail. A
 * provider's button runs its request through `useAuthRequest`, stores the account and then either
 * continues the onboarding or, for an account that has finished it before, goes to the main tabs.
 * E-mail opens a form instead, which receives `onNext` as its callback. The parent shows the
 * loader, and the pending flag disables the buttons.
 */
import { StyleSheet, View } from 'react-native'
import { trackEventSignUp } from '@/core/analytics/area-events'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { IN_ONBOARDING } from '@/features/account/components/AuthForm'
import { useAuthRequest } from '@/features/account/components/use-auth-request'
import { updateAuthData } from '@/features/account/state/auth-data'
import {
  isOffered,
  onAppleButtonPress,
  onFacebookButtonPress,
  onGoogleButtonPress,
} from '@/features/account/state/provider-sign-in'
import { AUTH_SOCIAL, type AuthData } from '@/features/account/state/records'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { IMAGES } from '@/ui/pictures/images'
import { dh } from '@/ui/theme/dimensions'
import { ProviderButton } from './ProviderButton'

type Props = {
  /** Called when the person has an account and the onboarding continues. */
  onNext: () => void
  /**
   * Called with true before a provider's request and with false when it has ended.
   */
  setLoading: (isLoading: boolean) => void
}

/**
 * Pairs each provider with its analytics events and its sign-in function, so that one handler
 * serves them all.
 */
const PROVIDERS = {
  [AUTH_SOCIAL.APPLE]: { events: AE.SIGN_UP.apple, pressButton: onAppleButtonPress },
  [AUTH_SOCIAL.GOOGLE]: { events: AE.SIGN_UP.google, pressButton: onGoogleButtonPress },
  [AUTH_SOCIAL.FB]: { events: AE.SIGN_UP.fb, pressButton: onFacebookButtonPress },
}

const trackSuccess = (type: string) => trackEvent(AC.ONBOARDING, AE.ONBOARDING.auth.success, { type })

export function ButtonsComponent({ onNext, setLoading }: Props) {
  const dispatch = useAppDispatch()
  const { isPending, getAccount } = useAuthRequest(trackEventSignUp)

  // Takes the type first and returns the function that `getAccount` calls with the account. The
  // account is stored before anything navigates, so the next screen finds it in the store.
  const enter = (type: string) => async (account: AuthData) => {
    await dispatch(updateAuthData(account, true))
    trackSuccess(type)
    trackEventSignUp(AE.SIGN_UP.process.success)
    if (!account.is_onboarding_finished) return onNext()
    // Reached by people who already had an account with a finished onboarding. The flow is ended
    // before the reset of the navigation, and `onNext` isn't called for them.
    firstSessionFlowManager.finishFlow()
    navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  }

  const signUpWith = (type: keyof typeof PROVIDERS) => async () => {
    const { events, pressButton } = PROVIDERS[type]
    setLoading(true)
    // `getAccount` catches a failed request or a failing `enter` and shows it, so the line below
    // also runs then and the loader doesn't stay.
    await getAccount(events, () => pressButton({ isSignUp: true }), enter(type))
    setLoading(false)
  }

  const openEmailForm = () => {
    trackSuccess(AUTH_SOCIAL.EMAIL)
    navigationService.navigate(ROUTES.SIGN_IN, { ...IN_ONBOARDING, isShowSignUp: true, callback: onNext })
  }

  // Returns false for a provider that isn't offered, and React draws nothing for it.
  const drawButton = (type: keyof typeof PROVIDERS, icon: number, name: string) =>
    isOffered(type) && (
      <ProviderButton
        isDark={type === 'apple'}
        icon={icon}
        title={text(name)}
        onPress={signUpWith(type)}
        disabled={isPending}
      />
    )
  return (
    <View style={styles.list}>
      {drawButton('apple', IMAGES.ICON_APPLE, 'APPLE')}
      {drawButton('google', IMAGES.ICON_GOOGLE, 'GOOGLE')}
      {drawButton('facebook', IMAGES.ICON_FB, 'FB')}
      <ProviderButton icon={IMAGES.ICON_EMAIL} title={text('EMAIL')} onPress={openEmailForm} disabled={isPending} />
    </View>
  )
}

/**
 * Gives a button's title: "EMAIL" reads ONBOARDING.SIGN_UP.SOCIAL.EMAIL.
 */
const text = (name: string) => t(`ONBOARDING.SIGN_UP.SOCIAL.${name}`)

const styles = StyleSheet.create({ list: { gap: dh(12) } })
