/*
 * Reminds of the plan for today once the reflection on a missed day is finished. An effect opens
 * the stored item as soon as the plan is complete and the reflection has ended; the message is
 * then shown while that item is open and the habit isn't done. The finish timer closes the item
 * when its time is up.
 */
import { useEffect, useMemo } from 'react'
import { useCurrentDay } from '@/core/dates/use-current-day'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { withoutEmoji } from '@/core/texts/text-helpers'
import { getDailyHabitItemInToday } from '@/features/courses/state/daily-selectors'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { DEFAULT_TIME_ID, MENTAL_COACH_MESSAGE_TYPES } from '../../state/constants'
import { isPlannedToday, isStillOpen } from '../../state/message-windows'
import type { CoachMessageResult } from '../../state/records'
import { getIntentionItem, getReflectionItem } from '../../state/selectors'
import { openIntention } from '../../state/timed-messages'
import { createTimedMessage, getTitle, selectNameForTitle, toResult, useCloseMessage } from './timed-message'
import { useFinishCoachMessageTimeout } from './use-finish-coach-message-timeout'

const { INTENTION } = MENTAL_COACH_MESSAGE_TYPES
const TEXTS = 'COACH.MESSAGES.INTENTION'

/** The message after the reflection on a missed day: when and where the habit will be done today. */
export function useGetCoachMessageIntension(
  previous: CoachMessageResult,
  userHabit: UserHabitMerged | null,
  isSmallAllowed: boolean,
): CoachMessageResult {
  const dispatch = useAppDispatch()
  const day = useCurrentDay()
  const userHabitId = userHabit?.id ?? -1
  const of = { timeId: DEFAULT_TIME_ID, userHabitId }
  const item = useAppSelector(state => getIntentionItem(state, of))
  const hasReflected = useAppSelector(state => getReflectionItem(state, of)?.isFinish === true)
  const isDone = useAppSelector(state => getDailyHabitItemInToday(state, { userHabitId })?.is_completed === true)
  const name = useAppSelector(selectNameForTitle)
  const actions = useCloseMessage(INTENTION, userHabitId)

  const place = withoutEmoji(userHabit?.places?.[0])
  // Takes the first slot that has a time, passing over those without one.
  const time = userHabit?.times.find(slot => slot.time)?.time
  // The sentence names both a time and a place, so without either there is no message.
  const isPossible = isSmallAllowed && !!userHabit && isPlannedToday(userHabit) && !isDone && !!place && !!time
  // `day` isn't read inside, but it makes the effect run again after midnight. Unchecking the
  // habit runs it again too, so `openIntention` can be dispatched more than once on a day.
  useEffect(() => {
    if (isPossible && hasReflected) dispatch(openIntention(userHabitId))
  }, [dispatch, userHabitId, isPossible, hasReflected, day])
  useFinishCoachMessageTimeout(INTENTION, item)

  // Completing the habit hides the message but leaves the item open, so unchecking brings it back.
  const isShown = isPossible && isStillOpen(item)
  const habit = userHabit?.name.toLowerCase()
  const message = useMemo(() => {
    if (!isShown) return null
    return createTimedMessage(require('../icon-intention.png'), {
      title: getTitle(TEXTS, name),
      message: t(`${TEXTS}.MESSAGE`, { habit_name: habit, habit_time: time, habit_place: place }),
      btnText: t(`${TEXTS}.BTN`),
      ...actions,
    })
  }, [isShown, name, habit, time, place, actions])
  // Keeps an earlier result, including one that only asks to wait.
  return previous ?? toResult(message)
}
