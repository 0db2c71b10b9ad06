/*
 * Asks about a missed day, at most once a day. The message shows as soon as it is due, and an
 * effect stores an item that keeps it open and remembers that it was asked. Answering, closing,
 * making up for the day or running out of time ends that item, and the intention message waits for
 * this end.
 */
import { useEffect, useMemo } from 'react'
import type { AppThunk } from '@/app/store/state'
import { useCurrentDay } from '@/core/dates/use-current-day'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import {
  selectDailyHabitItemInPrevExecutionDay,
  selectIsMissPrevCompletion,
  selectPrevExecutionDay,
} from '@/features/courses/state/daily-selectors'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { DEFAULT_TIME_ID, MENTAL_COACH_MESSAGE_TYPES } from '../../state/constants'
import { isStillOpen, selectIsPastKnown } from '../../state/message-windows'
import type { CoachMessageResult } from '../../state/records'
import { getReflectionItem } from '../../state/selectors'
import { endMessage, openReflection } from '../../state/timed-messages'
import { createTimedMessage, getTitle, selectNameForTitle, toResult, useCloseMessage } from './timed-message'
import { useFinishCoachMessageTimeout } from './use-finish-coach-message-timeout'

const { REFLECTION } = MENTAL_COACH_MESSAGE_TYPES
const TEXTS = 'COACH.MESSAGES.REFLECTION'

/** Shows no other message while it isn't known yet whether this one is due. */
const WAITING: CoachMessageResult = { data: null, hasMessage: false }

/** Opens the journal for the missed day. */
const openJournal =
  ({ id, name, habit_id, is_custom, category_id }: UserHabitMerged): AppThunk =>
  (_, getState) => {
    // The selector can return null, which the route's data leaves out as undefined.
    const date = selectPrevExecutionDay(getState(), { userHabitId: id }) ?? undefined
    navigationService.navigate(ROUTES.REFLECTION_SETTINGS_HABIT, {
      from: ROUTES.TODAY,
      data: { user_habit_id: id, subtitle: name, date, habit_id, is_custom, category_id },
    })
  }

/** The message after a missed day, which asks what got in the way. */
export function useGetCoachMessageReflection(
  previous: CoachMessageResult,
  userHabit: UserHabitMerged | null,
  isSmallAllowed: boolean,
): CoachMessageResult {
  const dispatch = useAppDispatch()
  const day = useCurrentDay()
  const userHabitId = userHabit?.id ?? -1
  const item = useAppSelector(state => getReflectionItem(state, { timeId: DEFAULT_TIME_ID, userHabitId }))
  const isMissed = useAppSelector(state => selectIsMissPrevCompletion(state, { userHabitId }))
  const isMadeUp = useAppSelector(
    state => selectDailyHabitItemInPrevExecutionDay(state, { userHabitId })?.is_completed === true,
  )
  const isKnown = useAppSelector(selectIsPastKnown)
  const name = useAppSelector(selectNameForTitle)
  // Only the close action is taken from here, because the main button opens the journal.
  const { onPressReject } = useCloseMessage(REFLECTION, userHabitId)

  // The stored start guards against asking twice: an item from `2026-03-10 10:00:00` isn't due
  // again on `2026-03-10`, even when finished, but is on the next day.
  const isDue = isMissed && isSmallAllowed && !previous && !item?.dateStart.startsWith(day)
  useEffect(() => {
    if (isDue) dispatch(openReflection(userHabitId))
  }, [dispatch, userHabitId, isDue])
  // Also runs at the start when the previous day was completed, so `endMessage` is called even if
  // no message is open.
  useEffect(() => {
    if (isMadeUp) dispatch(endMessage(REFLECTION, userHabitId, 'timeout'))
  }, [dispatch, userHabitId, isMadeUp])
  useFinishCoachMessageTimeout(REFLECTION, item)

  // `isDue` covers the render before the effect has stored the item. Once stored, `isDue` turns
  // false and the open item takes over, so the message doesn't flicker.
  const isShown = isDue || (isMissed && isStillOpen(item))
  const message = useMemo(() => {
    if (!isShown || !userHabit) return null
    // Opening the journal also ends the message, as 'start' rather than 'close'.
    const write = () => {
      dispatch(openJournal(userHabit))
      dispatch(endMessage(REFLECTION, userHabit.id, 'start'))
    }
    return createTimedMessage(require('../icon-reflection.png'), {
      title: getTitle(TEXTS, name),
      message: t(`${TEXTS}.MESSAGE`),
      btnText: t(`${TEXTS}.BTN`),
      onPressResolve: write,
      onPressReject,
    })
  }, [isShown, userHabit, name, dispatch, onPressReject])
  // Until the past is known, the result is an object without data instead of null. The hooks that
  // use `previous ??` keep it, so no lesser message appears only to be replaced a moment later.
  return previous ?? toResult(message) ?? (isKnown ? null : WAITING)
}
