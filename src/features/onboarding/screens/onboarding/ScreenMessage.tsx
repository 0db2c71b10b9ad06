/*
 * Shows a picture that fades in while it rises, above a white sheet with the closing words and a
 * button. Two fading values run side by side: one belongs to the button, the other moves the
 * picture. The button's press is passed on to `onNext` without the event.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_BOTTOM, EDGES_TOP } from '@/ui/theme/safe-area-edges'
import { useFading } from './use-fading'

const PICTURE = require('./new-habit.webp') as Picture

/** The last step, which leads to the first habit. */
export function ScreenMessage({ onNext }: { onNext: () => unknown }) {
  // Starts with `true`, so the button's fade doesn't wait for any action by the person.
  const fading = useFading(true, 300)
  const arrival = useFading(true, 400)
  // The picture's opacity and offset share `arrival`, so they can't drift apart. At 0.5 the
  // picture is half visible and still half of `dw(12)` below its place.
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [dw(12), 0] })
  return (
    <View style={styles.screen}>
      <SafeAreaView edges={EDGES_TOP} style={styles.sky} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Animated.Image
          source={PICTURE}
          resizeMode="contain"
          style={[styles.picture, { opacity: arrival, transform: [{ translateY }] }]}
        />
        <View style={styles.sheet}>
          <TitleComponent style={styles.title}>{t('ONBOARDING.END_MESSAGE.TITLE')}</TitleComponent>
          <TextComponent style={styles.subtitle}>{t('ONBOARDING.END_MESSAGE.SUBTITLE')}</TextComponent>
          <NextButtonComponent
            title={t('ONB_SUPPORT.BUTTON')}
            animationValue={fading}
            onPress={() => onNext()}
            style={styles.button}
          />
        </View>
      </ScrollView>
      <SafeAreaView edges={EDGES_BOTTOM} />
    </View>
  )
}

/**
 * `flexGrow` stretches the content to at least the height of the scroll view, so the sheet can
 * fill what the picture leaves, and the automatic top margin then pushes the button to the bottom.
 * On a small screen the content grows past that height and scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  // Extends the picture's sky below the status bar.
  sky: { backgroundColor: getColorAlpha(COLORS.LIGHT_TAN, 0.65) },
  content: { flexGrow: 1 },
  picture: { width: '100%', height: dw(400) },
  // Overlaps the bottom of the picture.
  sheet: {
    flex: 1,
    marginTop: -dw(28),
    paddingTop: dw(36),
    borderTopLeftRadius: dw(30),
    borderTopRightRadius: dw(30),
    backgroundColor: COLORS.WHITE,
  },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    paddingHorizontal: dw(30),
    fontSize: dw(26),
    lineHeight: dw(35),
  },
  subtitle: { marginTop: dw(12), marginBottom: dw(20), fontSize: dw(18), textAlign: 'center' },
  button: { marginTop: 'auto', marginBottom: dw(30) },
})
