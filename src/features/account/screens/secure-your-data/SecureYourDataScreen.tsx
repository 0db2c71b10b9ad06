/*
 * Shows a picture, a short text and three ways on: sign up, sign in or close. Mounting it marks
 * the suggestion as shown in the store and reports the opening. Closing leads to the profile in
 * place of this screen, while the two account buttons open their screens on top of it.
 */
import { useEffect } from 'react'
import { Image, ScrollView, StyleSheet } from 'react-native'
import { trackEventProfile } from '@/core/analytics/area-events'
import { AE, AP } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { secureYourDataShown } from '@/features/account/state/auth-slice'
import { Button } from '@/ui/buttons/Button'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

/**
 * Both account screens send `screenFrom` along with their own opening event. No other parameter is
 * set, so they keep their defaults: background and social buttons shown, no link to each other in
 * the header.
 */
const fromHere = { screenFrom: AP.SIGN_IN_UP.screen.screenFrom.profile_open }

/**
 * Replaces this screen instead of opening the profile above it, so that going back from the
 * profile does not lead to the suggestion again.
 */
const close = () => {
  trackEventProfile(AE.PROFILE.suggest_sing_up.close)
  navigationService.replace(ROUTES.PROFILE)
}

/** Suggests an account to guests, once, before their profile opens. */
export function SecureYourDataScreen() {
  const dispatch = useAppDispatch()
  // Recorded on opening and not in `close`, because people can also leave through sign-up or
  // sign-in. `dispatch` keeps its identity, so this runs once per mount.
  useEffect(() => {
    dispatch(secureYourDataShown())
    trackEventProfile(AE.PROFILE.suggest_sing_up.open)
  }, [dispatch])

  return (
    <ScreenFrame hasBack={false} onClosePress={close}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Image source={require('./secure-your-data.webp')} style={styles.picture} />
        <TextComponent role="heading" style={styles.title}>
          {t('SECURE_YOUR_DATA.TITLE')}
        </TextComponent>
        <TextComponent style={styles.description}>{t('SECURE_YOUR_DATA.DESCRIPTION')}</TextComponent>
        <Button
          size={Button.SIZE.LARGE}
          title={t('SECURE_YOUR_DATA.SIGN_UP')}
          onPress={() => navigationService.navigate(ROUTES.SIGN_UP, fromHere)}
        />
        <TouchableTextComponent
          text={t('SECURE_YOUR_DATA.SIGN_IN')}
          textStyle={styles.signIn}
          onPress={() => navigationService.navigate(ROUTES.SIGN_IN, fromHere)}
          hitSlop={HIT_SLOP_10}
        />
      </ScrollView>
    </ScreenFrame>
  )
}

/**
 * `flexGrow` stretches the content to the height of the screen, which lets it be centred there.
 * Content that is taller still scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: dh(30) },
  picture: { width: dw(250), height: dw(200) },
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(20), fontSize: dw(28), letterSpacing: dw(-0.72) },
  description: {
    marginTop: dh(15),
    marginBottom: dh(30),
    marginHorizontal: dw(35),
    fontSize: dw(16),
    lineHeight: dw(24),
    letterSpacing: dw(-0.41),
    textAlign: 'center',
  },
  signIn: {
    ...FONT_STYLE.SEMI_BOLD,
    marginTop: dh(20),
    color: COLORS.SPRUCE,
    fontSize: dw(18),
    letterSpacing: dw(-0.46),
  },
})
