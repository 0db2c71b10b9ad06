/*
 * Draws a bar that follows the habit's progress in the store. The animated value moves a fill as
 * wide as the window, while the accessible value is taken from the progress itself and so doesn't
 * wait for the animation.
 */
import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getDailyHabitItem, progressOf } from '@/features/courses/state/daily-selectors'
import { between } from '@/ui/animations/between'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { COLORS } from '@/ui/theme/colors'
import { dw, WINDOW } from '@/ui/theme/dimensions'

type Props = {
  userHabitId: number
  /** "YYYY-MM-DD" */
  day: string
}

/** A progress bar across the sheet: how much of the habit is done on the day. */
export const AnimatedProgressContainerComponent = memo(function AnimatedProgressContainerComponent(props: Props) {
  const { userHabitId, day } = props
  const progress = useAppSelector(state => progressOf(getDailyHabitItem(state, { date: day, userHabitId })))
  const value = useFollowingValue(progress, { duration: 300 })
  // At 0 the fill lies wholly to the left of the window, at 1 it covers it. With a width of 400, a
  // progress of 0.25 gives -300 and leaves 100 in sight; the track clips the rest.
  const translateX = between(value, 0, 1, -WINDOW.width, 0)
  return (
    <View
      role="progressbar"
      aria-label={t('CONTROLS.PROGRESS')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      style={styles.track}
    >
      <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />
    </View>
  )
})

const styles = StyleSheet.create({
  track: { height: dw(6), overflow: 'hidden', backgroundColor: COLORS.LIGHT_PEACH },
  fill: { width: WINDOW.width, height: '100%', backgroundColor: COLORS.DUSTY_ORANGE },
})
