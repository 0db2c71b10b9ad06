/*
 * Draws a bar by sliding a fill of full width into a clipped track from the left. The track
 * measures itself first, and the fill appears only once that width is known.
 */
import { memo, useState } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'

export const STATUS = { WATCHED: 0, ACTIVE: 1, UNWATCHED: 2 } as const

type Props = {
  status: (typeof STATUS)[keyof typeof STATUS]
  /** Progress of the active bar, from 0 to 1. */
  animProgress?: Animated.Value
  backgroundStyle?: StyleProp<ViewStyle>
  progressStyle?: StyleProp<ViewStyle>
}

/** The progress bar of one slide. */
export const StoriesProgressBar = memo(function StoriesProgressBar(props: Props) {
  const { status, animProgress, backgroundStyle, progressStyle } = props
  const [width, setWidth] = useState(0)
  // On a track 100 wide, a progress of 0.25 gives an offset of -75, so a quarter of the fill is
  // visible. Without animProgress the offset is 0 and the bar is full, as a watched slide needs.
  const translateX = animProgress?.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] }) ?? 0
  return (
    <View style={[styles.track, backgroundStyle]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {status !== STATUS.UNWATCHED && width > 0 && (
        <Animated.View style={[styles.fill, progressStyle, { width, transform: [{ translateX }] }]} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  track: {
    flex: 1,
    height: dh(4),
    margin: dh(2),
    borderRadius: dh(2),
    overflow: 'hidden',
    backgroundColor: getColorAlpha(COLORS.WHITE, 0.4),
  },
  fill: { height: dh(4), borderRadius: dh(2), backgroundColor: COLORS.WHITE },
})
