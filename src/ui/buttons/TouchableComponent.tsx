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
import { pressBySpace } from './press-by-keys'
import { SpokenButton } from './SpokenButton'
import { useHaptic } from './use-haptic'
import { usePendingPress } from './use-pending-press'
import { usePressEnd } from './use-press-end'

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
  /** Other buttons lie on it. Screen readers then meet it beside them, by its label, and not around them. */
  holdsButtons?: boolean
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
  holdsButtons = false,
  delayLongPress,
  ...rest
}: TouchableProps) {
  const tick = useHaptic()
  const [isPending, waitFor] = usePendingPress(delayWaitPromise, onChangeDisabledOnPromise)

  const pressEnd = usePressEnd(rest)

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
  const hasOwnRole = holdsButtons || Boolean(rest.role ?? rest.accessibilityRole)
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
      {...getDelays(hasOpacity || Boolean(stylePress ?? rest.onPressIn), delayLongPress)}
      {...rest}
      {...(holdsButtons && UNSPOKEN)}
      {...pressEnd}
      ref={setView}
      disabled={isPending || disabled}
      hitSlop={hitSlop}
      style={look}
      onPress={press}
      // With a handler for long presses a slow finger would no longer press.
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

/** What React Native takes for a long press when nobody says so. */
const LONG_PRESS_MS = 500
const SWIPE_BEGINS_MS = 100

/**
 * Browsers show a press 50 ms late if nobody asks for more haste. Where nothing is shown they wait longer, so that they
 * need not draw anything for a finger that only swipes.
 */
function getDelays(isSeen: boolean, delayLongPress?: number | null) {
  if (isSeen || !IS_WEB) return { delayPressIn: 0, delayLongPress }
  return { delayPressIn: SWIPE_BEGINS_MS, delayLongPress: (delayLongPress ?? LONG_PRESS_MS) - SWIPE_BEGINS_MS }
}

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
