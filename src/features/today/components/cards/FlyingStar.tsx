import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { dw } from '@/ui/theme/dimensions'
import { MILESTONE_SIZE, MilestoneComponent } from '../MilestoneComponent'
import { LANDING, TAKE_OFF, type useMilestone } from './use-milestone'

type Props = {
  milestone: ReturnType<typeof useMilestone>
  /** The star's scale when it appears, at its largest and before it flies off. */
  scales: [number, number, number]
  /** Width of the small star in its card. */
  smallWidth: number
}

type Flight = { x: number; y: number; scale: number }

const LARGE_WIDTH = dw(85)
const POPPED = TAKE_OFF / 2.5

/**
 * Celebrates a new milestone: a big star appears over the habit's picture, then flies to the small star and replaces
 * it.
 */
export function FlyingStar({ milestone, scales, smallWidth }: Props) {
  const { progress, getSmallStar } = milestone
  const star = useRef<View>(null)
  const [flight, setFlight] = useState<Flight>({ x: 0, y: 0, scale: 1 })

  useEffect(() => {
    let isWanted = true
    star.current?.measureInWindow((x, y, width, height) =>
      getSmallStar()?.measureInWindow((toX, toY, toWidth, toHeight) => {
        // Cards next to the centred one are scaled down, so distances on the screen are converted to the card's own
        // units.
        const cardScale = toWidth / smallWidth || 1
        const distance = (from: number, size: number, to: number, toSize: number) =>
          (to + toSize / 2 - from - size / 2) / cardScale
        if (!isWanted) return
        setFlight({
          x: distance(x, width, toX, toWidth),
          y: distance(y, height, toY, toHeight),
          scale: smallWidth / LARGE_WIDTH,
        })
      }),
    )
    return () => {
      isWanted = false
    }
  }, [getSmallStar, smallWidth])

  const [first, largest, rest] = scales
  const style = useMemo(() => {
    const fly = (to: number) => interpolate(progress, [TAKE_OFF, LANDING], [0, to])
    const scale = interpolate(
      progress,
      [0, 0.9 * POPPED, POPPED, TAKE_OFF, LANDING],
      [first, largest, rest, rest, flight.scale],
    )
    const rotate = progress.interpolate({
      inputRange: [0, 0.75 * TAKE_OFF],
      outputRange: ['0deg', '720deg'],
      extrapolate: 'clamp',
    })
    return {
      opacity: interpolate(progress, [0, POPPED], [0, 1]),
      transform: [{ translateX: fly(flight.x) }, { translateY: fly(flight.y) }, { scale }, { rotate }],
    }
  }, [progress, first, largest, rest, flight])

  return (
    <View ref={star} style={styles.place}>
      <Animated.View style={style}>
        <MilestoneComponent isActive count={milestone.nextMilestone} size={MILESTONE_SIZE.L} />
      </Animated.View>
    </View>
  )
}

const interpolate = (value: Animated.Value, inputRange: number[], outputRange: number[]) =>
  value.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
