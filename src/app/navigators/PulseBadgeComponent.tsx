import { Animated, StyleSheet } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

/** The dot on Discover: there is something new since it was last open. */
export function PulseBadgeComponent() {
  const { lastOpening, lastFeedUpdate } = useAppSelector(state => state.insight)
  // Both are written from the year down to the second, so they can be compared as texts.
  const isWanted = !lastOpening || !lastFeedUpdate || lastOpening < lastFeedUpdate
  const value = useFollowingValue(isWanted, { from: 0, duration: 600, delay: isWanted ? 600 : 0 })
  const scale = value.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0, 1.4, 1] })
  return <Animated.View style={[styles.dot, { transform: [{ scale }] }]} />
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: -dw(3),
    width: dw(8),
    height: dw(8),
    borderRadius: dw(4),
    backgroundColor: COLORS.BROWNISH_ORANGE,
  },
})
