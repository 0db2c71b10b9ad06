import { memo, useMemo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { PrevButton } from '@/ui/buttons/PrevButton'
import { Progress } from '@/ui/headers/Progress'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'

type Props = {
  /** The scroll offset of the page below. */
  scrollValue?: Animated.Value
  /** Each button is only shown if it has a handler. */
  onBackPress?: () => void
  onClosePress?: () => void
  isProgressVisible?: boolean
  count?: number
  /** Index of the last active bar. */
  current?: number
  progressActiveBarColor?: string
  progressInactiveBarColor?: string
  /** Positions the controls over the top of the page; otherwise the parent does. */
  isAbsolute?: boolean
}

/** The buttons and bars on the picture of a page. They fade out before the white header appears. */
export const Controls = memo(function Controls(props: Props) {
  const { onBackPress, onClosePress, isProgressVisible = false, count, current, isAbsolute = true } = props
  const [still] = useState(() => new Animated.Value(0))
  const { scrollValue = still } = props
  const motion = useMemo(() => getMotion(scrollValue), [scrollValue])
  return (
    <View style={[styles.row, isAbsolute && styles.rowOnTop]}>
      {isProgressVisible && (
        <>
          <Animated.View style={[styles.shade, motion.shade]}>
            <LinearGradient {...VERTICAL_GRADIENT} colors={SHADES} style={styles.fill} />
          </Animated.View>
          <Animated.View style={[styles.progress, motion.progress]}>
            <Progress
              count={count}
              current={current}
              activeBarColor={props.progressActiveBarColor}
              inactiveBarColor={props.progressInactiveBarColor}
            />
          </Animated.View>
        </>
      )}
      <Animated.View style={[styles.button, motion.button]}>
        {onBackPress && <PrevButton hasBg color="BLACK" onPress={onBackPress} style={styles.back} />}
      </Animated.View>
      <Animated.View style={[styles.button, motion.button]}>
        {onClosePress && <CloseButton hasBg color="BLACK" onPress={onClosePress} style={styles.close} />}
      </Animated.View>
    </View>
  )
})

const SHADES = [getColorAlpha(COLORS.PROPER_BLACK, 0.4), getColorAlpha(COLORS.PROPER_BLACK, 0)] as const

function getMotion(y: Animated.Value) {
  const fadeOut = (from: number, to: number) =>
    y.interpolate({ inputRange: [from, to], outputRange: [1, 0], extrapolate: 'clamp' })
  const opacity = fadeOut(dh(97), dh(107))
  // Scrolls together with the picture.
  const translateY = y.interpolate({ inputRange: [0, 2], outputRange: [0, -1], extrapolateLeft: 'clamp' })
  return {
    button: { transform: [{ scale: fadeOut(dh(80), dh(90)) }] },
    progress: { opacity },
    shade: { opacity, transform: [{ translateY }] },
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    height: dh(40),
    paddingTop: dh(5),
    pointerEvents: 'box-none',
  },
  rowOnTop: { position: 'absolute', top: HEADER_OFFSET, left: 0, right: 0 },
  fill: { flex: 1 },
  shade: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: dw(15),
    borderTopRightRadius: dw(15),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  progress: { position: 'absolute', top: dh(5), left: 0, right: 0, pointerEvents: 'none' },
  button: { justifyContent: 'center', height: dh(44), pointerEvents: 'box-none' },
  back: { alignSelf: 'center' },
  close: { alignSelf: 'center', marginRight: dw(10) },
})
