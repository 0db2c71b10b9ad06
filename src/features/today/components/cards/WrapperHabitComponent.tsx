import { memo, type ComponentProps, type ReactNode } from 'react'
import { Animated, StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native'
import { shallowEqual } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDailyHabitTimesInActiveDay,
  selectDailyHabitNextProgress,
  selectDailyHabitProgress,
} from '@/features/courses/state/daily-selectors'
import { getActiveDay, selectActiveDayMoment } from '@/features/habits/state/calendar-selectors'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { createShadow } from '@/ui/theme/shadow'
import { BIG_HABIT_SIZE_ITEM, SMALL_HABIT_SIZE_ITEM } from '../card-sizes'
import { selectCardLabel } from './card-label'
import { ProgressRing } from './ProgressRing'
import { findNextUnit, useHoldToCheck } from './use-hold-to-check'

type Props = {
  userHabit: TodayHabit
  /** The current card; others take no touches. */
  active?: boolean
  /** The card lies in the grid. */
  isModeMany?: boolean
  /** A message that can be skipped covers the card, and hides its ring unless `isVisibleProgress`. */
  canSkip?: boolean
  isVisibleProgress?: boolean
  /** A long press may check off. */
  isActiveLongTap?: boolean
  /** This copy is for practising the long press. */
  isLongTapTutor?: boolean
  /** Shown instead of the day's progress. */
  progress?: number | null
  /** Runs from 0 to 1 after a successful long press. */
  longPressFinishAnimValue?: Animated.Value
  styleProgressWrapper?: ComponentProps<typeof Animated.View>['style']
  styleChildWrapper?: StyleProp<ViewStyle>
  /** For a card beside the middle: all that a tap does there. */
  onPressAside?: () => void
  /** True means that the tap has been dealt with. */
  onPress?: (event: GestureResponderEvent) => boolean | void
  onPressIn?: (event: GestureResponderEvent) => void
  onPressOut?: (event: GestureResponderEvent) => void
  onPressLong?: (event: GestureResponderEvent) => void
  onEndLong?: (isFull: boolean) => void
  children?: ReactNode
}

const UNSEEN_PULSE = new Animated.Value(0)
const LONG_PRESS_MS = 200

/** The round face of a habit within the ring of its day. A tap opens the habit, a long press checks it off. */
export const WrapperHabitComponent = memo(function WrapperHabitComponent(props: Props) {
  const { userHabit, active = true, isModeMany = false, isVisibleProgress = false, canSkip = false } = props
  const { isActiveLongTap = false, isLongTapTutor = false, progress: fixedProgress = null } = props
  const { isActiveDay } = userHabit
  const day = useAppSelector(state => selectDay(state, userHabit.id), shallowEqual)
  const isFuture = day.start > new Date()
  const progress = fixedProgress ?? day.progress
  const canHold = isActiveDay && isActiveLongTap && progress !== 1 && findNextUnit(day.times) !== null
  const isCovered = canSkip && !isVisibleProgress
  const isAside = props.onPressAside !== undefined
  const label = useAppSelector(state => selectCardLabel(state, userHabit))

  const { ring, isRingEmpty, hold, release } = useHoldToCheck({
    ...{ userHabit, fixedProgress, isModeMany, progress: day.progress, nextProgress: day.nextProgress },
    times: day.times,
    day: day.activeDay,
    isPractice: isLongTapTutor,
    pulse: props.longPressFinishAnimValue ?? UNSEEN_PULSE,
    onEnd: isFull => props.onEndLong?.(isFull),
  })
  const press = useLatestCallback((event: GestureResponderEvent) => {
    if (props.onPressAside) return props.onPressAside()
    if (props.onPress?.(event) || isLongTapTutor || !(active || isActiveDay)) return
    navigationService.navigate(ROUTES.TRACK_HABIT_MODAL, { userHabitId: userHabit.id, isModeMany })
  })
  // Always given: without it a finger that rests too long would tap.
  const pressLong = useLatestCallback((event: GestureResponderEvent) => {
    if (!canHold && !isLongTapTutor) return
    props.onPressLong?.(event)
    void hold()
  })
  const pressOut = useLatestCallback((event: GestureResponderEvent) => {
    if (canHold || isLongTapTutor) props.onPressOut?.(event)
    release()
  })

  return (
    <TouchableComponent
      testID={active ? 'habit' : undefined}
      style={styles.touchable}
      hasOpacity={false}
      accessibilityLabel={isCovered ? undefined : label}
      // A message covers the card with its own buttons, and a habit that is done shows the ways to what follows.
      holdsButtons={isCovered || progress === 1}
      disabled={!isAside && !isLongTapTutor && (!active || isFuture || isCovered)}
      delayLongPress={LONG_PRESS_MS}
      onPress={press}
      onLongPress={isAside ? undefined : pressLong}
      onPressIn={props.onPressIn}
      onPressOut={pressOut}
    >
      {isActiveDay && !isFuture && !isCovered ? (
        <Animated.View style={props.styleProgressWrapper ?? StyleSheet.absoluteFill}>
          <ProgressRing
            size={isModeMany ? SMALL_HABIT_SIZE_ITEM : BIG_HABIT_SIZE_ITEM}
            value={ring}
            isEmpty={isRingEmpty}
          />
        </Animated.View>
      ) : null}
      <View style={[styles.face, isActiveDay ? styles.planned : styles.resting, isFuture && styles.flat]}>
        <View style={[styles.content, props.styleChildWrapper]}>{props.children}</View>
      </View>
    </TouchableComponent>
  )
})

const selectDay = (state: AppState, userHabitId: number) => ({
  activeDay: getActiveDay(state),
  start: selectActiveDayMoment(state),
  times: getDailyHabitTimesInActiveDay(state, { userHabitId }),
  progress: selectDailyHabitProgress(state, { userHabitId }),
  nextProgress: selectDailyHabitNextProgress(state, { userHabitId }),
})

const SHADOW = { opacity: 0.25, radius: 3.84, offset: 2 }

const styles = StyleSheet.create({
  // A finger that holds the ring must not mark its texts.
  touchable: { width: '100%', height: '100%', borderRadius: 9999, userSelect: 'none' },
  face: { position: 'absolute', borderRadius: 9999 },
  planned: {
    inset: '6%',
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.BLACK, ...SHADOW }),
  },
  resting: {
    inset: '8%',
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
    ...createShadow({ color: COLORS.GRAY, ...SHADOW }),
  },
  flat: { boxShadow: 'none' },
  content: { flex: 1, borderRadius: 9999 },
})
