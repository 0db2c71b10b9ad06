/*
 * Draws a ring with a draggable point and turns the place of a finger around its centre into a
 * value. An invisible round area, larger than the ring, takes the touches, so their coordinates
 * have to be shifted before they are used. While dragging, the local value wins over the `value`
 * prop. The parent hears one start, then the moves, then one end with the final value.
 */
import { memo, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { CircularProgress } from '@/ui/pictures/CircularProgress'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { getEnd, getPercent, getValueAt } from './round-slider'
import { createSteps } from './slider-steps'

type Props = {
  value?: number
  min?: number
  max?: number
  /** Diameter of the ring. */
  size?: number
  /** Of the ring's line. */
  width?: number
  sizePoint?: number
  /** How far outside the ring a drag can start. */
  hitSlop?: number
  isDisabled?: boolean
  /** For screen readers. */
  label?: string
  valueText?: string
  onStart?: () => void
  onMove?: (value: number) => void
  onEnd?: (value: number) => void
}

/** A circular slider. It fills clockwise from the top. */
export const SliderCircle = memo(function SliderCircle(props: Props) {
  const { min = 0, max = 100, size = dw(160), width = dw(6), sizePoint = dw(20), hitSlop = dw(60) } = props
  const { value = 0, isDisabled = false, label, valueText, onStart, onMove, onEnd } = props
  // Null when no drag is going on; the `value` prop is shown then.
  const [dragged, setDragged] = useState<number | null>(null)
  const percent = getPercent(dragged ?? value, { min, max })
  // The radius lies a little inside the outer edge, to bring the point onto the line: a size of
  // 160 and a width of 6 give 78.
  const end = getEnd(percent, size / 2 - width / 3)

  // Touches are measured from the corner of the touch area, which begins `hitSlop` outside the
  // ring. With a size of 160 and a slop of 60, the middle of the area is at 140, and 140 - 60 = 80
  // is the middle of the ring.
  const drag = useLatestCallback((x: number, y: number, tell?: (value: number) => void) => {
    const next = getValueAt(x - hitSlop, y - hitSlop, { size, min, max })
    setDragged(next)
    tell?.(next)
  })
  const start = useLatestCallback(() => onStart?.())
  const move = useLatestCallback((next: number) => onMove?.(next))
  // Runs inside `drag`, just after that has set `dragged`. The null set here comes later and wins,
  // so the point follows the prop again after the release.
  const finish = useLatestCallback((next: number) => {
    setDragged(null)
    onEnd?.(next)
  })
  // Uses `onStart` and `onEnd`, which need a real drag, so a mere tap on the ring or in the wide
  // area around it changes nothing. In `Range` a tap does count.
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .enabled(!isDisabled)
        // Less than in `GestureCloseWrapper`, so that dragging the slider does not close the page.
        .minDistance(2)
        .onStart(({ x, y }) => {
          // Comes before the first move, so that the parent can pause before it is told a new
          // place.
          start()
          drag(x, y, move)
        })
        .onUpdate(({ x, y }) => drag(x, y, move))
        .onEnd(({ x, y }) => drag(x, y, finish)),
    [isDisabled, start, drag, move, finish],
  )

  // A step makes the same calls as a short drag without moves. In the podcast player that means
  // pause, seek and play: from 12, a step of 5 seeks to 17.
  const steps = createSteps(by => {
    onStart?.()
    onEnd?.(Math.min(max, Math.max(min, value + by)))
  })
  // The slop lies on both sides: 160 + 2 * 60 = 280. With a point of 20 the area starts at 10 - 60
  // = -50, so its centre is at 90, the same as that of the padded box, which is 180 wide. Change
  // these offsets only together.
  const reach = size + 2 * hitSlop
  return (
    <View style={{ width: size + sizePoint, height: size + sizePoint, padding: sizePoint / 2 }}>
      <CircularProgress
        size={size}
        width={width}
        fill={percent}
        duration={0}
        tintColor={COLORS.BLUE_GREEN}
        backgroundColor={COLORS.DAWN_PINK}
      />
      {!isDisabled && (
        <View
          style={[
            styles.point,
            { width: sizePoint, height: sizePoint, borderRadius: sizePoint / 2 },
            { left: size / 2, top: size / 2, transform: [{ translateX: end.x }, { translateY: end.y }] },
          ]}
        />
      )}
      <GestureDetector gesture={pan} touchAction={isDisabled ? 'auto' : 'none'}>
        <View
          {...(!isDisabled && steps)}
          role="slider"
          aria-label={label}
          aria-valuemin={Math.floor(min)}
          aria-valuemax={Math.floor(max)}
          aria-valuenow={Math.floor(dragged ?? value)}
          aria-valuetext={valueText}
          aria-disabled={isDisabled}
          style={[
            styles.reach,
            { left: sizePoint / 2 - hitSlop, top: sizePoint / 2 - hitSlop, width: reach, height: reach },
            { borderRadius: reach / 2, pointerEvents: isDisabled ? 'none' : 'auto' },
            // The browser's mark of the focus lies around the ring, not around all that takes touches.
            { outlineOffset: sizePoint - hitSlop },
          ]}
        />
      </GestureDetector>
    </View>
  )
})

const styles = StyleSheet.create({
  point: { position: 'absolute', borderWidth: dw(2), borderColor: COLORS.WHITE, backgroundColor: COLORS.BLUE_GREEN },
  reach: { position: 'absolute' },
})
