import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { today } from '@/core/dates/date'
import { EMPTY_OBJ } from '@/core/store/empty'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { getUserHabit, getUserHabitId } from '@/features/habits/state/getters'
import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import type { DailyHabitEntry, DailyHabitTime, DailyProgress } from './records'
import { getDailyHabits, type OfUserHabit } from './slice'

export const getDailyHabitItem = (
  state: AppState,
  { date, userHabitId }: OfUserHabit & { date: string | null },
): DailyHabitEntry | null => getDailyHabits(state)[date ?? '']?.[userHabitId as number] ?? null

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

/** The loaded days before today, newest first. Sorted once for all habits. */
const selectPastDays = createSelector([getDailyHabits, () => today()], (days, day) =>
  Object.keys(days)
    .filter(date => date < day)
    .sort()
    .reverse(),
)

/** The last day before today on which the habit was planned. */
export const selectPrevExecutionDay = (state: AppState, of: OfUserHabit) =>
  selectPastDays(state).find(date => getDailyHabitItem(state, { ...of, date })) ?? null

export const selectDailyHabitItemInPrevExecutionDay = (state: AppState, of: OfUserHabit) =>
  getDailyHabitItem(state, { ...of, date: selectPrevExecutionDay(state, of) })

export const selectIsMissPrevCompletion = (state: AppState, of: OfUserHabit) => {
  const habit = getUserHabit(state, of)
  const entry = selectDailyHabitItemInPrevExecutionDay(state, of)
  return !!habit && !habit.is_deleted && !!entry && !entry.is_completed
}

/** What can be checked off one by one: a slot, or each job of a routine's slot. */
export function countUnits(entry: DailyHabitEntry | null) {
  const count = { countTotal: 0, countComplete: 0 }
  for (const { jobs, is_completed } of entry?.times ?? []) {
    const units = jobs ?? [{ is_completed }]
    count.countTotal += units.length
    count.countComplete += is_completed ? units.length : units.filter(unit => unit.is_completed).length
  }
  return count
}

export const selectHabitCountComplete = createSelectorByKey(getUserHabitId, getDailyHabitItemInActiveDay, countUnits)

export const selectDailyHabitProgress = (state: AppState, of: OfUserHabit) => {
  const { countTotal, countComplete } = selectHabitCountComplete(state, of)
  return countTotal && countComplete / countTotal
}

/** Where the next check leads. */
export const selectDailyHabitNextProgress = (state: AppState, of: OfUserHabit) => {
  const { countTotal, countComplete } = selectHabitCountComplete(state, of)
  return countTotal && Math.min(countComplete + 1, countTotal) / countTotal
}

const latest = (times: DailyHabitTime[]) =>
  times.reduce<DailyHabitTime | undefined>(
    (last, time) => (!last || (time.last_event_datetime ?? '') > (last.last_event_datetime ?? '') ? time : last),
    undefined,
  )

/** The slot of today that was done last, or null when the last thing that happened was taking a check back. */
export const selectLastCompletedDate = (state: AppState, of: OfUserHabit) => {
  const times = getDailyHabitItemInToday(state, of)?.times ?? []
  const last = getUserHabit(state, of)?.type === TYPES_HABIT.HABIT ? latest(times) : times[0]
  return last?.is_completed ? last : null
}
