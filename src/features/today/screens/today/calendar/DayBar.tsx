import { memo, useEffect, useState } from 'react'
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
  const { itemWidth, isFirst, isLast, cornersLeft, cornersRight } = props
  const width = itemWidth - (isFirst ? END_GAP : 0) + (isLast ? -END_GAP : OVERLAP)
  const { progress, isMoving, missing } = useFill(props.progress)
  // A little further than its own width, or rounding leaves a speck of it in an empty bar.
  const way = width + 1
  const isRoundLeft = isFirst || (Boolean(progress) && !cornersLeft)
  const fill = [styles.fill, (isLast || !cornersRight) && styles.roundRight]
  return (
    <View
      style={[
        styles.track,
        { width, marginLeft: isFirst ? END_GAP : 0 },
        isRoundLeft && styles.roundLeft,
        isLast && styles.roundRight,
        isMoving && styles.window,
      ]}
    >
      {isMoving ? (
        <Animated.View style={[fill, { transform: [{ translateX: Animated.multiply(missing, -way) }] }]} />
      ) : progress ? (
        // Most bars never move, and a browser has less to do for each frame of a swipe without a window on each.
        <View style={[fill, isRoundLeft && styles.roundLeft, { width: Math.max(0, width - (1 - progress) * way) }]} />
      ) : null}
    </View>
  )
})

/** Slides when something was done. What has just been loaded is there at once, or whole weeks would move. */
function useFill(progress: number | null) {
  const [fill, setFill] = useState({ progress, isMoving: false })
  if (fill.progress !== progress) setFill({ progress, isMoving: fill.progress !== null })
  const [missing] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const toValue = 1 - (fill.progress ?? 0)
    if (!fill.isMoving) return missing.setValue(toValue)
    const slide = timing(missing, { toValue, duration: 300 })
    slide.start(({ finished }) => finished && setFill({ ...fill, isMoving: false }))
    return () => slide.stop()
  }, [fill, missing])
  return { ...fill, missing }
}

const styles = StyleSheet.create({
  track: { alignSelf: 'flex-start', height: HEIGHT, backgroundColor: COLORS.WHITE },
  roundLeft: { borderTopLeftRadius: HEIGHT / 2, borderBottomLeftRadius: HEIGHT / 2 },
  roundRight: { borderTopRightRadius: HEIGHT / 2, borderBottomRightRadius: HEIGHT / 2 },
  window: { overflow: 'hidden' },
  fill: { flex: 1, backgroundColor: COLORS.FADED_ORANGE },
})
