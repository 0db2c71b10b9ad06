/*
 * Creates an account from an email and a password typed twice, or through a social provider.
 * `useCredentials` holds and checks the first two fields, the repeated password is kept here, and
 * `useSignUp` sends the request. A submit compares the two passwords before anything is sent; if
 * they differ, the person sees a message and types both again. As in sign-in, route parameters
 * decide on the background, the social buttons and the header link.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { trackEventSignUp } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { AuthField } from '@/features/account/components/AuthField'
import { AuthForm, IN_ONBOARDING } from '@/features/account/components/AuthForm'
import { EmailField } from '@/features/account/components/EmailField'
import { SocialBlockComp } from '@/features/account/components/SocialBlockComp'
import { SubmitButton } from '@/features/account/components/SubmitButton'
import { useCredentials } from '@/features/account/components/use-credentials'
import { PASSWORD_LENGTH } from '@/features/account/state/input-checks'
import { showNotificationError } from '@/ui/dialogs/banner'
import type { TextInputHandle } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { useSignUp } from './use-sign-up'

/**
 * Needs nothing from the component, so it stands outside and is the same function on each render.
 */
const openSignIn = () => navigationService.navigate(ROUTES.SIGN_IN, IN_ONBOARDING)

export function SignUpScreen({ route: { params = {} } }: { route: { params?: RouteParams['SIGN_UP'] } }) {
  const { screenFrom, isUseBackground = true, isShowSocialBlock = true, isShowLogIn = false } = params
  const { email, setEmail, password, setPassword, areValid } = useCredentials()
  const [confirmation, setConfirmation] = useState('')
  const passwordField = useRef<TextInputHandle>(null)
  const confirmationField = useRef<TextInputHandle>(null)
  const { isPending, signUpWithEmail, providers } = useSignUp(params.callback)
  // Asks only that the repeated password is not empty. With "12345678" and "1234567" the button is
  // enabled, and the difference is reported on submit.
  const canSubmit = areValid && confirmation.length > 0 && !isPending

  useEffect(() => {
    trackEventSignUp(AE.SIGN_UP.screen.open, { screenFrom })
    trackEventSignUp(AE.SIGN_UP.process.start)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- reported once, when the screen opens
  }, [])

  // Both passwords are hidden while typed, so nobody can see which one has the mistake, and both
  // are cleared. The email stays. The empty repetition also disables the button until it is filled
  // in again.
  const submit = () => {
    if (password === confirmation) return signUpWithEmail(email, password)
    showNotificationError({ text: t('AUTH.VALIDATION_ERRORS.PASSWORD.NOT_MATCHING') })
    setPassword('')
    setConfirmation('')
  }

  // The submit key leads from email to password to repetition, and there it submits. It does not
  // go through the button, so `canSubmit` is checked again. Both password fields are marked as
  // new, which lets a password manager suggest one instead of filling in an old one. The hint
  // takes its number from `PASSWORD_LENGTH`, the minimum that the password reset uses too. The
  // providers are passed on directly, without the question about lost data that sign-in asks.
  return (
    <AuthForm
      title={t('AUTH.TITLES.SIGN_UP')}
      hasBackground={isUseBackground}
      isPending={isPending}
      link={isShowLogIn ? { text: t('AUTH.HEADER.LOGIN'), onPress: openSignIn } : undefined}
    >
      <EmailField value={email} onChangeText={setEmail} onSubmitEditing={() => passwordField.current?.focus()} />
      <AuthField
        ref={passwordField}
        value={password}
        onChangeText={setPassword}
        placeholder={t('AUTH.PLACEHOLDERS.PASSWORD')}
        secureTextEntry
        autoComplete="new-password"
        returnKeyType="next"
        onSubmitEditing={() => confirmationField.current?.focus()}
      />
      <TextComponent style={styles.hint}>{t('AUTH.HINTS.PASSWORD', { number: PASSWORD_LENGTH })}</TextComponent>
      <AuthField
        ref={confirmationField}
        value={confirmation}
        onChangeText={setConfirmation}
        placeholder={t('AUTH.PLACEHOLDERS.CONFIRM_PASSWORD')}
        secureTextEntry
        autoComplete="new-password"
        returnKeyType="go"
        onSubmitEditing={() => canSubmit && submit()}
      />
      <SubmitButton
        title={t('AUTH.BUTTONS.SIGN_UP')}
        onPress={submit}
        disabled={!canSubmit}
        isLoading={isPending}
        color={params.buttonColor}
        disabledColor={params.buttonDisabledColor}
      />
      {isShowSocialBlock && <SocialBlockComp {...providers} disabled={isPending} />}
    </AuthForm>
  )
}

/**
 * The negative margin pulls the hint up towards the password field it belongs to.
 */
const styles = StyleSheet.create({
  hint: { marginTop: dh(-6), marginBottom: dh(12), marginLeft: dw(25), color: COLORS.COCOA, fontSize: dw(14) },
})
