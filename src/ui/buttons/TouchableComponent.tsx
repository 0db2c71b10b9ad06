import { memo, useCallback, type ReactNode, type Ref } from 'react'
import {
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type PressableStateCallbackType,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { IS_WEB } from '@/platform/device/os'
import { refuseFocus } from '@/platform/screen-reader/headings'
import type { HitSlop } from '@/ui/theme/hit-slops'
import { BUTTON_ROLE, markAsButton } from './button-role'
import type { HapticType } from './haptics'
import { pressBySpace } from './press-by-keys'
import { SpokenButton } from './SpokenButton'
import { useHaptic } from './use-haptic'
import { usePendingPress } from './use-pending-press'
import { isReleasedOutside, usePressEnd } from './use-press-end'

export type TouchableProps = Omit<PressableProps, 'children' | 'style' | 'hitSlop' | 'onPress'> & {
  ref?: Ref<View>
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Dim while pressed. */
  hasOpacity?: boolean
  opacityPressed?: number
  /** Added to the style while pressed. */
  stylePress?: StyleProp<ViewStyle>
  /** May return a promise, see `disableOnPromise`. */
  onPress?: ((event: GestureResponderEvent) => unknown) | null
  /** True for the default haptic feedback, false for none. */
  vibration?: boolean | HapticType
  /** Disable it until the promise returned by `onPress` has settled or `delayWaitPromise` has passed. */
  disableOnPromise?: boolean
  /** In milliseconds; 0 for no limit. */
  delayWaitPromise?: number
  onChangeDisabledOnPromise?: ((isDisabled: boolean) => void) | null
  hitSlop?: HitSlop | null
  /**
   * It contains other buttons. Screen readers then find it as a separate button with its label, not as their parent.
   */
  holdsButtons?: boolean
}

/** The base of everything that can be pressed: it dims at once, gives haptic feedback and can wait for a promise. */
export const TouchableComponent = memo(function TouchableComponent({
  ref,
  children,
  disabled = false,
  style,
  hasOpacity = true,
  opacityPressed = 0.5,
  stylePress,
  onPress,
  onLongPress,
  vibration = true,
  disableOnPromise = false,
  delayWaitPromise = 5000,
  onChangeDisabledOnPromise,
  hitSlop,
  holdsButtons = false,
  delayLongPress,
  ...rest
}: TouchableProps) {
  const tick = useHaptic()
  const [isPending, waitFor] = usePendingPress(delayWaitPromise, onChangeDisabledOnPromise)

  const pressEnd = usePressEnd(rest)

  /** Called after the handler on purpose: switching vibration on can be felt, switching it off cannot. */
  const giveHaptic = () => {
    if (vibration) tick(vibration === true ? undefined : vibration)
  }
  const press = (event: GestureResponderEvent) => {
    const result = onPress?.(event)
    if (disableOnPromise && isPromise(result)) void waitFor(result)
    giveHaptic()
  }
  const longPress = (event: GestureResponderEvent) => {
    onLongPress?.(event)
    giveHaptic()
  }
  const getStyle = ({ pressed }: PressableStateCallbackType) => [
    styles.button,
    hasOpacity && (pressed ? DIM_AT_ONCE : BRIGHTEN_SOFTLY),
    style,
    pressed && hasOpacity && { opacity: opacityPressed },
    pressed && stylePress,
  ]
  const hasOwnRole = holdsButtons || Boolean(rest.role ?? rest.accessibilityRole)
  const setView = useCallback(
    (view: View | null) => {
      if (hasOwnRole) pressBySpace(view)
      else markAsButton(view)
      if (holdsButtons) refuseFocus(view)
      if (typeof ref === 'function') ref(view)
      else if (ref) ref.current = view
    },
    [hasOwnRole, holdsButtons, ref],
  )

  return (
    <Pressable
      {...(hasOwnRole ? undefined : BUTTON_ROLE)}
      {...getDelays(hasOpacity || Boolean(stylePress ?? rest.onPressIn), delayLongPress)}
      {...rest}
      {...(holdsButtons && UNSPOKEN)}
      {...pressEnd}
      ref={setView}
      disabled={isPending || disabled}
      hitSlop={hitSlop}
      style={getStyle}
      onPress={event => !isReleasedOutside(event) && press(event)}
      // If there is a handler, a long press does not count as a press.
      onLongPress={onLongPress ? longPress : undefined}
    >
      {IS_WEB && hitSlop ? <View style={reachBeyond(hitSlop)} /> : null}
      {holdsButtons && rest.accessibilityLabel && !disabled ? (
        <SpokenButton label={rest.accessibilityLabel} onPress={() => press(undefined as never)} />
      ) : null}
      {children}
    </Pressable>
  )
})

const UNSPOKEN = { accessible: false, accessibilityLabel: undefined, role: 'none', tabIndex: -1 } as const

const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof value === 'object' && value !== null && 'then' in value && typeof value.then === 'function'

/** React Native's default for `delayLongPress`. */
const LONG_PRESS_MS = 500
const SWIPE_BEGINS_MS = 100

/**
 * React Native Web delays `pressed` by 50 ms by default. Visible feedback comes without delay. Without any, the delay
 * is longer, so that a finger that starts a swipe causes no render.
 */
function getDelays(hasFeedback: boolean, delayLongPress?: number | null) {
  if (hasFeedback || !IS_WEB) return { delayPressIn: 0, delayLongPress }
  return { delayPressIn: SWIPE_BEGINS_MS, delayLongPress: (delayLongPress ?? LONG_PRESS_MS) - SWIPE_BEGINS_MS }
}

// CSS properties, which only browsers know.
const DIM_AT_ONCE = { transitionDuration: '0s' } as ViewStyle
const BRIGHTEN_SOFTLY = { transitionProperty: 'opacity', transitionDuration: '0.2s' } as ViewStyle

/** React Native Web ignores `hitSlop`, so an empty child extends the area that takes touches. */
const reachBeyond = ({ left, top, right, bottom }: HitSlop): ViewStyle => ({
  position: 'absolute',
  left: -left,
  top: -top,
  right: -right,
  bottom: -bottom,
})

const styles = StyleSheet.create({
  // In browsers a long press would otherwise select the text, and a selection ends the press.
  button: { userSelect: 'none' } as ViewStyle,
})
