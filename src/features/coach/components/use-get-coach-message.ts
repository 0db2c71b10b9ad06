import { useEffect } from 'react'
import { shallowEqual, useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { useAppSelector } from '@/core/store/hooks'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { chooseMessage } from '../state/choose-message'
import { runTimedMessages } from '../state/timed-messages'

/** The coach's current message about a habit. */
export const useGetCoachMessage = (userHabitId: TodayItem['id']) =>
  useAppSelector(state => chooseMessage(state, userHabitId), shallowEqual)

/** Opens and ends the timed messages of the habit in view. */
export function useTimedMessages(userHabitId: TodayItem['id'], isActive: boolean) {
  const store = useStore<AppState>()
  useEffect(() => {
    if (isActive && typeof userHabitId === 'number') return runTimedMessages(store, userHabitId)
  }, [store, userHabitId, isActive])
}
