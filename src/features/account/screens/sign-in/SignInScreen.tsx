/*
 * Signs people in by email and password or through a social provider, with a form that route
 * parameters adapt to where it is opened. `useCredentials` holds and checks the input, `useSignIn`
 * sends the requests, and `useLossQuestion` stands between them. Every sign-in passes through
 * `askFirst`, which starts it at once or keeps it until the person has agreed in the dialog. While
 * a request is pending, the buttons that would start another are disabled.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { trackEventSignIn } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { AnotherAccountModal } from '@/features/account/components/AnotherAccountModal'
import { AuthField } from '@/features/account/components/AuthField'
import { AuthForm, IN_ONBOARDING } from '@/features/account/components/AuthForm'
import { EmailField } from '@/features/account/components/EmailField'
import { SocialBlockComp } from '@/features/account/components/SocialBlockComp'
import { SubmitButton } from '@/features/account/components/SubmitButton'
import { useCredentials } from '@/features/account/components/use-credentials'
import type { TextInputHandle } from '@/ui/inputs/TextInput'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { useLossQuestion } from './use-loss-question'
import { useSignIn } from './use-sign-in'

/**
 * The parameters may be missing altogether. The form then has its background and social buttons
 * but no link to sign-up.
 */
export function SignInScreen({ route: { params = {} } }: { route: { params?: RouteParams['SIGN_IN'] } }) {
  const { screenFrom, isUseBackground = true, isUseSocialBlock = true, isShowSignUp = false } = params
  const { email, setEmail, password, setPassword, areValid } = useCredentials()
  const passwordField = useRef<TextInputHandle>(null)
  const { isPending, signInWithEmail, providers } = useSignIn()
  // Shared by the button and the keyboard's submit key, so that neither can send incomplete input
  // or a second request.
  const canSubmit = areValid && !isPending
  const { askFirst, question } = useLossQuestion()
  // The inner function holds the email and password of the moment it was pressed. If the question
  // comes up, these are the values sent after the dialog has closed.
  const submit = () => askFirst(() => signInWithEmail(email, password))

  useEffect(() => {
    trackEventSignIn(AE.SIGN_IN.screen.open, { screenFrom })
    trackEventSignIn(AE.SIGN_IN.process.start)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- reported once, when the screen opens
  }, [])

  // This screen stays mounted beneath the reset. Without the clearing, the old password would
  // still be in the field when the person returns with a new one.
  const resetPassword = () => {
    setPassword('')
    navigationService.navigate(ROUTES.RESET_PASSWORD)
  }
  // The order matters: the two flags come after the spread, so they win over values of the same
  // name in `IN_ONBOARDING`. The callback is passed on so that it is not lost when the person
  // switches to sign-up.
  const openSignUp = () =>
    navigationService.navigate(ROUTES.SIGN_UP, {
      ...IN_ONBOARDING,
      callback: params.callback,
      isShowLogIn: false,
      isShowSocialBlock: false,
    })

  // The submit key on the email field moves the focus to the password, where it submits. The
  // social buttons are wrapped in `askFirst` one by one, because a sign-in handed over directly
  // would skip the question. The dialog takes its props from `question`, and an accepted sign-in
  // starts from its `onModalHide`, not from the press itself.
  return (
    <AuthForm
      title={t('AUTH.TITLES.SIGN_IN')}
      hasBackground={isUseBackground}
      isPending={isPending}
      link={isShowSignUp ? { text: t('AUTH.HEADER.SIGN_UP'), onPress: openSignUp } : undefined}
    >
      <EmailField value={email} onChangeText={setEmail} onSubmitEditing={() => passwordField.current?.focus()} />
      <AuthField
        ref={passwordField}
        value={password}
        onChangeText={setPassword}
        placeholder={t('AUTH.PLACEHOLDERS.PASSWORD')}
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={() => canSubmit && submit()}
      />
      <TouchableTextComponent
        text={t('AUTH.BUTTONS.FORGOT_PASSWORD')}
        textStyle={styles.forgotText}
        onPress={resetPassword}
        disabled={isPending}
        hitSlop={HIT_SLOP_10}
        style={styles.forgot}
      />
      <SubmitButton
        title={t('AUTH.BUTTONS.SIGN_IN')}
        onPress={submit}
        disabled={!canSubmit}
        isLoading={isPending}
        color={params.buttonColor}
        disabledColor={params.buttonDisabledColor}
      />
      {isUseSocialBlock && (
        <SocialBlockComp
          appleOnPress={() => askFirst(providers.appleOnPress)}
          fbOnPress={() => askFirst(providers.fbOnPress)}
          googleOnPress={() => askFirst(providers.googleOnPress)}
          disabled={isPending}
        />
      )}
      <AnotherAccountModal {...question} />
    </AuthForm>
  )
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'center', marginTop: dh(8), marginBottom: dh(14) },
  forgotText: { color: COLORS.DARK_TAUPE, fontSize: dw(16), textDecorationLine: 'underline' },
})
