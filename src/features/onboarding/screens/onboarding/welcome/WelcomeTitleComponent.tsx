/*
 * Draws the heading of a greeting, which fades in with the value it is given and, unless told
 * otherwise, slides down into place. It starts no animation itself: the parent runs the value from
 * 0 to 1.
 */
import { StyleSheet, type Animated } from 'react-native'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { animationValue: Animated.Value; title: string; isSliding?: boolean }

export function WelcomeTitleComponent({ animationValue, title, isSliding = true }: Props) {
  const isReduced = useReducedMotion()
  // A start of 0 makes the range below flat, so with reduced motion, or without sliding, the title
  // just fades.
  const start = isSliding && !isReduced ? -dw(30) : 0
  // Goes from 30 above the final place to 0. At an animated value of 0.5 the title is 15 too high
  // and half opaque.
  const translateY = animationValue.interpolate({ inputRange: [0, 1], outputRange: [start, 0] })
  return (
    <TitleComponent
      isAnimated
      maxFontSizeMultiplier={1} // large already, like the words below it
      style={[styles.title, { opacity: animationValue, transform: [{ translateY }] }]}
    >
      {/* The break in the text would leave a single word in the last line. */}
      {title.replace('\n', ' ')}
    </TitleComponent>
  )
}

const styles = StyleSheet.create({
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dh(50),
    marginHorizontal: dw(30),
    color: COLORS.SPRUCE,
    fontSize: dw(32),
    letterSpacing: dw(-0.83),
  },
})
