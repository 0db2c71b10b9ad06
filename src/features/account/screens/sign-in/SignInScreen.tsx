import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { trackEventSignIn } from '@/core/analytics/area-events'
import { AE, AP } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { selectRemoteCourseParams } from '@/core/remote-config/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { AuthField } from '@/features/account/components/AuthField'
import { AuthForm } from '@/features/account/components/AuthForm'
import { SocialBlockComp } from '@/features/account/components/SocialBlockComp'
import { SubmitButton } from '@/features/account/components/SubmitButton'
import { updateAuthData } from '@/features/account/state/auth-data'
import { checkEmail, PASSWORD_LENGTH } from '@/features/account/state/input-checks'
import {
  onAppleButtonPress,
  onEmailSignInPress,
  onFacebookButtonPress,
  onGoogleButtonPress,
} from '@/features/account/state/provider-sign-in'
import type { AuthData } from '@/features/account/state/records'
import { dropGoalOfReturningUser } from '@/features/habits/state/habit-navigation'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { hideNotificationError } from '@/ui/dialogs/banner'
import type { TextInputHandle } from '@/ui/inputs/TextInput'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

type Way = { start: string; success: string }

export function SignInScreen({ route: { params = {} } }: { route: { params?: RouteParams['SIGN_IN'] } }) {
  const { screenFrom, isUseBackground = true, isUseSocialBlock = true, isShowSignUp = false } = params
  const { buttonColor, buttonDisabledColor, callback } = params
  const dispatch = useAppDispatch()
  const remoteParams = useAppSelector(selectRemoteCourseParams)
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [isEnabled, setIsEnabled] = useState(true)
  const passwordField = useRef<TextInputHandle>(null)
  const canSubmit = isEnabled && checkEmail(email) && password.length >= PASSWORD_LENGTH

  useEffect(() => {
    trackEventSignIn(AE.SIGN_IN.screen.open, { screenFrom })
    trackEventSignIn(AE.SIGN_IN.process.start)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- tells how the screen was opened
  }, [])

  /** The server's refusal is shown by whoever sends the request; here everything typed stays for another try. */
  const signIn = async (way: Way, getAccount: () => Promise<AuthData>) => {
    hideNotificationError()
    trackEventSignIn(way.start)
    setIsEnabled(false)
    try {
      const account = await getAccount()
      trackEventSignIn(way.success)
      await dispatch(updateAuthData(account, true))
      trackEventSignIn(AE.SIGN_IN.process.success)
      firstSessionFlowManager.finishFlow()
      dispatch(dropGoalOfReturningUser())
      navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
    } catch {
      setIsEnabled(true)
    }
  }
  const signInWithEmail = () => signIn(AE.SIGN_IN.email, () => onEmailSignInPress({ email, password, remoteParams }))

  const openSignUp = () =>
    navigationService.navigate(ROUTES.SIGN_UP, {
      screenFrom: AP.SIGN_IN_UP.screen.screenFrom.onboarding,
      isUseBackground: false,
      buttonColor: COLORS.FADED_ORANGE,
      buttonDisabledColor: COLORS.WHITE,
      callback,
      isShowLogIn: false,
      isShowSocialBlock: false,
    })

  return (
    <AuthForm
      title={t('AUTH.TITLES.SIGN_IN')}
      hasBackground={isUseBackground}
      link={isShowSignUp ? { text: t('AUTH.HEADER.SIGN_UP'), onPress: openSignUp } : undefined}
    >
      <AuthField
        value={email}
        onChangeText={text => setEmail(text.trim())}
        placeholder={t('AUTH.PLACEHOLDERS.EMAIL')}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <AuthField
        ref={passwordField}
        value={password}
        onChangeText={setPassword}
        placeholder={t('AUTH.PLACEHOLDERS.PASSWORD')}
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={() => canSubmit && void signInWithEmail()}
      />
      <TouchableTextComponent
        text={t('AUTH.BUTTONS.FORGOT_PASSWORD')}
        textStyle={styles.forgotText}
        onPress={() => navigationService.navigate(ROUTES.RESET_PASSWORD)}
        hitSlop={HIT_SLOP_10}
        style={styles.forgot}
      />
      <SubmitButton
        title={t('AUTH.BUTTONS.SIGN_IN')}
        onPress={() => void signInWithEmail()}
        disabled={!canSubmit}
        isLoading={!isEnabled}
        color={buttonColor}
        disabledColor={buttonDisabledColor}
      />
      {isUseSocialBlock && (
        <SocialBlockComp
          appleOnPress={() => void signIn(AE.SIGN_IN.apple, onAppleButtonPress)}
          fbOnPress={() => void signIn(AE.SIGN_IN.fb, onFacebookButtonPress)}
          googleOnPress={() => void signIn(AE.SIGN_IN.google, onGoogleButtonPress)}
          disabled={!isEnabled}
        />
      )}
    </AuthForm>
  )
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'center', marginTop: dh(8), marginBottom: dh(14) },
  forgotText: { color: COLORS.DARK_TAUPE, fontSize: dw(16), textDecorationLine: 'underline' },
})
