/*
 * Shows the hook message during a window that ends with the habit's time. The selector gives the
 * window, a timer opens its stored item when it starts, and a second timer ends that item. The
 * message itself is derived in each render from the window, the item and today's progress, so
 * checking the habit hides it at once.
 */
import { useEffect, useMemo } from 'react'
import { parseDate } from '@/core/dates/date'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { withoutEmoji } from '@/core/texts/text-helpers'
import { selectHasCompletedDailyHabitsInToday } from '@/features/courses/state/daily-selectors'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { DEFAULT_TIME_ID, MENTAL_COACH_MESSAGE_TYPES } from '../../state/constants'
import { isNow, isStillOpen, selectHabitHookWindow } from '../../state/message-windows'
import type { CoachMessageResult } from '../../state/records'
import { getHabitHookItem } from '../../state/selectors'
import { openHabitHook } from '../../state/timed-messages'
import { callAt } from './call-at'
import { createTimedMessage, selectNameForTitle, toResult, useCloseMessage } from './timed-message'
import { useFinishCoachMessageTimeout } from './use-finish-coach-message-timeout'

const { HABIT_HOOK } = MENTAL_COACH_MESSAGE_TYPES
const TEXTS = 'NOTIFICATIONS_TEXTS.HABIT_HOOK'

/** A message before the habit's time that reminds of its hook, the daily action after which the habit is done. */
export function useGetCoachMessageHabitHook(
  previous: CoachMessageResult,
  userHabit: UserHabitMerged | null,
  isSmallAllowed: boolean,
): CoachMessageResult {
  const dispatch = useAppDispatch()
  const userHabitId = userHabit?.id ?? -1
  const window = useAppSelector(state => selectHabitHookWindow(state, { userHabitId }))
  const timeId = window?.timeId ?? DEFAULT_TIME_ID
  // Items are stored per time slot, so the window's slot picks the item.
  const item = useAppSelector(state => getHabitHookItem(state, { timeId, userHabitId }))
  const hasBegun = useAppSelector(state => selectHasCompletedDailyHabitsInToday(state, { userHabitId }))
  const name = useAppSelector(selectNameForTitle)
  const actions = useCloseMessage(HABIT_HOOK, userHabitId)

  // `callAt` returns its cancel function, which React runs when the window changes. At 08:30 a
  // window from 08:00 is opened at once with `isLate` set. This doesn't depend on `previous` or on
  // the space for a small message.
  useEffect(() => {
    if (!window) return
    return callAt(parseDate(window.dateStart), isLate => dispatch(openHabitHook(userHabitId, window, isLate)))
  }, [dispatch, userHabitId, window])
  useFinishCoachMessageTimeout(HABIT_HOOK, item)

  const hook = withoutEmoji(userHabit?.habit_hook_text)
  // Each window has its own item, which is stored just after the message has appeared.
  const isOpen = window !== null && (item?.dateEnd === window.dateEnd ? isStillOpen(item) : isNow(window))
  // A hook that consists only of emoji is empty by now and gives no message.
  const isShown = isSmallAllowed && isOpen && !hasBegun && hook !== ''
  const habit = userHabit?.name
  const message = useMemo(() => {
    if (!isShown) return null
    // The texts are lists, of which the first entry is used.
    const [title] = t<string[]>(name ? `${TEXTS}.TITLES_WITH_NAME` : `${TEXTS}.TITLES`, { user_name: name })
    const [text] = t<string[]>(`${TEXTS}.DESCRIPTIONS`, { habit, habit_hook: hook })
    const btnText = t('COACH.MESSAGES.HABIT_HOOK.BTN')
    return createTimedMessage(require('../icon-habit-hook.png'), { title, message: text, btnText, ...actions })
  }, [isShown, name, habit, hook, actions])
  // An earlier message wins, but the effects above have run all the same.
  return previous ?? toResult(message)
}
