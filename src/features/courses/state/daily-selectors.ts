/*
 * Reads a habit's entry for the active day, for today or for the last planned day before today,
 * and derives counts, progress and missed completions from it. The lookups end in one getter that
 * gives null for a missing day or entry, and the figures built on it treat null as nothing to do.
 * The previous day is searched in two sets of days, the recent and the earlier ones, each with its
 * own memoised list of dates.
 */
import { createSelector, weakMapMemoize } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { today } from '@/core/dates/date'
import { EMPTY_OBJ } from '@/core/store/empty'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { getUserHabit } from '@/features/habits/state/getters'
import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import type { DailyHabitEntry, DailyHabits, DailyHabitTime, DailyProgress } from './records'
import { getDailyHabits, getDay, type OfUserHabit } from './slice'

export const getDailyHabitItem = (
  state: AppState,
  { date, userHabitId }: OfUserHabit & { date: string | null },
): DailyHabitEntry | null => getDay(state, date ?? '')?.[userHabitId as number] ?? null

export const getDailyHabitItemInActiveDay = (state: AppState, { userHabitId }: OfUserHabit) =>
  getDailyHabitItem(state, { date: getActiveDay(state), userHabitId })

export const getDailyHabitItemInToday = (state: AppState, { userHabitId }: OfUserHabit) =>
  getDailyHabitItem(state, { date: today(), userHabitId })

export const getDailyHabitTimesInActiveDay = (state: AppState, of: OfUserHabit) =>
  getDailyHabitItemInActiveDay(state, of)?.times ?? null

export const getDailyProgressInActiveDay = (state: AppState): DailyProgress =>
  state.courses.dailyProgress[getActiveDay(state)] ?? EMPTY_OBJ

export const selectHasCompletedDailyHabitsInToday = (state: AppState, of: OfUserHabit) =>
  getDailyHabitItemInToday(state, of)?.times.some(time => time.is_completed) ?? false

/** Past days, newest first. Memoised for all habits. */
const createPastDaysSelector = (getDays: (state: AppState) => DailyHabits) =>
  createSelector([getDays, () => today()], (days, day) =>
    Object.keys(days)
      .filter(date => date < day)
      .sort()
      .reverse(),
  )
/**
 * Each set of days needs its own selector, or the two would keep replacing each other's cached
 * list. Today's date is an input as well, so the list is renewed after midnight even if no day has
 * changed.
 */
const selectPastDays = createPastDaysSelector(getDailyHabits)
const selectEarlierDays = createPastDaysSelector(state => state.courses.earlierDays)

/** The last day before today on which the habit was planned. */
export function selectPrevExecutionDay(state: AppState, { userHabitId }: OfUserHabit) {
  const isPlanned = (date: string) => getDailyHabitItem(state, { userHabitId, date }) !== null
  const recent = selectPastDays(state).find(isPlanned) ?? ''
  // The dates run from newest to oldest, so the search can stop at the first one that is not after
  // `recent`. If `recent` is the 8th and the earlier days are the 9th, not planned, and the 5th,
  // it stops at the 5th and the 8th wins below.
  const earlier = selectEarlierDays(state).find(date => date <= recent || isPlanned(date)) ?? ''
  // An empty text sorts before every date, so a side without a result loses, and two such sides
  // give null.
  return (recent > earlier ? recent : earlier) || null
}

export const selectDailyHabitItemInPrevExecutionDay = (state: AppState, of: OfUserHabit) =>
  getDailyHabitItem(state, { ...of, date: selectPrevExecutionDay(state, of) })

export const selectIsMissPrevCompletion = (state: AppState, of: OfUserHabit) => {
  const habit = getUserHabit(state, of)
  const entry = selectDailyHabitItemInPrevExecutionDay(state, of)
  // A habit without an earlier planned day has missed nothing, and neither has a deleted one.
  return !!habit && !habit.is_deleted && !!entry && !entry.is_completed
}

/** Counts what can be checked off: slots, or jobs for routines. Memoised per entry. */
export const countUnits = weakMapMemoize((entry: DailyHabitEntry | null) => {
  const count = { countTotal: 0, countComplete: 0 }
  for (const { jobs, is_completed } of entry?.times ?? []) {
    // A slot without jobs counts as one unit that carries the slot's own flag.
    const units = jobs ?? [{ is_completed }]
    count.countTotal += units.length
    // A completed slot counts all its jobs, even those not checked one by one, because marking a
    // slot leaves its jobs untouched. An open slot with one of three jobs done and a completed
    // slot without jobs give 2 of 4.
    count.countComplete += is_completed ? units.length : units.filter(unit => unit.is_completed).length
  }
  // The object comes from the cache on later calls, so callers must not change it.
  return count
})

/** From 0 (nothing done) to 1 (all done). */
export const progressOf = (entry: DailyHabitEntry | null) => {
  const { countTotal, countComplete } = countUnits(entry)
  // A total of 0 is returned as it is, which avoids dividing 0 by 0.
  return countTotal && countComplete / countTotal
}

export const selectHabitCountComplete = (state: AppState, of: OfUserHabit) =>
  countUnits(getDailyHabitItemInActiveDay(state, of))

export const selectDailyHabitProgress = (state: AppState, of: OfUserHabit) =>
  progressOf(getDailyHabitItemInActiveDay(state, of))

/** The progress after the next check. */
export const selectDailyHabitNextProgress = (state: AppState, of: OfUserHabit) => {
  const { countTotal, countComplete } = selectHabitCountComplete(state, of)
  // With 1 of 4 units done this gives 0.5; the cap keeps a finished habit at 1.
  return countTotal && Math.min(countComplete + 1, countTotal) / countTotal
}

/**
 * A slot without an event counts as the oldest, and on equal times the earlier slot in the list
 * stays.
 */
const latest = (times: DailyHabitTime[]) =>
  times.reduce<DailyHabitTime | undefined>(
    (last, time) => (!last || (time.last_event_datetime ?? '') > (last.last_event_datetime ?? '') ? time : last),
    undefined,
  )

/** Today's last completed slot, or null if the last action was an uncheck. */
export const selectLastCompletedDate = (state: AppState, of: OfUserHabit) => {
  const times = getDailyHabitItemInToday(state, of)?.times ?? []
  // Only this type looks for the slot with the latest event; for the others the first slot
  // decides.
  const last = getUserHabit(state, of)?.type === TYPES_HABIT.HABIT ? latest(times) : times[0]
  return last?.is_completed ? last : null
}
