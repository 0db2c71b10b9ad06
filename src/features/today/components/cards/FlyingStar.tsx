import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { dw } from '@/ui/theme/dimensions'
import { MILESTONE_SIZE, MilestoneComponent } from '../MilestoneComponent'
import { LANDING, TAKE_OFF } from './use-milestone'

type Props = {
  /** The number of days in the star. */
  count: number
  /** Of the whole celebration, from 0 to 1. */
  progress: Animated.Value
  /** Its scale when it appears, at its largest and at rest. */
  scales: [number, number, number]
  getSmallStar: () => View | null
  /** Width of the small star in its card. */
  smallWidth: number
}

type Way = { x: number; y: number; scale: number }

const LARGE_WIDTH = dw(85)
const POPPED = TAKE_OFF / 2.5

/** A new milestone: a big star spins up over the habit's picture, flies to the place of the small one and becomes it. */
export function FlyingStar({ count, progress, scales, getSmallStar, smallWidth }: Props) {
  const star = useRef<View>(null)
  const [way, setWay] = useState<Way>({ x: 0, y: 0, scale: 1 })

  useEffect(() => {
    let isWanted = true
    star.current?.measureInWindow((x, y, width, height) =>
      getSmallStar()?.measureInWindow((toX, toY, toWidth, toHeight) => {
        // A card beside the middle is drawn smaller, and the way within it is longer than what the screen shows.
        const shrunk = toWidth / smallWidth || 1
        const between = (from: number, size: number, to: number, toSize: number) =>
          (to + toSize / 2 - from - size / 2) / shrunk
        if (!isWanted) return
        setWay({
          x: between(x, width, toX, toWidth),
          y: between(y, height, toY, toHeight),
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
    const fly = (to: number) => along(progress, [TAKE_OFF, LANDING], [0, to])
    const scale = along(progress, [0, 0.9 * POPPED, POPPED, TAKE_OFF, LANDING], [first, largest, rest, rest, way.scale])
    const rotate = progress.interpolate({
      inputRange: [0, 0.75 * TAKE_OFF],
      outputRange: ['0deg', '720deg'],
      extrapolate: 'clamp',
    })
    return {
      opacity: along(progress, [0, POPPED], [0, 1]),
      transform: [{ translateX: fly(way.x) }, { translateY: fly(way.y) }, { scale }, { rotate }],
    }
  }, [progress, first, largest, rest, way])

  return (
    <View ref={star} style={styles.place}>
      <Animated.View style={style}>
        <MilestoneComponent isActive count={count} size={MILESTONE_SIZE.L} />
      </Animated.View>
    </View>
  )
}

const along = (value: Animated.Value, inputRange: number[], outputRange: number[]) =>
  value.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
