/*
 * Shows a small "length/limit" pill near the bottom of its parent while the person types and the
 * text is almost full. Both conditions come in as props and drive one animated value, which sets
 * the opacity and a short upward slide. The pill stays mounted while it is invisible, so it can
 * fade out as well as in.
 */
import { memo } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

const LIMIT = TEXT_LIMITS.VISUAL_MOTIVATION
/** The counter is shown from this length on. */
const THRESHOLD = LIMIT - 20

/** Shows the length of the text when it approaches the limit. */
export const LetterCount = memo(function LetterCount({ length, isTyping }: { length: number; isTyping: boolean }) {
  // With a limit of 100, for example, the pill would appear at 80 letters and go away again at 79,
  // or as soon as typing ends.
  const isShown = isTyping && length >= THRESHOLD
  const value = useFollowingValue(isShown, { duration: 100, easing: Easing.linear })
  const translateY = value.interpolate({ inputRange: [0, 1], outputRange: [dw(10), 0] })
  // Opacity 0 alone would leave the count readable for screen readers, so aria-hidden follows the
  // same condition.
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.pill, { opacity: value, transform: [{ translateY }] }]}>
      <TextComponent style={styles.text}>
        {length}/{LIMIT}
      </TextComponent>
    </Animated.View>
  )
})

/**
 * The pill lies above other content, and without pointerEvents 'none' it would catch touches meant
 * for what is below.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: dh(20),
    alignSelf: 'center',
    paddingVertical: dw(4),
    paddingHorizontal: dw(12),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    pointerEvents: 'none',
  },
  text: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(14) },
})
