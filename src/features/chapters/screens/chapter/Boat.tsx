import { useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import type { CoursePage } from '@/features/courses/state/page-records'
import { sequence, timing } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { useRepeatedAnimation } from '@/ui/animations/use-repeated-animation'
import { dw } from '@/ui/theme/dimensions'

const QUIET_PAGES: CoursePage['type'][] = ['selector', 'week_days', 'loader']
const SAIL_MS = 600
const FADE_MS = 300
const BOB_MS = 1200

type Props = {
  page: CoursePage
  /** There is enough space for it below the content. */
  hasSpace: boolean
  /** Progress of the chapter, from 0 to 1. */
  progress: number
}

/** A boat at the bottom of pages with little content. Its position shows the progress. */
export function Boat({ page, hasSpace, progress }: Props) {
  const isShown = hasSpace && QUIET_PAGES.includes(page.type)
  const place = useFollowingValue(progress, { duration: isMotionReduced() ? 0 : SAIL_MS, easing: Easing.ease })
  const opacity = useFollowingValue(isShown, { from: 0, duration: FADE_MS })
  const [height] = useState(() => new Animated.Value(0))

  const isBobbing = page.type === 'loader'
  useRepeatedAnimation(() => {
    const swing = { duration: BOB_MS, easing: Easing.inOut(Easing.ease) }
    return isBobbing
      ? sequence([timing(height, { ...swing, toValue: 1 }), timing(height, { ...swing, toValue: 0 })])
      : null
  }, [isBobbing, height])

  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, dw(196)] })
  const translateY = height.interpolate({ inputRange: [0, 1], outputRange: [0, dw(-2)] })
  return (
    <Animated.Image
      aria-hidden
      source={require('./boat.png')}
      style={[styles.boat, { opacity, transform: [{ translateX }, { translateY }] }]}
    />
  )
}

const styles = StyleSheet.create({
  boat: { position: 'absolute', bottom: dw(4), left: dw(4), width: dw(96), height: dw(64), pointerEvents: 'none' },
})
