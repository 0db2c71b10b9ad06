/*
 * Draws the coach's round avatar, or a tip icon in its place, with a red badge that grows and
 * shrinks. The caller's `animValue` drives the space it takes in the layout, while the badge has
 * an animation of its own that follows `visibleBadge`. It is a button only if `onPress` is given.
 */
import { memo } from 'react'
import { Animated, Easing, Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { between } from '@/ui/animations/between'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { useRunTiming } from './use-run-timing'

type Props = {
  /** Scales the avatar and its height from 0 to 1. Heights don't support the native driver. */
  animValue?: Animated.Value
  /** Shows a tip icon instead of the coach's face. */
  isTutorial?: boolean
  onPress?: () => void
  visibleBadge?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Shared by all avatars without an `animValue`, so it must stay at 1: changing it would resize
 * each of them.
 */
const FULL_SIZE = new Animated.Value(1)
/**
 * Outside the component, so that `useRunTiming` gets the same object on each render.
 */
const BADGE = { duration: 150, easing: Easing.ease }

/** The coach's avatar. */
export const IconCoach = memo(function IconCoach(props: Props) {
  const { animValue = FULL_SIZE, isTutorial = false, onPress, visibleBadge = false, style } = props
  // The badge stays mounted and is hidden by a scale of 0, which lets it shrink away as well as
  // grow.
  const scale = useRunTiming(visibleBadge ? 1 : 0, BADGE)
  // Maps the value to a length in proportion: at 0.5 the container is half of `SIZE` high, at 0 it
  // takes no height and no margin.
  const scaleLength = (length: number) => between(animValue, 0, 1, 0, length)

  const face = isTutorial ? (
    <Image source={require('./tip.png')} style={styles.tip} />
  ) : (
    <Image source={require('./coach.png')} style={styles.face} />
  )
  // The circle is positioned absolutely, so it can't hold the container open while the height goes
  // to 0. For the same reason the container needs a width of its own.
  return (
    <Animated.View style={[styles.container, { height: scaleLength(SIZE), marginBottom: scaleLength(dw(5)) }, style]}>
      <View style={styles.circle}>
        {onPress ? (
          <TouchableComponent onPress={onPress} accessibilityLabel={t('CONTROLS.COACH')} style={styles.touchable}>
            {face}
          </TouchableComponent>
        ) : (
          face
        )}
        <Animated.View style={[styles.badge, { transform: [{ scale }] }]} />
      </View>
    </Animated.View>
  )
})

/**
 * The component reads this only when it renders, but the styles read it while the module loads, so
 * it has to stay above them.
 */
const SIZE = dw(40)

/**
 * The tip is smaller than the face, but its margins fill it up to the same size: 5 + 30 + 5 = 40.
 * The badge overlaps the button and ignores presses, so they reach the button below.
 */
const styles = StyleSheet.create({
  container: { alignSelf: 'flex-end', width: SIZE, marginLeft: 'auto' },
  circle: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.15, radius: dw(4), offset: dw(1) }),
  },
  touchable: { borderRadius: SIZE / 2 },
  face: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, resizeMode: 'cover' },
  tip: { width: dw(30), height: dw(30), margin: dw(5) },
  badge: {
    position: 'absolute',
    top: dw(1),
    right: 0,
    width: dw(10),
    height: dw(10),
    borderRadius: dw(5),
    backgroundColor: COLORS.RED_DAMASK,
    pointerEvents: 'none',
  },
})
