/*
 * Fades a looping hand animation in and out but keeps it mounted throughout, so playback is paused
 * whenever it is hidden, off screen or unwanted.
 */
import { memo } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { Vector } from '@/platform/vector-animation/Vector'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { dw } from '@/ui/theme/dimensions'

/** An animated hand that demonstrates the long press, at the bottom right of a card. */
export const LongTapComponent = memo(function LongTapComponent({ isVisible = true }: { isVisible?: boolean }) {
  // Turning `isVisible` off starts a fade of 150 ms instead of unmounting. The hand freezes at
  // once, though, since `isPaused` reads the flag itself and not the opacity.
  const opacity = useFollowingValue(isVisible, { duration: 150, easing: Easing.ease })
  const isStill = useReducedMotion()
  const isFocused = useIsScreenFocused()

  return (
    <Animated.View style={[styles.box, { opacity }]}>
      <Vector
        source={require('../../../../../assets/animations/long-press.json')}
        isLooped
        isPaused={isStill || !isFocused || !isVisible}
        style={styles.hand}
      />
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  box: { position: 'absolute', right: 0, bottom: dw(-4), pointerEvents: 'none' },
  hand: { width: dw(130), height: dw(120) },
})
