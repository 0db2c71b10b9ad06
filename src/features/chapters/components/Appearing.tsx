import { useEffect, useState, type ReactNode } from 'react'
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native'
import { timing } from '@/ui/animations/combinators'

type Props = { children: ReactNode; duration?: number; style?: StyleProp<ViewStyle> }

/** Fades in once. With a new `key` what takes another one's place comes softly. */
export function Appearing({ children, duration = 300, style }: Props) {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const fade = timing(opacity, { toValue: 1, duration, easing: Easing.linear })
    fade.start()
    return () => fade.stop()
  }, [opacity, duration])
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}
