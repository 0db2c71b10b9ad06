import { memo, useCallback, type ReactNode, type Ref } from 'react'
import {
  Pressable,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type PressableStateCallbackType,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { IS_WEB } from '@/platform/device/os'
import type { HitSlop } from '@/ui/theme/hit-slops'
import { BUTTON_ROLE, markAsButton } from './button-role'
import type { HapticType } from './haptics'
import { pressBySpace } from './press-by-space'
import { useHaptic } from './use-haptic'
import { usePendingPress } from './use-pending-press'

export type TouchableProps = Omit<PressableProps, 'children' | 'style' | 'hitSlop' | 'onPress'> & {
  ref?: Ref<View>
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Dim while pressed. */
  hasOpacity?: boolean
  opacityPressed?: number
  /** Laid on top while pressed. */
  stylePress?: StyleProp<ViewStyle>
  /** May answer with a promise, see `disableOnPromise`. */
  onPress?: ((event: GestureResponderEvent) => unknown) | null
  /** True gives the usual tick, false none. */
  vibration?: boolean | HapticType
  /** Take no further press until the promise that `onPress` gave is settled, or `delayWaitPromise` has passed. */
  disableOnPromise?: boolean
  /** In milliseconds; 0 waits for ever. */
  delayWaitPromise?: number
  onChangeDisabledOnPromise?: ((isDisabled: boolean) => void) | null
  hitSlop?: HitSlop | null
}

/** Everything that can be pressed: dims at once, gives a tick, and can wait for what the press has started. */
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
  ...rest
}: TouchableProps) {
  const tick = useHaptic()
  const [isPending, waitFor] = usePendingPress(delayWaitPromise, onChangeDisabledOnPromise)

  const giveHaptic = () => {
    if (vibration) tick(vibration === true ? undefined : vibration)
  }
  const press = (event: GestureResponderEvent) => {
    const result = onPress?.(event)
    if (disableOnPromise && isPromise(result)) waitFor(result)
    giveHaptic()
  }
  const longPress = (event: GestureResponderEvent) => {
    onLongPress?.(event)
    giveHaptic()
  }
  const look = ({ pressed }: PressableStateCallbackType) => [
    hasOpacity && (pressed ? DIM_AT_ONCE : BRIGHTEN_SOFTLY),
    style,
    pressed && hasOpacity && { opacity: opacityPressed },
    pressed && stylePress,
  ]
  const hasOwnRole = Boolean(rest.role ?? rest.accessibilityRole)
  const setView = useCallback(
    (view: View | null) => {
      if (hasOwnRole) pressBySpace(view)
      else markAsButton(view)
      if (typeof ref === 'function') ref(view)
      else if (ref) ref.current = view
    },
    [hasOwnRole, ref],
  )

  return (
    <Pressable
      {...(hasOwnRole ? undefined : BUTTON_ROLE)}
      // Browsers would wait 50 ms before they show the press.
      {...PRESS_AT_ONCE}
      {...rest}
      ref={setView}
      disabled={isPending || disabled}
      hitSlop={hitSlop}
      style={look}
      onPress={press}
      // With a handler for long presses a slow finger would no longer press.
      onLongPress={onLongPress ? longPress : undefined}
    >
      {IS_WEB && hitSlop ? <View style={reachBeyond(hitSlop)} /> : null}
      {children}
    </Pressable>
  )
})

const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof value === 'object' && value !== null && 'then' in value && typeof value.then === 'function'

const PRESS_AT_ONCE = { delayPressIn: 0 }

// Known to browsers only.
const DIM_AT_ONCE = { transitionDuration: '0s' } as ViewStyle
const BRIGHTEN_SOFTLY = { transitionProperty: 'opacity', transitionDuration: '0.2s' } as ViewStyle

/** Browsers ignore hit slops, so an empty child takes the touches beside the control. */
const reachBeyond = ({ left, top, right, bottom }: HitSlop): ViewStyle => ({
  position: 'absolute',
  left: -left,
  top: -top,
  right: -right,
  bottom: -bottom,
})
