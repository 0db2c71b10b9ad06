import type { ReactNode } from 'react'
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'

type Props = { children: ReactNode; duration?: number; style?: StyleProp<ViewStyle> }

/** Fades in its children on mount. Use a new `key` to fade in replaced content. */
export function Appearing({ children, duration = 300, style }: Props) {
  const opacity = useFollowingValue(1, { from: 0, duration, easing: Easing.linear })
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}
