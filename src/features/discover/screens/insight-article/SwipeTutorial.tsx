/*
 * Shows a box that explains swiping, with a hand above it that acts the gesture out. The effect
 * moves the `position` of the real pages, so the next page peeks in while the hand follows the
 * same value. The hand disappears after the last round, and the box stays until the parent removes
 * it. The demonstration starts and ends at position 0, so it fits only while the viewer hasn't
 * been turned.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { jump, parallel, sequence, timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

type Props = {
  /** The horizontal position of the pages; 0 is the first one. */
  position: Animated.Value
  /**
   * The parent must both remember that the tutorial was shown and bring the pages back to their
   * place; nothing here does either.
   */
  onClose: () => void
}

const TIMES = 3
/** How much of the next page becomes visible. */
const PEEK = 0.1
const ease = Easing.ease

/** Explains swiping and demonstrates it three times. */
export function SwipeTutorial({ position, onClose }: Props) {
  const controller = useAnimationController()
  // Starts at 0, so the hand is invisible until the first round sets it to 1.
  const [opacity] = useState(() => new Animated.Value(0))
  const [showHand, setShowHand] = useState(true)

  useEffect(() => {
    // Each call builds a new round. It has to begin by setting the opacity to 1, because the round
    // before ended at 0. The pages move for 1000 ms, then return in 300 ms while the hand fades
    // within the first 100 ms, so the hand isn't seen swiping backwards.
    const swipe = () =>
      sequence([
        jump(opacity, 1),
        timing(position, { toValue: PEEK, duration: 1000, easing: ease }),
        parallel([
          timing(position, { toValue: 0, duration: 300, easing: ease }),
          timing(opacity, { toValue: 0, duration: 100, easing: ease }),
        ]),
      ])
    const swipes = sequence(Array.from({ length: TIMES }, swipe))
    // An interrupted animation doesn't count as finished, so the state isn't set when the tutorial
    // is closed during the demonstration.
    void controller.start(swipes).then(({ finished }) => finished && setShowHand(false))
  }, [controller, opacity, position])

  // Maps the pages' movement to a style value. At a position of 0.05, half of `PEEK`, the hand has
  // moved by -15 and its rotation is 0deg. Clamping stops it at the end values if the pages go
  // further.
  const follow = <Value extends string | number>(atRest: Value, swiped: Value) =>
    position.interpolate({
      inputRange: [0, PEEK],
      outputRange: [atRest, swiped] as string[],
      extrapolate: 'clamp',
    })
  // The opacity also serves as the scale, so the hand shrinks while it fades.
  const transform = [{ translateX: follow(0, -30) }, { rotate: follow('30deg', '-30deg') }, { scale: opacity }]
  return (
    <View style={styles.place}>
      {showHand && (
        <Animated.Image source={require('./swipe-hand.png')} style={[styles.hand, { opacity, transform }]} />
      )}
      <View style={styles.box}>
        <View style={styles.row}>
          <TextComponent style={styles.title}>{t('SWIPE_TUTORIAL.TITLE')}</TextComponent>
          <TouchableComponent hitSlop={HIT_SLOP_10} aria-label={t('CONTROLS.CLOSE')} onPress={onClose}>
            <Image source={IMAGES.ICON_CLOSE_WHITE} style={styles.cross} />
          </TouchableComponent>
        </View>
        <TextComponent style={styles.description}>{t('SWIPE_TUTORIAL.DESCRIPTION')}</TextComponent>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: dw(15), right: dw(15), bottom: dh(24) + BOTTOM_OFFSET },
  hand: {
    position: 'absolute',
    right: dw(20),
    bottom: '100%',
    width: dw(60),
    height: dw(60),
    marginBottom: dh(17),
    tintColor: COLORS.GREYISH_TEAL,
  },
  box: {
    paddingVertical: dh(10),
    paddingHorizontal: dw(12),
    borderRadius: dw(15),
    backgroundColor: COLORS.GREYISH_TEAL,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE },
  cross: { width: dw(28), height: dw(28) },
  description: { color: COLORS.WHITE, lineHeight: dw(22) },
})
