import { useLayoutEffect, useRef, type ReactNode } from 'react'
import { Animated, StyleSheet, type View } from 'react-native'
import { between } from '@/ui/animations/between'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { setInert } from '@/ui/lists/set-inert'
import { useGettingSize } from '@/ui/hooks/use-getting-size'

type Props = {
  isShown: boolean
  /** How long it slides. */
  duration?: number
  children: ReactNode
}

/** The height of the shadow below the bar, which has to leave the screen too. */
const SHADOW = 10

/** Slides a bar in from above and out again. */
export function DroppingBar({ isShown, duration = 250, children }: Props) {
  const place = useFollowingValue(isShown, { duration })
  const view = useRef<View>(null)
  useLayoutEffect(() => setInert(view.current, !isShown), [isShown])
  const { height, handleLayout } = useGettingSize({ aroundChanges: true })

  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [-(height ?? 0) - SHADOW, 0] })
  // A page that is pulled down would uncover the bar at its place above the screen.
  const opacity = between(place, 0, 0.01)
  return (
    <Animated.View
      ref={view}
      aria-hidden={!isShown}
      onLayout={handleLayout}
      style={[
        styles.bar,
        {
          opacity: height === null ? 0 : opacity,
          pointerEvents: isShown ? 'auto' : 'none',
          transform: [{ translateY }],
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } })
