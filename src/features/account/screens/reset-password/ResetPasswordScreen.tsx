/*
 * Draws the three steps of a password reset as one screen whose title, field and button change
 * with `stepIndex`. The values and requests live in `usePasswordReset`; this component checks
 * whether the current step is filled in and passes edits and presses on. A submit goes to
 * `handleNextStep`, and once the server has accepted it the hook changes the index, which brings
 * up the next field. After the last step the hook leaves the screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { t } from '@/core/texts'
import { AccountScreen } from '@/features/account/components/AccountScreen'
import { AuthField } from '@/features/account/components/AuthField'
import { SubmitButton } from '@/features/account/components/SubmitButton'
import { checkEmail, PASSWORD_LENGTH } from '@/features/account/state/input-checks'
import { ControlHeaderIconComponent } from '@/ui/headers/ControlHeaderIconComponent'
import { Progress } from '@/ui/headers/Progress'
import { KeyboardAvoider } from '@/ui/inputs/keyboard'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { CODE_LENGTH, CodeField } from './CodeField'
import { ResendLine } from './ResendLine'
import { usePasswordReset } from './use-password-reset'

/**
 * Indexed by `stepIndex`, so the order must match the checks and fields below and the requests in
 * `usePasswordReset`. A step without a subtitle gets `undefined` there, and the line is left out.
 */
const STEPS = [
  {
    title: 'AUTH.TITLES.RESET_PASSWORD',
    subtitle: 'AUTH.SUB_TITLES.RESET_PASSWORD',
    button: 'AUTH.BUTTONS.REQUEST_CODE',
  },
  { title: 'AUTH.TITLES.VERIFY_CODE', button: 'AUTH.BUTTONS.CONFIRM' },
  { title: 'AUTH.TITLES.NEW_PASSWORD', button: 'AUTH.BUTTONS.SAVE' },
]

export function ResetPasswordScreen() {
  // The fields are mounted for their own step only. What was typed survives a change of step
  // because the hook holds it.
  const reset = usePasswordReset()
  const { stepIndex, email, code, newPassword } = reset
  const { title, subtitle, button } = STEPS[stepIndex]
  // The three checks run on each render and the index picks the one that counts. At step 1 the
  // pattern becomes `^\d{6}$`: "123456" passes, "12345" and "12345x" do not.
  const isFilledIn = [
    checkEmail(email),
    new RegExp(`^\\d{${CODE_LENGTH}}$`).test(code),
    newPassword.length >= PASSWORD_LENGTH,
  ][stepIndex]
  // The keyboard's submit key calls this too and is not stopped by the disabled button, so the
  // check is repeated here.
  const submit = () => {
    if (isFilledIn) void reset.handleNextStep()
  }

  // Back is offered at the code step only: the first step has nothing before it, and at the last
  // one the code has already been accepted. Closing unmounts the hook, which then ignores a
  // pending response. `keyboardShouldPersistTaps` lets a tap reach the resend link while the
  // keyboard is open, instead of just closing it. The address is trimmed on each edit, so a space
  // added by autofill does not fail the check, whereas the password is kept exactly as typed.
  return (
    <AccountScreen>
      <View style={styles.progress}>
        <Progress count={3} current={stepIndex} activeBarColor={COLORS.MUSHROOM} inactiveBarColor={COLORS.WHITE} />
      </View>
      <ControlHeaderIconComponent
        isShowBack={stepIndex === 1}
        onPressBack={reset.toPreviousStep}
        onPressClose={navigationService.goBack}
      />
      <KeyboardAvoider style={styles.container}>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <TextComponent role="heading" style={styles.title}>
            {t(title)}
          </TextComponent>
          {subtitle && <TextComponent style={styles.subtitle}>{t(subtitle)}</TextComponent>}
          <View style={styles.input}>
            {stepIndex === 0 && (
              <AuthField
                value={email}
                onChangeText={text => reset.setEmail(text.trim())}
                onSubmitEditing={submit}
                placeholder={t('AUTH.PLACEHOLDERS.WHATS_MAIL')}
                keyboardType="email-address"
                autoComplete="email"
                style={styles.line}
              />
            )}
            {stepIndex === 1 && (
              <>
                <CodeField value={code} onChangeText={reset.setCode} onSubmit={submit} />
                <View style={styles.resend}>
                  <ResendLine
                    isAvailable={reset.availableSendAgain}
                    onAvailable={reset.allowSendAgain}
                    onResend={reset.sendAgain}
                  />
                </View>
              </>
            )}
            {stepIndex === 2 && (
              <AuthField
                value={newPassword}
                onChangeText={reset.setNewPassword}
                onSubmitEditing={submit}
                placeholder={t('AUTH.PLACEHOLDERS.ADD_PASSWORD')}
                autoComplete="new-password"
                secureTextEntry
                style={styles.line}
              />
            )}
          </View>
        </ScrollView>
        <View style={styles.button}>
          <SubmitButton title={t(button)} onPress={submit} disabled={!isFilledIn} isLoading={reset.isRunning} />
        </View>
      </KeyboardAvoider>
    </AccountScreen>
  )
}

const styles = StyleSheet.create({
  progress: { marginTop: HEADER_OFFSET + dh(10) },
  container: { flex: 1 },
  // Leaves room for a message above the title.
  content: { paddingHorizontal: dw(25), paddingTop: dh(66) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(28), letterSpacing: dw(-0.72), textAlign: 'center' },
  subtitle: {
    marginTop: dh(12),
    marginHorizontal: dw(15),
    fontSize: dw(16),
    lineHeight: dw(24),
    letterSpacing: dw(-0.41),
    textAlign: 'center',
  },
  input: { marginTop: dh(25) },
  line: {
    paddingBottom: dh(8),
    borderBottomWidth: 1,
    borderColor: COLORS.MUSHROOM,
    fontSize: dw(20),
    letterSpacing: dw(-0.5),
  },
  resend: { alignItems: 'center', marginTop: dh(30) },
  button: { marginBottom: dh(30) },
})
