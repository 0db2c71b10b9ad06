/*
 * Shows a round checkbox whose look follows the `checked` prop, while a press only reaches the
 * caller's handler. When the prop changes after mounting, an effect calls `change`, which gives
 * feedback and runs one of two animated values: `drawn` traces the mark and `visible` fades it.
 * Disabled boxes and those without animation show a picture instead of the vector mark. The
 * vibration setting and reduced motion are read separately: the first silences only the vibration,
 * the second stops only the sideways shake.
 */
import { memo, useEffect, useRef, useState } from 'react'
import { Animated, Image, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { afterTransitions } from '@/platform/app-life/transitions'
import { vibrateFor } from '@/platform/haptics/haptics'
import { Vector } from '@/platform/vector-animation/Vector'
import { useAppSelector } from '@/core/store/hooks'
import { getIsVibrationOff } from '@/core/settings/slice'
import { timing } from '@/ui/animations/combinators'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { TouchableComponent, type TouchableProps } from '@/ui/buttons/TouchableComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { IMAGES } from '@/ui/pictures/images'
import { useSound } from '@/ui/players/use-sound'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

type Props = Omit<TouchableProps, 'children' | 'ref'> & {
  checked?: boolean
  /** Shows a plain picture without animation, vibration and sound. */
  isDisableAnimation?: boolean
  /** No vibration and sound, for a change that did not come from a press. */
  isQuiet?: boolean
  size?: number
  /** Played when it is checked: the name of a bundled sound, or an address. */
  sound?: string | null
  styleChecked?: StyleProp<ViewStyle>
  styleUnchecked?: StyleProp<ViewStyle>
  styleIcon?: StyleProp<ViewStyle>
  styleIconImage?: StyleProp<ImageStyle>
}

const TICK = require('../../../assets/animations/tick.json')
const CROSS = require('./icon-cross.png')

const CHECK_MS = 900
const UNCHECK_MS = 250

/** Left, right, left, right and back. */
const SHAKE = {
  inputRange: [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1],
  outputRange: [0, -1, 0, 1, 0, -1, 0, 1, 0].map(side => side * dw(4)),
}

/** A checkbox with an animated check mark. It is controlled: `checked` changes it, not the press. */
export const CheckboxComponent = memo(function CheckboxComponent({
  checked = false,
  disabled = false,
  isDisableAnimation = false,
  isQuiet = false,
  size = dw(25),
  hitSlop = HIT_SLOP_10,
  hasOpacity = false,
  sound,
  style,
  styleChecked,
  styleUnchecked,
  styleIcon,
  styleIconImage,
  ...rest
}: Props) {
  const isVibrationOff = useAppSelector(getIsVibrationOff)
  const isReduced = useReducedMotion()
  const playSound = useSound(sound)
  const controller = useAnimationController()
  /** The progress of drawing the check mark, and its opacity. */
  const [{ drawn, visible }] = useState(() => ({
    drawn: new Animated.Value(checked ? 1 : 0),
    visible: new Animated.Value(checked ? 1 : 0),
  }))

  // An unchecked box mounts its invisible vector only after running transitions, so that it does
  // not slow them down. A checked box needs the mark at once and does not wait for this flag.
  const [hasTick, setHasTick] = useState(false)
  useEffect(() => afterTransitions(() => setHasTick(true)), [])

  // The stable identity keeps the effect below from running on every render. The latest callback
  // is stored in a layout effect, so that later effect already sees the new `checked`.
  const change = useLatestCallback(() => {
    if (checked && !isDisableAnimation && !isQuiet) {
      if (!isVibrationOff) vibrateFor(CHECK_MS)
      playSound()
    }
    // `Vector` works only with values that are animated without the native driver.
    const run = (value: Animated.Value, toValue: number, duration: number) =>
      void controller.start(timing(value, { toValue, duration, useNativeDriver: false }))
    // Unchecking leaves `drawn` alone, so the whole mark fades out. The shake hangs on `visible`
    // too, and so plays during these 250 ms.
    if (!checked) return run(visible, 0, UNCHECK_MS)
    // The mark starts empty and fully opaque, then is traced in 900 ms. Setting `visible` straight
    // to 1 causes no shake, because the offset is 0 at both ends of its range.
    drawn.setValue(0)
    visible.setValue(1)
    run(drawn, 1, CHECK_MS)
  })
  // Starts with the first `checked`, so mounting causes no animation, vibration or sound. It is
  // updated before `change` runs, so each new value is handled once.
  const shown = useRef(checked)
  useEffect(() => {
    if (shown.current === checked) return
    shown.current = checked
    change()
  }, [checked, change])

  // Being disabled changes the look but not the feedback: `change` does not test `disabled`, so a
  // box that is checked from outside still vibrates and sounds.
  const isStatic = Boolean(disabled) || isDisableAnimation
  const canShake = !isDisableAnimation && !isReduced
  const staticStyle = checked ? [styles.checked, styleChecked] : [styles.unchecked, styleUnchecked]
  // The mark's area is twice as wide and high as the circle, and negative margins take the surplus
  // back. For a size of 20 it is 40 wide with -10 on each side, so it still takes up 20 in the
  // layout and stays centred.
  const double = { width: size * 2, height: size * 2 }
  return (
    <TouchableComponent
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      hitSlop={hitSlop}
      hasOpacity={hasOpacity}
      {...rest}
      style={[{ borderRadius: size / 2 }, style]}
    >
      <Animated.View
        style={[
          styles.circle,
          { width: size, height: size, borderRadius: size / 2 },
          isStatic && staticStyle,
          canShake && { transform: [{ translateX: visible.interpolate(SHAKE) }] },
        ]}
      >
        <Animated.View
          aria-hidden
          style={[styles.tick, double, { margin: -size / 2 }, !disabled && { opacity: visible }]}
        >
          {isStatic ? (
            <Image
              source={checked ? IMAGES.ICON_DONE_GREEN : CROSS}
              style={[checked ? styles.done : styles.cross, styleIconImage]}
            />
          ) : hasTick || checked ? (
            <Vector source={TICK} progress={drawn} style={[double, styleIcon]} />
          ) : null}
        </Animated.View>
      </Animated.View>
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: COLORS.SEA },
  checked: { backgroundColor: COLORS.DUCK_EGG_BLUE, borderColor: COLORS.DUCK_EGG_BLUE },
  unchecked: { backgroundColor: COLORS.LIGHT_PEACH_TWO, borderColor: COLORS.LIGHT_PEACH_TWO },
  tick: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  done: { width: dw(14), height: dw(14), marginTop: dw(1), marginRight: dw(0.5), resizeMode: 'contain' },
  cross: { width: dw(18), height: dw(18), resizeMode: 'contain' },
})
