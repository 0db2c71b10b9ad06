/*
 * Covers the screen with praise, a rain of confetti and one button to leave. Two animated values
 * drive it: `entrance` is divided into four overlapping windows, from which grow and rise derive
 * the opacity and movement of each element, and `rain` is the progress of the confetti. Reaching
 * the end of `entrance` also enables the button.
 */
import { memo, useState } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import type { VectorData } from '@/platform/vector-animation/types'
import { Vector } from '@/platform/vector-animation/Vector'
import { between } from '@/ui/animations/between'
import { getCrossingStartEndValues, type TimeWindow } from '@/ui/animations/crossing-windows'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { Button } from '@/ui/buttons/Button'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { DuskCoast } from '../../components/DuskCoast'

/** Picture, title, text and button appear one after another. */
const WINDOWS = getCrossingStartEndValues(4, { crossing: 0.55 })
/**
 * A single run covers all four elements, so a longer duration stretches the whole sequence and
 * also delays the button.
 */
const ENTRANCE = { from: 0, duration: 800, easing: Easing.ease }
// Vector animations don't support the native driver.
const RAIN = { from: 0, delay: 300, duration: 2500, easing: Easing.linear, useNativeDriver: false }

/** Full-screen praise for the first check. */
export const RewardComponent = memo(function RewardComponent({ onPressFinish }: { onPressFinish?: () => void }) {
  // The top inset pads the whole screen, while the bottom one is added to the button's margin.
  const insets = useSafeAreaInsets()
  // Loaded on demand, because few people see it and it is by far the largest file of this screen.
  const [confetti] = useState<VectorData>(() => require('../../../../../assets/animations/confetti.json'))
  // Until the entrance is over, a press on the button does nothing, so a hasty tap can't skip the
  // praise.
  const [isReady, setIsReady] = useState(false)

  const entrance = useFollowingValue(1, { ...ENTRANCE, onReached: () => setIsReady(true) })
  // Separate from `entrance`, because it has another length and driver: the words are in place
  // after 800 ms, the confetti ends at 300 + 2500 = 2800 ms.
  const rain = useFollowingValue(1, RAIN)

  // The names follow the order of appearance, and their number must match the 4 passed to
  // getCrossingStartEndValues.
  const [picture, title, text, button] = WINDOWS
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <DuskCoast />
      <Vector source={confetti} progress={rain} fit="cover" style={styles.confetti} />
      <View style={styles.middle}>
        <Animated.View style={[styles.picture, grow(entrance, picture)]}>
          <Image source={require('./milestone.webp')} style={styles.star} />
        </Animated.View>
        <TextComponent isAnimated role="heading" style={[styles.title, rise(entrance, title)]}>
          {t('TODAY.TRACK_HABIT_MODAL.REWARD.TITLE')}
        </TextComponent>
        <TextComponent isAnimated style={[styles.text, rise(entrance, text)]}>
          {t('TODAY.TRACK_HABIT_MODAL.REWARD.TEXT')}
        </TextComponent>
      </View>
      <Animated.View style={rise(entrance, button)}>
        <Button
          size={Button.SIZE.LARGE}
          title={t('TODAY.TRACK_HABIT_MODAL.REWARD.BTN')}
          disabled={!isReady}
          onPress={onPressFinish}
          style={{ marginBottom: insets.bottom + dh(30) }}
        />
      </Animated.View>
    </View>
  )
})

/**
 * Fades the picture in and scales it up from 0.2 within the same window.
 */
const grow = (value: Animated.Value, window: TimeWindow) => ({
  opacity: between(value, ...window),
  transform: [{ scale: between(value, ...window, 0.2) }],
})
/**
 * A positive translateY lies lower, so the element rises by dw(20) to its place at 0. Transforms
 * don't affect the layout, so the neighbours stay where they are.
 */
const rise = (value: Animated.Value, window: TimeWindow) => ({
  opacity: between(value, ...window),
  transform: [{ translateY: between(value, ...window, dw(20), 0) }],
})

/**
 * Sets the white words off from the scenery. The smaller text gets the stronger shadow, 0.5
 * against 0.3 for the title.
 */
const shadow = (opacity: number) => ({
  textShadowColor: getColorAlpha(COLORS.PROPER_BLACK, opacity),
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 4,
})

/**
 * Later siblings lie on top: first the coast, then the confetti, then the words and the button.
 * The confetti covers the whole screen, so it has to let touches through. The bottom padding of
 * `middle` lifts its centred content by half of dh(95).
 */
const styles = StyleSheet.create({
  // Opaque, because the sheet lies below.
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // Above the people on the coast.
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: dw(25),
    paddingBottom: dh(95),
  },
  // Smaller in a low window, where the words would otherwise end behind the button.
  picture: { flexShrink: 1, width: dw(200), height: dw(200) },
  star: { width: '100%', height: '100%', resizeMode: 'contain' },
  title: {
    ...FONT_STYLE.BOLD,
    ...shadow(0.3),
    marginTop: dh(20),
    color: COLORS.WHITE,
    fontSize: dw(40),
    lineHeight: dw(54.47),
    letterSpacing: dw(-1.03),
    textAlign: 'center',
  },
  text: {
    ...FONT_STYLE.SEMI_BOLD,
    ...shadow(0.5),
    marginTop: dh(10),
    color: COLORS.WHITE,
    fontSize: dw(18),
    lineHeight: dw(26),
    textAlign: 'center',
  },
})
