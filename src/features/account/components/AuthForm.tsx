/*
 * Lays out an account form: a header with the way back and an optional link to the other form,
 * then a scrolling body with the title, the fields passed as children and the legal texts. While a
 * request is pending, the same flag disables the back button, the link and going back, so the
 * three stay in step. The presets for the onboarding are kept here too, for the screens that open
 * a form from there.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AP } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { BackButton } from '@/ui/buttons/BackButton'
import { KeyboardAvoider, useIsKeyboardShown } from '@/ui/inputs/keyboard'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { AccountScreen } from './AccountScreen'
import { PrivacyPolicy } from './PrivacyPolicy'

/** How the forms are opened during the onboarding. */
export const IN_ONBOARDING = {
  screenFrom: AP.SIGN_IN_UP.screen.screenFrom.onboarding,
  isUseBackground: false,
  buttonColor: COLORS.FADED_ORANGE,
  buttonDisabledColor: COLORS.WHITE,
}

type Props = {
  title: string
  /**
   * Passed on to AccountScreen as `hasPicture`; without it the plain background colour remains.
   */
  hasBackground: boolean
  /** The account that comes replaces the present one, so nobody leaves the form before. */
  isPending: boolean
  /** Leads from signing in to signing up, or back. */
  link?: { text: string; onPress: () => void }
  children: ReactNode
}

/** The layout that the sign-in and sign-up forms share. */
export function AuthForm({ title, hasBackground, isPending, link, children }: Props) {
  // The legal texts are left out while the keyboard is shown, which leaves its space to the
  // fields.
  const isKeyboardShown = useIsKeyboardShown()
  // The header's button is disabled separately below, because this hook knows nothing of it.
  useNoWayBack(isPending)
  // With `keyboardShouldPersistTaps` set to "handled", a tap on a button in the form works at
  // once; by default the first tap would just close the keyboard.
  return (
    <AccountScreen hasPicture={hasBackground}>
      <KeyboardAvoider style={styles.container}>
        <View style={styles.header}>
          <BackButton onPress={navigationService.goBack} disabled={isPending} style={styles.back} />
          {link && (
            <TouchableTextComponent
              text={link.text}
              textStyle={styles.link}
              onPress={link.onPress}
              disabled={isPending}
              hitSlop={HIT_SLOP_10}
            />
          )}
        </View>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <TextComponent role="heading" style={styles.title}>
            {title}
          </TextComponent>
          {children}
          {!isKeyboardShown && <PrivacyPolicy style={styles.terms} />}
        </ScrollView>
      </KeyboardAvoider>
    </AccountScreen>
  )
}

/**
 * `flexGrow: 1` on the content makes it at least as high as the scroll view. The automatic top
 * margin of `terms` needs that spare height to push the texts down.
 */
const styles = StyleSheet.create({
  container: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEADER_HEIGHT,
    marginTop: HEADER_OFFSET,
    marginHorizontal: dw(15),
  },
  back: { alignSelf: 'center', marginLeft: 0 },
  link: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.SPRUCE, fontSize: dw(18), letterSpacing: dw(-0.46) },
  content: { flexGrow: 1, paddingHorizontal: dw(25), paddingBottom: dh(30) },
  // At the foot of the screen, or below a form that is longer.
  terms: { alignItems: 'center', marginTop: 'auto', paddingTop: dh(15) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginTop: dh(20),
    marginBottom: dh(30),
    fontSize: dw(28),
    letterSpacing: dw(-0.72),
    textAlign: 'center',
  },
})
