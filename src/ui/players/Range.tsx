/*
 * Turns a horizontal drag into values between `min` and `max` and draws the track, its filled part
 * and the thumb. While a finger is down, the held value replaces the `value` prop, so outside
 * progress cannot pull the thumb away. Each touch runs through start, any number of moves and
 * finish, and the parent hears of all three. Steps for assistive input take a shorter way, with
 * only a start and a finish.
 */
import { memo, useMemo, useRef, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { t } from '@/core/texts'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { createSteps } from './slider-steps'

type Tell = (value: number) => void

type Props = {
  min?: number
  max?: number
  value?: number
  /** For screen readers. */
  valueText?: string
  styleTrack?: StyleProp<ViewStyle>
  styleProgress?: StyleProp<ViewStyle>
  styleThumb?: StyleProp<ViewStyle>
  onChangeValueStart?: Tell
  onChangeValue?: Tell
  onChangeValueFinish?: Tell
}

/** Smaller changes are ignored, because each one makes a video seek. */
const LEAST_CHANGE = 0.3
/** Space above and below the thin line that takes touches too. */
const TOUCH_PADDING = dw(15)

/** A horizontal slider. */
export const Range = memo(function Range(props: Props) {
  const { min = 0, max = 100, value = 0, valueText, styleTrack, styleProgress, styleThumb } = props
  const { onChangeValueStart, onChangeValue, onChangeValueFinish } = props
  // Null means that nobody is dragging and the `value` prop is shown.
  const [held, setHeld] = useState<number | null>(null)
  // The last value shown by a touch. It is a ref because the handlers need it at once, before
  // React has rendered the new `held`.
  const latest = useRef(value)
  // Stays 0 until the first layout; `toValue` copes with that.
  const width = useRef(0)

  const show = (next: number) => {
    latest.current = next
    setHeld(next)
  }
  const start = useLatestCallback((x: number) => {
    show(toValue(x, width.current, min, max))
    onChangeValueStart?.(latest.current)
  })
  const move = useLatestCallback((x: number) => {
    const next = toValue(x, width.current, min, max)
    // Compares with the last value told, not with the last touch, so slow movement adds up. From
    // 10, a move to 10.2 is dropped and the next one to 10.4 is told.
    if (Math.abs(next - latest.current) <= LEAST_CHANGE) return
    show(next)
    onChangeValue?.(next)
  })
  // Tells the exact place of release, even if the last small move was ignored. The prop takes over
  // again from here.
  const finish = useLatestCallback((x: number) => {
    setHeld(null)
    onChangeValueFinish?.(toValue(x, width.current, min, max))
  })
  // Pairs `onBegin` with `onFinalize`, which also run for a touch that never becomes a drag. A
  // plain tap therefore jumps to its place, and a start is not left without a finish. The gesture
  // is memoized so that the renders during a drag do not replace it.
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        // Less than in `GestureCloseWrapper`, so that dragging the slider does not close the page.
        .minDistance(1)
        .onBegin(({ x }) => start(x))
        .onUpdate(({ x }) => move(x))
        .onFinalize(({ x }) => finish(x)),
    [start, move, finish],
  )

  // Counts from the `value` prop and keeps the result in range: with a maximum of 60, a step of 5
  // from 58 gives 60.
  const steps = createSteps(by => {
    onChangeValueStart?.(value)
    onChangeValueFinish?.(Math.min(max, Math.max(min, value + by)))
  })

  const percent = ((held ?? value) - min) / (max - min)
  // An empty range gives 0 / 0, which is NaN, and `|| 0` turns that into an empty track. The
  // limits keep the thumb on the track when the value lies outside the range.
  const filled = `${100 * Math.min(1, Math.max(0, percent || 0))}%` as const
  return (
    <GestureDetector gesture={pan} touchAction="none">
      <View
        {...steps}
        role="slider"
        aria-label={t('CONTROLS.POSITION')}
        aria-valuemin={Math.floor(min)}
        aria-valuemax={Math.max(0, Math.floor(max))}
        aria-valuenow={Math.floor(held ?? value)}
        aria-valuetext={valueText}
        style={styles.area}
        // Keeps the touch from pressables behind the slider.
        onStartShouldSetResponder={() => true}
        onLayout={event => void (width.current = event.nativeEvent.layout.width)}
      >
        <View style={[styles.track, styleTrack]}>
          <View style={[styles.progress, styleProgress, { width: filled }]}>
            <View style={[styles.thumb, styleThumb]} />
          </View>
        </View>
      </View>
    </GestureDetector>
  )
})

/**
 * Maps a touch to a value: x 50 on a width of 200 with a range of 0 to 60 gives 15. Touches beyond
 * the ends give `min` or `max`. With a width of 0 the division gives NaN or an infinite number,
 * and the result still stays within the range.
 */
function toValue(x: number, width: number, min: number, max: number) {
  const value = (x / width) * (max - min) + min
  return value > max ? max : Math.max(min, value || 0)
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center', paddingVertical: TOUCH_PADDING },
  track: { height: dh(5), borderRadius: dh(2.5), backgroundColor: COLORS.DUST_STORM },
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: '100%',
    borderRadius: dh(2.5),
    backgroundColor: COLORS.BLUE_GREEN,
  },
  thumb: {
    width: dw(17),
    height: dw(17),
    marginRight: dw(-8.5),
    borderRadius: dw(8.5),
    backgroundColor: COLORS.BLUE_GREEN,
  },
})
