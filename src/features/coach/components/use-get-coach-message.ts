import { useMemo } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { selectCurrentUserHabit } from '@/features/habits/state/selectors'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { useGetCoachMessageCourse } from './messages/use-get-coach-message-course'
import { useGetCoachMessageHabitHook } from './messages/use-get-coach-message-habit-hook'
import { useGetCoachMessageIntension } from './messages/use-get-coach-message-intension'
import { useGetCoachMessageReflection } from './messages/use-get-coach-message-reflection'
import { useGetCoachMessageReward } from './messages/use-get-coach-message-reward'
import { useModifyMessageForBanner } from './messages/use-modify-message-for-banner'
import { useGetBanner } from './use-get-banner'

type Options = {
  /** The first session explains the coach, so a banner must not hide the message. */
  isCoachTutorial?: boolean
  /** For the small card, which has less space for text. */
  isMultiline?: boolean
  /** The coach is visible for this habit. */
  show?: boolean
  showLargeMessage?: boolean
  showSmallMessage?: boolean
}

/** The coach's current message about a habit. Each hook gets the result of the previous one, which has priority. */
export function useGetCoachMessage(userHabitId: TodayItem['id'], options: Options = {}) {
  const { isCoachTutorial = false, isMultiline = false, show = true } = options
  const { showLargeMessage = true, showSmallMessage = true } = options
  const userHabit = useAppSelector(state => selectCurrentUserHabit(state, { userHabitId }))
  const banner = useGetBanner(userHabitId, show)
  const isSmallAllowed = show && showSmallMessage

  const habitHook = useGetCoachMessageHabitHook(null, userHabit, isSmallAllowed)
  const reward = useGetCoachMessageReward(habitHook, userHabit, isSmallAllowed)
  const reflection = useGetCoachMessageReflection(reward, userHabit, isSmallAllowed)
  const intention = useGetCoachMessageIntension(reflection, userHabit, isSmallAllowed)
  const visibility = { isMultiline, show, showLargeMessage, showSmallMessage }
  const course = useGetCoachMessageCourse(intention, userHabit, visibility)
  const result = useModifyMessageForBanner(course, banner, userHabit, showLargeMessage, isCoachTutorial)

  const message = result?.data ?? null
  const hasMessage = result?.hasMessage ?? false
  return useMemo(() => ({ message, banner, hasMessage }), [message, banner, hasMessage])
}
