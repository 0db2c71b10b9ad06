import { useEffect, useState, type ReactNode } from 'react'
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native'
import { timing } from '@/ui/animations/combinators'

type Props = { children: ReactNode; duration?: number; style?: StyleProp<ViewStyle> }

/** Fades in its children on mount. Use a new `key` to fade in replaced content. */
export function Appearing({ children, duration = 300, style }: Props) {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const fade = timing(opacity, { toValue: 1, duration, easing: Easing.linear })
    fade.start()
    return () => fade.stop()
  }, [opacity, duration])
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}
