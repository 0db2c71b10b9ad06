import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { between } from '@/ui/animations/between'
import { HideableView } from '@/ui/animations/HideableView'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { HeadingContext } from '@/ui/text/Heading'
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
  const { height, handleLayout } = useGettingSize({ aroundChanges: true })

  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [-(height ?? 0) - SHADOW, 0] })
  // A page that is pulled down would uncover the bar at its place above the screen.
  const opacity = between(place, 0, 0.01)
  return (
    <HideableView
      isHidden={!isShown}
      onLayout={handleLayout}
      style={[styles.bar, { opacity: height === null ? 0 : opacity, transform: [{ translateY }] }]}
    >
      {/* Its title repeats that of the page, with which screen readers begin. */}
      <HeadingContext value={undefined}>{children}</HeadingContext>
    </HideableView>
  )
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } })
