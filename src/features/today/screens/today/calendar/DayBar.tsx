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
/** The gap before the first and after the last bar. */
const END_GAP = dw(6)
/** Days aren't whole pixels wide; without this a gap would show between two bars. */
const OVERLAP = 1

/** A day's progress. The bars of consecutive days join. */
export const DayBar = memo(function DayBar(props: Props) {
  const { itemWidth, isFirst, isLast, cornersLeft, cornersRight } = props
  const width = itemWidth - (isFirst ? END_GAP : 0) + (isLast ? -END_GAP : OVERLAP)
  const { progress, isMoving, missing } = useFill(props.progress)
  // One unit more than the width, otherwise rounding leaves a visible edge in an empty bar.
  const distance = width + 1
  const isRoundLeft = isFirst || (Boolean(progress) && !cornersLeft)
  const fill = [styles.fill, (isLast || !cornersRight) && styles.roundRight]
  return (
    <View
      style={[
        styles.track,
        { width, marginLeft: isFirst ? END_GAP : 0 },
        // The track of a moving fill clips it.
        (isMoving ? isRoundLeft : isFirst) && styles.roundLeft,
        isLast && styles.roundRight,
        isMoving && styles.window,
      ]}
    >
      {isMoving ? (
        <Animated.View style={[fill, { transform: [{ translateX: Animated.multiply(missing, -distance) }] }]} />
      ) : progress ? (
        // Most bars are never animated, and without clipping a browser has less to do during swipes.
        <View
          style={[fill, isRoundLeft && styles.roundLeft, { width: Math.max(0, width - (1 - progress) * distance) }]}
        />
      ) : null}
    </View>
  )
})

/** Animates changes, but not the first value, otherwise whole weeks would move after loading. */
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
