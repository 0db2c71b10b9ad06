import { memo, useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'

type Props = {
  itemWidth: number
  /** Null until it is known. */
  progress: number | null
  isFirst: boolean
  isLast: boolean
  cornersLeft: boolean
  cornersRight: boolean
}

const HEIGHT = dh(4, true)
/** How far the whole strip of bars stays off its first and last day's edge. */
const END_GAP = dw(6)
/** Days are no whole pixels wide; without this a hair of the background would show between two bars. */
const OVERLAP = 1

/** How much of a day is done. The bars of neighbouring days make one strip. */
export const DayBar = memo(function DayBar(props: Props) {
  const { itemWidth, progress, isFirst, isLast, cornersLeft, cornersRight } = props
  const width = itemWidth - (isFirst ? END_GAP : 0) + (isLast ? -END_GAP : OVERLAP)
  const fill = useFill(progress)
  // A little further than its own width, or rounding leaves a speck of it in an empty bar.
  const translateX = fill.interpolate({ inputRange: [0, 1], outputRange: [-width - 1, 0] })
  const isRoundLeft = isFirst || (Boolean(progress) && !cornersLeft)
  return (
    <View
      style={[
        styles.track,
        { width, marginLeft: isFirst ? END_GAP : 0 },
        isRoundLeft && styles.roundLeft,
        isLast && styles.roundRight,
      ]}
    >
      <Animated.View
        style={[styles.fill, isLast || !cornersRight ? styles.roundRight : null, { transform: [{ translateX }] }]}
      />
    </View>
  )
})

/** Slides when something was done. What has just been loaded is there at once, or whole weeks would move. */
function useFill(progress: number | null) {
  const [value] = useState(() => new Animated.Value(progress ?? 0))
  const former = useRef(progress)
  useEffect(() => {
    const isLoaded = former.current === null
    if (progress === former.current) return
    former.current = progress
    if (isLoaded) return value.setValue(progress ?? 0)
    const slide = timing(value, { toValue: progress ?? 0, duration: 300 })
    slide.start()
    return () => slide.stop()
  }, [progress, value])
  return value
}

const styles = StyleSheet.create({
  track: { alignSelf: 'flex-start', height: HEIGHT, overflow: 'hidden', backgroundColor: COLORS.WHITE },
  roundLeft: { borderTopLeftRadius: HEIGHT / 2, borderBottomLeftRadius: HEIGHT / 2 },
  roundRight: { borderTopRightRadius: HEIGHT / 2, borderBottomRightRadius: HEIGHT / 2 },
  fill: { flex: 1, backgroundColor: COLORS.FADED_ORANGE },
})
