import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import { between } from '@/ui/animations/between'
import { timing } from '@/ui/animations/combinators'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TallPage } from '@/ui/screens/TallPage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'

type Props = {
  /** From 0 to 1: fades in the picture, then the messages one by one. */
  progress: Animated.Value
  buttonOpacity: Animated.Value
  isDisabled: boolean
  isLoading: boolean
  onFinish: () => void
}

/** The range of `progress` in which each message fades in. */
const MESSAGES = [
  { text: 'ONBOARDING.SPLASH.MESSAGE_1', start: 0.13, end: 0.35, color: COLORS.SPRUCE },
  { text: 'ONBOARDING.SPLASH.MESSAGE_2', start: 0.42, end: 0.64, color: COLORS.DUSTY_ORANGE },
  { text: 'ONBOARDING.SPLASH.MESSAGE_3', start: 0.71, end: 0.93, color: COLORS.SPRUCE },
]

/** The greeting for new people. */
export function OnboardingSplashComponent({ progress, buttonOpacity, isDisabled, isLoading, onFinish }: Props) {
  // The picture may load late, so it has its own fade-in.
  const [arrival] = useState(() => new Animated.Value(0))
  const opacity = Animated.multiply(between(progress, 0, 0.19), arrival)
  return (
    <TallPage>
      <View style={styles.screen}>
        <Animated.Image
          source={IMAGES.LOADING_BG}
          onLoad={() => timing(arrival, { toValue: 1, duration: 300 }).start()}
          style={[styles.picture, { opacity }]}
        />
        <SafeAreaView edges={EDGES_VERTICAL} style={styles.content}>
          <View style={styles.messages}>
            {MESSAGES.map(({ text, start, end, color }) => (
              <TextComponent
                key={text}
                isAnimated
                style={[styles.message, { color, opacity: between(progress, start, end) }]}
              >
                {t(text)}
              </TextComponent>
            ))}
          </View>
          <NextButtonComponent
            title={t('ONBOARDING.SPLASH.BTN_TITLE')}
            disabled={isDisabled}
            isLoading={isLoading}
            animationValue={buttonOpacity}
            onPress={onFinish}
            style={styles.button}
          />
        </SafeAreaView>
      </View>
    </TallPage>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%' },
  picture: { position: 'absolute', bottom: 0, width: '100%', height: dw(260) },
  content: { flex: 1 },
  // Centred in the free area of the picture.
  messages: { flex: 1, justifyContent: 'center', marginBottom: dw(150), paddingHorizontal: dw(25) },
  message: { ...FONT_STYLE.BOLD, fontSize: dw(34), lineHeight: dw(44), letterSpacing: dw(-0.88), textAlign: 'center' },
  // With a bottom inset a small margin is enough. Higher up the button would cover the flowers.
  button: { marginBottom: Math.max(dw(22) - BOTTOM_OFFSET, dw(4)) },
})
