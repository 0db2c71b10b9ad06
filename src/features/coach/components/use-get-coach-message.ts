import { useEffect, useState } from 'react'
import { shallowEqual, useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { useAppSelector } from '@/core/store/hooks'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { chooseMessage } from '../state/choose-message'
import type { CoachMessage } from '../state/records'
import { runTimedMessages } from '../state/timed-messages'
import { blockTips } from '../state/tips'
import { useTodayIsOpen } from '../state/today-phase'

/** What the coach has to say about a habit. */
export const useGetCoachMessage = (userHabitId: TodayItem['id']) =>
  useAppSelector(state => chooseMessage(state, userHabitId), shallowEqual)

/**
 * What the coach says now. Beside a banner that is one message for each press on her: when it has ended or Today is
 * left, the next one waits for the next press.
 */
export function useSpokenMessage(userHabitId: TodayItem['id'], show: boolean) {
  const chosen = useGetCoachMessage(userHabitId)
  const [asked, setAsked] = useState<CoachMessage | null>(null)
  const isOnToday = useTodayIsOpen(show && asked !== null)
  const isAsked = isOnToday && asked === chosen
  if (asked && !isAsked) setAsked(null)
  useEffect(() => (isAsked ? blockTips() : undefined), [isAsked])

  const isWaiting = show && chosen?.isOnRequest === true && !isAsked
  return {
    message: show && !isWaiting ? chosen : null,
    isWaiting,
    ask: () => setAsked(chosen),
    stopAsking: () => setAsked(null),
  }
}

/** Opens and ends the timed messages of the habit in view. */
export function useTimedMessages(userHabitId: TodayItem['id'], isActive: boolean) {
  const store = useStore<AppState>()
  useEffect(() => {
    if (isActive && typeof userHabitId === 'number') return runTimedMessages(store, userHabitId)
  }, [store, userHabitId, isActive])
}
