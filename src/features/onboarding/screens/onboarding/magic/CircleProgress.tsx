import { useEffect, useState } from 'react'
import { StyleSheet, View, type Animated } from 'react-native'
import { Vector } from '@/platform/vector-animation/Vector'
import type { VectorData } from '@/platform/vector-animation/types'
import { dw } from '@/ui/theme/dimensions'
import { PercentTextC } from './PercentTextComponent'

/** The plan does not grow evenly: that would look like a clock. */
const PERCENTS = {
  inputRange: [0, 0.215, 0.415, 0.515, 0.627, 0.915, 1],
  outputRange: [0, 35, 46, 66, 69, 85, 100],
}

/** A ring that fills, and the percents below it. */
export function CircleProgress({ animValue }: { animValue: Animated.Value }) {
  const [circle, setCircle] = useState<VectorData | null>(null)
  const [percents] = useState(() => animValue.interpolate(PERCENTS))
  useEffect(() => {
    import('../../../../../../assets/animations/plan-circle.json').then(
      file => setCircle(file.default),
      () => undefined, // the percents tell enough
    )
  }, [])
  return (
    <View style={styles.content}>
      <View style={styles.circle}>
        {circle && <Vector source={circle} progress={animValue} style={styles.drawing} />}
      </View>
      <PercentTextC progress={percents as unknown as number} />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  circle: { width: dw(220), height: dw(220), pointerEvents: 'none' },
  drawing: { width: '100%', height: '100%' },
})
