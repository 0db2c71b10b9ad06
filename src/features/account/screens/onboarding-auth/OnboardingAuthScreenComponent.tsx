/*
 * Shows the sign-up step with its picture, title, provider buttons and legal texts, and decides
 * how the onboarding goes on afterwards. The buttons report back in two ways: they switch the
 * loader that this screen owns, and they call `continueOnboarding` once there is an account. That
 * function changes the navigation stack first and then calls the callback from the route, if there
 * is one.
 */
import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { PrivacyPolicy } from '@/features/account/components/PrivacyPolicy'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { FullScreenLoaderComponent } from '@/ui/animations/FullScreenLoaderComponent'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ButtonsComponent } from './ButtonsComponent'

/**
 * Both the params and the callback in them may be missing; then the step ends with the change of
 * the stack.
 */
type Props = { route: { params?: RouteParams['ONBOARDING_AUTH'] } }

/** The onboarding's sign-up step. It can't be left by going back. */
export function OnboardingAuthScreenComponent({ route }: Props) {
  const [isLoading, setIsLoading] = useState(false)

  // The empty dependency list counts one opening per mount, not one per render or per return from
  // the e-mail form.
  useEffect(() => {
    trackEvent(AC.ONBOARDING, AE.ONBOARDING.auth.open)
  }, [])

  // The e-mail form opens on top of this screen, and there going back must work.
  useNoWayBack()

  const continueOnboarding = () => {
    // The e-mail form's routes are listed too, because `continueOnboarding` also serves as its
    // callback and may run while that form lies on top of this screen.
    const signUpScreens = [ROUTES.ONBOARDING_AUTH, ROUTES.SIGN_IN, ROUTES.SIGN_UP]
    navigationService.modifyStack(signUpScreens, [{ name: ROUTES.ONBOARDING }])
    // Comes after the change of the stack, so that a screen opened by the callback isn't affected
    // by it.
    route.params?.onNextCallback?.()
  }

  return (
    <View style={styles.screen}>
      <Image source={require('./sign-up.webp')} style={styles.picture} />
      <View style={styles.texts}>
        <TextComponent role="heading" style={styles.title}>
          {t('ONBOARDING.SIGN_UP.TITLE')}
        </TextComponent>
        <TextComponent style={styles.subtitle}>{t('ONBOARDING.SIGN_UP.SUB_TITLE')}</TextComponent>
      </View>
      <ButtonsComponent onNext={continueOnboarding} setLoading={setIsLoading} />
      <PrivacyPolicy style={styles.terms} />
      <FullScreenLoaderComponent isLoading={isLoading} customLoader={<DoubleBounceLoader size={dw(20)} />} />
    </View>
  )
}

/**
 * `texts` takes the height that the picture, buttons and legal texts leave, which keeps the
 * buttons near the bottom. Of the picture's dh(224) + HEADER_OFFSET, the lowest dh(16) lie behind
 * it, apart from the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  picture: { width: '100%', height: dh(224) + HEADER_OFFSET, resizeMode: 'cover' },
  // Overlaps the bottom of the picture like a sheet.
  texts: {
    flex: 1,
    justifyContent: 'center',
    width: '100%',
    marginTop: -dh(16),
    paddingHorizontal: dw(25),
    borderTopLeftRadius: dw(25),
    borderTopRightRadius: dw(25),
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
  },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(22), letterSpacing: dw(-0.57), textAlign: 'center' },
  subtitle: { marginTop: dh(8), fontSize: dw(16), letterSpacing: dw(-0.41), textAlign: 'center' },
  terms: { alignItems: 'center', marginTop: dh(12), marginBottom: dw(20) + BOTTOM_OFFSET },
})
