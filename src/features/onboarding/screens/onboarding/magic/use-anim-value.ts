import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { getMagicDurationLoadMs } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { delay, parallel, sequence, timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'

/**
 * The progress of the plan from 0 to 1, as two values: one with the native driver, and one for everything that doesn't
 * support it.
 */
export function useAnimValue(onEnded: () => void, wait: number) {
  const duration = useAppSelector(getMagicDurationLoadMs)
  const [values] = useState(() => ({ animValue: new Animated.Value(0), animValueNative: new Animated.Value(0) }))
  const controller = useAnimationController()
  const run = useEffectEvent(async () => {
    const config = { toValue: 1, duration, easing: Easing.linear }
    const progress = parallel([
      timing(values.animValue, { ...config, useNativeDriver: false }),
      timing(values.animValueNative, config),
    ])
    const { finished } = await controller.start(sequence([wait > 0 && delay(wait), progress]))
    if (finished) onEnded()
  })
  useEffect(() => void run(), [])
  return values
}
