/*
 * Draws the inside of a habit's card in the grid and animates it between two states. While the day
 * is open, the milestone badge sits in the lower right corner; once the day is done and any
 * celebration is over, the badge moves up and the statistics button grows in its place. One
 * animated value drives both movements, so they stay in step. The flying star is mounted just for
 * the time of a celebration.
 */
import { memo } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectDailyHabitProgress } from '@/features/courses/state/daily-selectors'
import { selectActiveDayIsFuture } from '@/features/habits/state/calendar-selectors'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { between } from '@/ui/animations/between'
import { HideableView } from '@/ui/animations/HideableView'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_5 } from '@/ui/theme/hit-slops'
import { createShadow } from '@/ui/theme/shadow'
import { FlyingStar } from '../cards/FlyingStar'
import { RoutineImageComponent } from '../cards/RoutineImageComponent'
import { useMilestone } from '../cards/use-milestone'
import { useOpenStatistics } from '../cards/use-open-statistics'
import { HabitImgComponent } from '../HabitImgComponent'
import { MILESTONE_SIZE, MilestoneComponent } from '../MilestoneComponent'
import { useMilestoneData } from '../use-milestone-data'

/** The content of a small card: picture, milestone and, once the day is done, a button for the statistics. */
export const MainHabitComponent = memo(function MainHabitComponent({ userHabit }: { userHabit: TodayHabit }) {
  const { id, icon_active, icon_inactive } = userHabit
  const isFuture = useAppSelector(selectActiveDayIsFuture)
  // Progress is a fraction, and the day counts as done at exactly 1.
  const isDayDone = useAppSelector(state => selectDailyHabitProgress(state, { userHabitId: id }) === 1)
  const isRoutine = userHabitIsRoutine(userHabit)
  const milestone = useMilestone(id, isRoutine ? 0.3 : 0, true)
  const { milestonesDays } = useMilestoneData(id)
  const { handleJourneyPress } = useOpenStatistics(userHabit)

  // A habit that is due on the chosen day still looks inactive if that day is in the future.
  const isActive = userHabit.isActiveDay && !isFuture
  // Before a first milestone is reached, the badge shows the first one to aim for. With no current
  // milestone and days [3, 7] it shows 3, drawn as not reached. If the list is empty too, the
  // count is undefined and there is no badge.
  const count = milestone.currentMilestone ?? milestonesDays[0]
  const isReached = userHabit.isActiveDay && milestone.currentMilestone !== null
  // Waits for the celebration to end, so that the badge doesn't leave the corner while the star is
  // flying.
  const isDone = isDayDone && !milestone.isCelebrating
  const done = useFollowingValue(isDone, { duration: 300, easing: Easing.ease })
  // From not done to done the badge rises by 80 units, from 2 below its corner to 78 above it, and
  // shrinks to 0.84. The shift to the right stays at 2 throughout.
  const badgeMotion = [
    { translateX: dw(2) },
    { translateY: between(done, 0, 1, dw(2), dw(-78)) },
    { scale: between(done, 0, 1, 1, 0.84) },
  ]

  // The view around the badge's star has `collapsable={false}` because the milestone hook holds a
  // ref to it, and Android may otherwise remove a view that only wraps others. The star comes last
  // so that it is drawn above the picture, the badge and the button.
  return (
    <View style={styles.face}>
      <Animated.View style={[styles.picture, milestone.styleIcon]}>
        {isRoutine ? (
          <RoutineImageComponent
            hideGradient
            iconActive={icon_active}
            iconInactive={icon_inactive}
            isActive={isActive}
            style={styles.routine}
          />
        ) : (
          <HabitImgComponent iconActive={icon_active} iconInactive={icon_inactive} isActive={isActive} />
        )}
      </Animated.View>
      {count === undefined ? null : (
        <Animated.View style={[styles.corner, styles.badge, { transform: badgeMotion }]}>
          <View ref={star => milestone.setSmallStar(star, 0)} collapsable={false}>
            <MilestoneComponent isActive={isReached} count={count} size={MILESTONE_SIZE.S_SHADOW} />
          </View>
        </Animated.View>
      )}
      <HideableView isHidden={!isDone} style={[styles.corner, styles.statsPlace, { transform: [{ scale: done }] }]}>
        <TouchableComponent
          accessibilityLabel={t('CONTROLS.STATISTICS')}
          style={styles.stats}
          hasOpacity={false}
          hitSlop={HIT_SLOP_5}
          onPress={handleJourneyPress}
        >
          <Image source={require('../stats-empty.png')} style={styles.statsPicture} fadeDuration={0} />
        </TouchableComponent>
      </HideableView>
      {milestone.isCelebrating ? <FlyingStar milestone={milestone} scales={STAR_SCALES} smallWidth={dw(33)} /> : null}
    </View>
  )
})

/**
 * The type is written out because a plain array of numbers would be inferred as `number[]` and not
 * as three values.
 */
const STAR_SCALES: [number, number, number] = [0.4, 0.8, 0.7]

/**
 * `corner` is shared by the badge and the button. `statsPlace` follows it in the style list, so
 * its offsets of -2 replace the zeros; the badge reaches the same spot through its transform of 2.
 * The radius of 17.5 is half of the 35 units, which makes both round.
 */
const styles = StyleSheet.create({
  face: { flex: 1 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  routine: { width: '100%', height: '100%', borderRadius: 9999, overflow: 'hidden' },
  corner: { position: 'absolute', right: 0, bottom: 0, width: dw(35), height: dw(35), borderRadius: dw(17.5) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: COLORS.VERY_LIGHT_PINK_FIVE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.15, radius: 4, offset: 1 }),
  },
  statsPlace: { right: dw(-2), bottom: dw(-2) },
  stats: {
    flex: 1,
    borderRadius: dw(17.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.SEA,
  },
  statsPicture: { width: dw(19), height: dw(19) },
})
