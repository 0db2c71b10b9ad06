import { useState } from 'react'
import { Easing } from 'react-native'
import { between } from '@/ui/animations/between'
import { useFollowingValue } from '@/ui/animations/use-following-value'

const FADE = { duration: 300, easing: Easing.ease }

/** Cross-fades between two contents. Both are rendered only during the fade. */
export function useCrossFade(isSecond: boolean) {
  const [isSecondSettled, setIsSecondSettled] = useState(isSecond)
  const value = useFollowingValue(isSecond, { ...FADE, onReached: () => setIsSecondSettled(isSecond) })
  return {
    hasFirst: !isSecond || !isSecondSettled,
    hasSecond: isSecond || isSecondSettled,
    firstOpacity: between(value, 0, 0.6, 1, 0),
    secondOpacity: between(value, 0.4, 1),
  }
}
