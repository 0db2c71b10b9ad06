/*
 * Draws a strip at the top of the video with a dark gradient and a close button at the right. The
 * parent fades both together through `animValue`, and `memo` skips a new render while that value
 * and `onPressClose` stay the same objects.
 */
import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'

type Props = { animValue: Animated.Value; onPressClose: () => void }

/** The close button on a gradient that keeps it visible on any video. */
export const TopControls = memo(function TopControls({ animValue, onPressClose }: Props) {
  return (
    <Animated.View style={[styles.top, { opacity: animValue }]}>
      <LinearGradient {...VERTICAL_GRADIENT} colors={SHADES} style={styles.shade} />
      <View style={styles.row}>
        <CloseButton color="WHITE" onPress={onPressClose} style={styles.close} />
      </View>
    </Animated.View>
  )
})

/**
 * Both ends are black and only the alpha falls, from 0.5 to 0, so the shade has no visible lower
 * edge.
 */
const SHADES = [getColorAlpha(COLORS.BLACK, 0.5), getColorAlpha(COLORS.BLACK, 0)] as const

/**
 * With `box-none` the strip and the row take no touches themselves, but the button inside does.
 * The shade is taller than the row and takes none at all, so touches there reach the views below.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: dh(210), pointerEvents: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: dh(44),
    marginTop: HEADER_OFFSET,
    pointerEvents: 'box-none',
  },
  close: { alignSelf: 'center', marginRight: dw(10) },
})
