/*
 * Draws two stacked buttons at the bottom of the parent and moves them in and out with a single
 * animated value. The value runs from 0 to 1 when choices arrive and on to 2 when they become
 * null, so leaving can look different from entering. Because the titles are gone from the props by
 * then, the last choices are kept in a ref and drawn until the fade is over.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { HideableView } from '@/ui/animations/HideableView'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { Button } from '@/ui/buttons/Button'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { TEXT_SHADOW } from '@/ui/theme/shadow'

type Choice = { title: string; onPress: () => unknown }

/** A primary and a secondary button. Both fade out if there are no choices. */
export function LargeButtons({ choices }: { choices: [Choice, Choice] | null }) {
  const controller = useAnimationController()
  const [value] = useState(() => new Animated.Value(0))
  const isShown = choices !== null
  // A ref is enough here, because a change of choices already comes with a render of its own.
  const last = useRef(choices)
  const drawn = choices ?? last.current

  // Has no dependency list, so it runs after each render and the ref holds the newest pair when
  // the choices turn null.
  useEffect(() => {
    last.current = drawn
  })
  // Depends on whether there are choices, not on the pair itself, so a new array or other titles
  // don't restart the animation.
  useEffect(() => {
    // After a fade-out the value rests at 2. Without this reset the buttons would come back from 2
    // to 1, where the offset is 0 throughout, and would not slide.
    if (isShown) value.setValue(0)
    const run = isShown ? { toValue: 1, duration: 500 } : { toValue: 2, duration: 200 }
    void controller.start(timing(value, { ...run, easing: Easing.linear }))
  }, [controller, isShown, value])

  // Nothing is rendered before the first pair arrives. From then on the view stays mounted and is
  // only hidden.
  if (!drawn) return null
  const follow = (outputRange: number[]) =>
    value.interpolate({ inputRange: [0, 1, 2], outputRange, extrapolate: 'clamp' })
  // At 0.5 the buttons are half visible and half of dw(20) above their place; at 1.5 they are half
  // visible again, but already at their place.
  const motion = { opacity: follow([0, 1, 0]), transform: [{ translateY: follow([dw(-20), 0, 0]) }] }
  const [first, second] = drawn
  return (
    <HideableView isHidden={!isShown} style={[styles.block, motion]}>
      <Button
        disableOnPromise
        title={first.title}
        styleTitle={styles.title}
        style={styles.button}
        onPress={first.onPress}
      />
      <Button
        disableOnPromise
        title={second.title}
        styleTitle={[styles.title, styles.shadow]}
        style={[styles.button, styles.outlined]}
        onPress={second.onPress}
      />
    </HideableView>
  )
}

const styles = StyleSheet.create({
  block: { position: 'absolute', right: 0, bottom: dh(34), left: 0 },
  button: { minHeight: dh(55), borderRadius: dh(27.5) },
  title: { fontSize: dw(22), letterSpacing: dw(-0.57) },
  outlined: {
    marginTop: dh(10),
    borderWidth: dw(1),
    borderColor: COLORS.WHITE,
    backgroundColor: getColorAlpha(COLORS.DARK_BLUE, 0.6),
    boxShadow: 'none',
  },
  shadow: TEXT_SHADOW,
})
