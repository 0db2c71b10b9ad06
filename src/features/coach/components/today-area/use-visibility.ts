import { useState } from 'react'
import { Animated, Easing } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import { isTodayHabit, selectCurrentUserHabitToday, type TodayItem } from '@/features/habits/state/today-selectors'
import {
  getIsFirstSessionMilestones,
  getVisibleOpenModalTrackHabitTutorial,
} from '@/features/onboarding/state/first-session-selectors'
import { useTodayIsStill } from '../../state/today-phase'
import { useRunTiming } from '../use-run-timing'

/**
 * Animated values from 0 to 1 for the opacity of the coach and her messages, and for the height of her row. On her tour
 * she stands beside what she explains, so her avatar hides.
 */
export function useVisibility(userHabitId: TodayItem['id'], show: boolean, isOnTour: boolean) {
  const item = useAppSelector(state => selectCurrentUserHabitToday(state, { userHabitId }))
  const isMilestonesStep = useAppSelector(getIsFirstSessionMilestones)
  const isTrackTutorial = useAppSelector(getVisibleOpenModalTrackHabitTutorial)
  const isDue = item !== null && isTodayHabit(item) && item.isActiveDay
  // While the guided first session explains the card, the coach's messages are hidden.
  const isDimmed = useTodayIsStill(isDue && (isTrackTutorial || isMilestonesStep))
  const words = useRunTiming(isDimmed ? 0 : 1, { ...DIM, initValue: isMilestonesStep ? 0 : 1 })
  const shown = useRunTiming(show && !isOnTour ? 1 : 0, FADE)
  // The grid needs the space of the row. Next to the card that adds a habit it stays, otherwise the cards would jump.
  const room = useRunTiming(show || userHabitId === ADD_HABIT_ID ? 1 : 0, ROOM)
  const [row] = useState(() => Animated.multiply(shown, words))
  return { words, row, room }
}

const DIM = { duration: 300, easing: Easing.ease }
const FADE = { duration: 250, easing: Easing.ease }
/** The same timing as the height of the habits card, so that the two changes compensate each other. */
const ROOM = { duration: 150, easing: Easing.ease, useNativeDriver: false }
