import { useState } from 'react'
import { Animated, Easing } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import { isTodayHabit, selectCurrentUserHabitToday, type TodayItem } from '@/features/habits/state/today-selectors'
import { getIsFirstSessionMilestones } from '@/features/onboarding/state/first-session-slice'
import { getVisibleOpenModalTrackHabitTutorial } from '../../state/selectors'
import { useTodayIsStill } from '../../state/today-phase'
import { useRunTiming } from '../use-run-timing'

/** How much is seen of the coach and her words, and how much room she takes. All of it from 0 to 1. */
export function useVisibility(userHabitId: TodayItem['id'], show: boolean) {
  const item = useAppSelector(state => selectCurrentUserHabitToday(state, { userHabitId }))
  const isMilestonesStep = useAppSelector(getIsFirstSessionMilestones)
  const isTrackTutorial = useAppSelector(getVisibleOpenModalTrackHabitTutorial)
  const isDue = item !== null && isTodayHabit(item) && item.isActiveDay
  // The guided first session explains the card, and nothing else should speak.
  const isDimmed = useTodayIsStill(isDue && (isTrackTutorial || isMilestonesStep))
  const words = useRunTiming(isDimmed ? 0 : 1, { ...DIM, initValue: isMilestonesStep ? 0 : 1 })
  const shown = useRunTiming(show ? 1 : 0, FADE)
  // All habits side by side need the room; beside the card that adds one it stays, or the cards would jump.
  const room = useRunTiming(show || userHabitId === ADD_HABIT_ID ? 1 : 0, ROOM)
  const [row] = useState(() => Animated.multiply(shown, words))
  return { words, row, room }
}

const DIM = { duration: 300, easing: Easing.ease }
const FADE = { duration: 250, easing: Easing.ease }
/** As the habits change their height, so that one makes up for the other. */
const ROOM = { duration: 150, easing: Easing.ease, useNativeDriver: false }
