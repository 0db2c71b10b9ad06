import { memo } from 'react'
import { Animated, View } from 'react-native'
import type { TodayItem } from '@/features/habits/state/today-selectors'

export type HabitsCardProps = {
  currentUserHabitId: TodayItem['id']
  modeMany?: boolean
  /** This copy stands in the light of a coach tutorial. */
  inCoachTutorial?: boolean
  isFocus?: boolean
  isReady?: boolean
  isVisibleLargeMessage?: boolean
  scrollEnabled?: boolean
  animValueFadeInHabit?: Animated.Value
  onChangeCurrentHabit?: (id: TodayItem['id']) => void
  onChangeStatusDrag?: (isDragging: boolean) => void
  onStartFadeInHabit?: () => void
  setDisabledChangeMode?: (isDisabled: boolean) => void
}

// PROVISIONAL: the cards are still to be made.
export const HabitsCard = memo(function HabitsCard(_: HabitsCardProps) {
  return <View />
})
