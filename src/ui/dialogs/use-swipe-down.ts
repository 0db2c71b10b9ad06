import { useMemo, useState } from 'react'
import { Animated, PanResponder } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dh } from '@/ui/theme/dimensions'
import { isInsideScroller } from './touched-scroller'

/** A sheet closes if it is dragged at least this far or this fast. */
const MIN_DISTANCE = dh(100)
const MIN_SPEED = 0.5

/** The sheet follows the finger down, and returns if the parent does not close it. */
export function useSwipeDown(isEnabled: boolean, onSwiped: () => void) {
  const [pull] = useState(() => new Animated.Value(0))
  const canStart = useLatestCallback(() => isEnabled)
  const swiped = useLatestCallback(onSwiped)

  const { panHandlers } = useMemo(() => {
    const comeBack = () => Animated.spring(pull, { toValue: 0, bounciness: 0, useNativeDriver: NATIVE_DRIVER }).start()
    return PanResponder.create({
      onMoveShouldSetPanResponder: (event, { dx, dy }) =>
        canStart() && dy > 10 && dy > 2 * Math.abs(dx) && !isInsideScroller(event),
      onPanResponderMove: (_, { dy }) => pull.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        if (dy > MIN_DISTANCE || (dy > 0 && vy > MIN_SPEED)) swiped()
        comeBack()
      },
      onPanResponderTerminate: comeBack,
    })
  }, [pull, canStart, swiped])
  return { pull, panHandlers }
}
