import { useEffect, useState, type ReactNode } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'

/** Fades in once. With a new `key` what takes another one's place comes softly. */
export function Appearing({ children, duration = 300 }: { children: ReactNode; duration?: number }) {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const fade = timing(opacity, { toValue: 1, duration, easing: Easing.linear })
    fade.start()
    return () => fade.stop()
  }, [opacity, duration])
  return <Animated.View style={{ opacity }}>{children}</Animated.View>
}
