import { memo } from 'react'
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createHitSlop } from '@/ui/theme/hit-slops'
import type { HapticType } from './haptics'
import { TouchableComponent } from './TouchableComponent'

type Props = {
  isOn?: boolean
  /** Called with the new state. The switch moves only when `isOn` changes. */
  onPress?: (isOn: boolean) => unknown
  vibration?: boolean | HapticType
  disabled?: boolean
  /** What is switched, for screen readers. */
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

export const SwitcherButton = memo(function SwitcherButton(props: Props) {
  const { isOn = false, onPress, vibration = true, disabled, accessibilityLabel, style } = props
  const place = useFollowingValue(isOn, { duration: 200, easing: Easing.out(Easing.ease) })
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, WAY] })
  return (
    <TouchableComponent
      role="switch"
      aria-checked={isOn}
      accessibilityLabel={accessibilityLabel}
      onPress={() => onPress?.(!isOn)}
      vibration={vibration}
      disabled={disabled}
      hasOpacity={false}
      hitSlop={UP_TO_44}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.on, { opacity: place }]} />
      <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
    </TouchableComponent>
  )
})

const WIDTH = dw(60)
const KNOB = dw(28)
const PADDING = dw(2)
const WAY = WIDTH - KNOB - 2 * PADDING
const UP_TO_44 = createHitSlop(0, { top: dw(7), bottom: dw(7) })

const styles = StyleSheet.create({
  track: {
    justifyContent: 'center',
    width: WIDTH,
    height: dw(30),
    paddingHorizontal: PADDING,
    borderRadius: dw(15),
    backgroundColor: COLORS.LIGHT_PEACH,
  },
  // Lies over the track, so that the colour can fade.
  on: { ...StyleSheet.absoluteFill, borderRadius: dw(15), backgroundColor: COLORS.BLUE_GREEN },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: COLORS.WHITE },
})
