import { useEffect, useState } from 'react'
import { StyleSheet, View, type Animated } from 'react-native'
import { Vector } from '@/platform/vector-animation/Vector'
import type { VectorData } from '@/platform/vector-animation/types'
import { dw } from '@/ui/theme/dimensions'
import { PercentTextComponent } from './PercentTextComponent'

/** Pairs of elapsed time and percentage. The progress is uneven on purpose, so that it doesn't look like a timer. */
const PERCENTS = [
  [0, 0],
  [0.215, 35],
  [0.415, 46],
  [0.515, 66],
  [0.627, 69],
  [0.915, 85],
  [1, 100],
]

function getPercent(progress: number) {
  const next = Math.max(
    1,
    PERCENTS.findIndex(([time]) => time >= progress),
  )
  const [[from, start], [to, end]] = [PERCENTS[next - 1], PERCENTS[next]]
  return Math.round(start + ((progress - from) / (to - from)) * (end - start))
}

/** A progress ring with the percentage below it. */
export function CircleProgress({ animValue }: { animValue: Animated.Value }) {
  const [circle, setCircle] = useState<VectorData | null>(null)
  const [percent, setPercent] = useState(0)
  useEffect(() => {
    const listener = animValue.addListener(({ value }) => setPercent(getPercent(value)))
    return () => animValue.removeListener(listener)
  }, [animValue])
  useEffect(() => {
    import('../../../../../../assets/animations/plan-circle.json').then(
      file => setCircle(file.default),
      () => undefined, // the percentage is enough
    )
  }, [])
  return (
    <View style={styles.content}>
      <View style={styles.circle}>
        {circle && <Vector source={circle} progress={animValue} style={styles.drawing} />}
      </View>
      <PercentTextComponent progress={percent} />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  circle: { width: dw(220), height: dw(220), pointerEvents: 'none' },
  drawing: { width: '100%', height: '100%' },
})
