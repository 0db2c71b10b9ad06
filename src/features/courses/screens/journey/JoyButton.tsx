/*
 * Lays a large button over the end of the map, on a gradient that fades the list out behind it.
 * The caption depends on whether the course has been started. The space that the list must leave
 * free is computed here too, from the measures used to place the button.
 */
import { memo } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { Button } from '@/ui/buttons/Button'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dw } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'

/**
 * Used just for the room below the list and not passed to the button, so both must change
 * together.
 */
const HEIGHT = dw(55)
const BOTTOM = dw(15)
/** Space for the button at the end of the list. */
export const ROOM_FOR_BUTTON = HEIGHT + BOTTOM + dw(20) + BOTTOM_OFFSET

type Props = { isStarted: boolean; onPress: () => unknown }

/** The button that opens the next chapter. */
export const JoyButton = memo(function JoyButton({ isStarted, onPress }: Props) {
  // Fades in over 300 ms when the button is mounted.
  const opacity = useFollowingValue(1, { from: 0, duration: 300, easing: Easing.linear })
  return (
    <Animated.View style={[styles.place, { opacity }]}>
      <LinearGradient {...VERTICAL_GRADIENT} colors={GRADIENT} style={styles.gradient} />
      <Button
        size={Button.SIZE.LARGE}
        title={t(isStarted ? 'JOURNEY.CONTINUE' : 'JOURNEY.START')}
        disableOnPromise
        onPress={onPress}
      />
    </Animated.View>
  )
})

/** The gradient behind the button. */
const GRADIENT = [getColorAlpha(COLORS.WHITE, 0), COLORS.WHITE, COLORS.WHITE] as const

/**
 * The gradient takes no touches and `place` none of its own, so the list can be scrolled beside
 * the button.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    paddingTop: dw(20),
    paddingBottom: BOTTOM + BOTTOM_OFFSET,
    pointerEvents: 'box-none',
  },
  gradient: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
