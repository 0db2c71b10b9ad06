import { useEffect, useRef, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { DAYS_NAMES_LIST } from '@/core/dates/constants'
import { formatDate, parseDate, today } from '@/core/dates/date'
import { useAppDispatch } from '@/core/store/hooks'
import type { AppThunk } from '@/app/store/state'
import { fetchDailyHabits } from '@/features/courses/state/loading'
import { getDay } from '@/features/courses/state/slice'
import { sendSetHabitCompleted, sendSetRoutineCompleted } from '@/features/habits/state/check-off'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { UserHabit } from '@/features/habits/state/records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { ReflectionWizard } from './use-reflection-wizard'

const DAYS_OF_WEEK = 7

/** The last day on or before a date on which the habit was planned. */
function getDateHabit(date: Date, repeatDays?: readonly string[] | null): Date {
  const before = (days: number) => {
    const day = new Date(date)
    day.setDate(day.getDate() - days)
    return day
  }
  const steps = Array.from({ length: DAYS_OF_WEEK }, (_, days) => before(days))
  return steps.find(day => repeatDays?.includes(DAYS_NAMES_LIST[day.getDay()])) ?? date
}

/** Whether the habit was planned on the day but not checked off at all. */
const fetchWasMissed =
  (userHabitId: number, date: Date): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const day = formatDate(date)
    const known = getDay(getState(), day)
    const entries = known ?? (await dispatch(fetchDailyHabits(day)))[day]
    const times = entries?.[userHabitId]?.times ?? []
    return times.length > 0 && !times.some(time => time.is_completed)
  }

/**
 * For an entry about an earlier day without any check, asks whether the habit was skipped. The answer either makes it
 * an entry about a missed day or checks the habit off.
 */
export function useMissedDay(wizard: ReflectionWizard, habit: UserHabit | null) {
  const dispatch = useAppDispatch()
  const { date, missed_habit = false } = wizard.state.draft
  const [dateOfHabit, setDateOfHabit] = useState<Date | null>(null)
  const [isAsking, setIsAsking] = useState(false)
  /** The day for which the person has answered. */
  const answeredDay = useRef(missed_habit ? formatDate(date) : null)

  const findMissedDay = async (day: Date) => {
    if (!habit || formatDate(day) === today()) return null
    const planned = getDateHabit(day, habit.repeat_days)
    return (await dispatch(fetchWasMissed(habit.id, planned))) ? planned : null
  }
  const newestCheck = useRef(0)
  /** Resolves to whether the wizard can continue. Only the latest of several checks counts. */
  const check = useLatestCallback(async (day: Date) => {
    const number = ++newestCheck.current
    if (answeredDay.current === formatDate(day)) return true
    const missed = await findMissedDay(day).catch(() => undefined)
    if (number !== newestCheck.current) return false
    if (missed === undefined) return true // unknown, so the question is skipped
    if (!missed) {
      answeredDay.current = null // returning to the former day asks again
      if (wizard.state.draft.missed_habit) wizard.changeDraft({ missed_habit: false })
      return true
    }
    if (answeredDay.current === formatDate(missed)) return true
    trackEvent(AC.REFLECTION, AE.REFLECTION.missed.popup)
    setDateOfHabit(missed)
    setIsAsking(true)
    return false
  })
  const { waitFor } = wizard
  const enter = useLatestCallback(() => waitFor(check(date)))
  // An unfinished entry that is continued may be about another day.
  const isReady = wizard.isFocused && !wizard.unfinished
  useEffect(() => {
    if (isReady) enter()
  }, [isReady, enter])

  const answer = (isMissed: boolean) => {
    answeredDay.current = dateOfHabit && formatDate(dateOfHabit)
    setIsAsking(false)
    wizard.restart({ missed_habit: isMissed })
  }
  return {
    visible: isAsking,
    date: dateOfHabit,
    onDateChosen(day: Date) {
      wizard.changeDraft({ date: day })
      if (formatDate(day) !== formatDate(date)) waitFor(check(day))
    },
    onYes() {
      const aboutHabit = { habit_id: habit?.habit_id ?? null, custom: Boolean(habit?.is_custom) }
      trackEvent(AC.REFLECTION, AE.REFLECTION.missed.success, aboutHabit)
      answer(true)
    },
    onNo() {
      trackEvent(AC.REFLECTION, AE.REFLECTION.missed.deny)
      answer(false)
      if (habit && dateOfHabit) dispatch(checkOffFirstSlot(habit, dateOfHabit))
    },
    onClose: () => setIsAsking(false),
  }
}

/** Doesn't wait for the server. If the request fails, `checkOff` reverts the check and shows an error. */
const checkOffFirstSlot =
  (habit: UserHabit, date: Date): AppThunk =>
  (dispatch, getState) => {
    const day = formatDate(date)
    const slot = getDay(getState(), day)?.[habit.id]?.times[0]
    if (!slot) return
    const start = parseDate(day)
    if (userHabitIsRoutine(habit)) void dispatch(sendSetRoutineCompleted(habit.id, slot.id, null, start, true))
    else void dispatch(sendSetHabitCompleted(habit.id, slot.id, start, true))
  }
