import { memo, type ReactNode } from 'react'
import { Animated, StyleSheet, View, type GestureResponderEvent } from 'react-native'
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
import {
  getActiveDay,
  selectActiveDayIsFuture,
  selectIsActiveDayLocked,
} from '@/features/habits/state/calendar-selectors'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { isWithoutTouch } from '@/ui/buttons/press-by-keys'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { createShadow } from '@/ui/theme/shadow'
import { BIG_HABIT_SIZE_ITEM, SMALL_HABIT_SIZE_ITEM } from '../card-sizes'
import type { AnimatedStyle } from './BigHabitWrapperComponent'
import { selectCardLabel } from './card-label'
import { ProgressRing } from './ProgressRing'
import { findNextUnit, useHoldToCheck } from './use-hold-to-check'

type Props = {
  userHabit: TodayHabit
  /** The card is the current one. Others only react to `onPressAside`. */
  active?: boolean
  /** The card is in the grid. */
  isModeMany?: boolean
  /** A message that can be skipped covers the card: no ring, no touches. */
  isCovered?: boolean
  /** A long press may check off. */
  isActiveLongTap?: boolean
  /** This is the tutorial's copy for trying the long press. */
  isLongTapTutor?: boolean
  /** Shown instead of the day's progress. */
  progress?: number | null
  styleProgressWrapper?: AnimatedStyle
  /** Runs from 0 to 1 after a successful long press. */
  longPressFinishAnimValue?: Animated.Value
  /** For a card that isn't centred: replaces the default reaction to a tap. */
  onPressAside?: () => void
  onPressLong?: () => void
  onEndLong?: (isFull: boolean) => void
  /** The tutorial's copy was pressed by a key or a screen reader, which cannot hold. */
  onTutorPressed?: () => void
  children?: ReactNode
}

const UNUSED_PULSE = new Animated.Value(0)
const LONG_PRESS_MS = 200

/**
 * The round card of a habit inside the ring of the day's progress. A tap opens the habit, a long press checks it off.
 */
export const WrapperHabitComponent = memo(function WrapperHabitComponent(props: Props) {
  const { userHabit, active = true, isModeMany = false, isCovered = false } = props
  const { isActiveLongTap = true, isLongTapTutor = false, progress: fixedProgress = null } = props
  const { isActiveDay } = userHabit
  const day = useAppSelector(state => selectDay(state, userHabit.id), shallowEqual)
  const { isFuture } = day
  const isDone = (fixedProgress ?? day.progress) === 1
  const isOpen = isActiveDay && !day.isLocked && !isDone && findNextUnit(day.times) !== null
  const canHold = isLongTapTutor || (isActiveLongTap && isOpen)
  const isAside = props.onPressAside !== undefined
  const label = useAppSelector(state => selectCardLabel(state, userHabit))

  const { ring, hold, release } = useHoldToCheck({
    userHabit,
    day,
    fixedProgress,
    isModeMany,
    isPractice: isLongTapTutor,
    pulse: props.longPressFinishAnimValue ?? UNUSED_PULSE,
    onEnd: isFull => props.onEndLong?.(isFull),
  })
  const press = useLatestCallback((event?: GestureResponderEvent) => {
    if (props.onPressAside) props.onPressAside()
    else if (!isLongTapTutor)
      navigationService.navigate(ROUTES.TRACK_HABIT_MODAL, { userHabitId: userHabit.id, isModeMany })
    else if (isWithoutTouch(event)) props.onTutorPressed?.()
  })
  // Always set, because without a handler a long press would count as a tap.
  const pressLong = useLatestCallback(() => {
    if (!canHold) return
    props.onPressLong?.()
    void hold()
  })

  return (
    <TouchableComponent
      testID={active ? 'habit' : undefined}
      style={styles.touchable}
      hasOpacity={false}
      accessibilityLabel={isCovered ? undefined : label}
      // Messages on the card have their own buttons, and so do completed and missed habits. On phones, only a separate
      // button tells the tutorial that a screen reader has pressed, not a finger.
      holdsButtons={isCovered || isLongTapTutor || isDone || (day.isLocked && !isFuture)}
      disabled={!isAside && !isLongTapTutor && (!active || isFuture || isCovered)}
      delayLongPress={LONG_PRESS_MS}
      onPress={press}
      onLongPress={isAside ? undefined : pressLong}
      onPressOut={release}
    >
      {isActiveDay && !isFuture && !isCovered ? (
        <Animated.View style={[StyleSheet.absoluteFill, props.styleProgressWrapper]}>
          <ProgressRing size={isModeMany ? SMALL_HABIT_SIZE_ITEM : BIG_HABIT_SIZE_ITEM} value={ring} />
        </Animated.View>
      ) : null}
      <View style={[styles.face, isActiveDay ? styles.planned : styles.resting, isFuture && styles.flat]}>
        {props.children}
      </View>
    </TouchableComponent>
  )
})

const selectDay = (state: AppState, userHabitId: number) => ({
  activeDay: getActiveDay(state),
  isFuture: selectActiveDayIsFuture(state),
  isLocked: selectIsActiveDayLocked(state),
  times: getDailyHabitTimesInActiveDay(state, { userHabitId }),
  progress: selectDailyHabitProgress(state, { userHabitId }),
  nextProgress: selectDailyHabitNextProgress(state, { userHabitId }),
})

const SHADOW = { opacity: 0.25, radius: 3.84, offset: 2 }

const styles = StyleSheet.create({
  touchable: { width: '100%', height: '100%', borderRadius: 9999 },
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
})
