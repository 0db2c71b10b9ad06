/*
 * Serves the entries and the progress of a range of days, and stores what a person marks as done.
 * Ranges are handled as whole day numbers, inclusive at both ends, and turn into date strings only
 * in the responses. Both range requests limit their length and do the long loop in pieces; the
 * entries also have a limit on their total number.
 */
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { readLiveHabits, type Habit } from '../data/habits.ts'
import { readDoneCounts, readUnits, setUnit, type Unit } from '../data/units.ts'
import { toDate, toDay, toSecondOfDay } from '../rules/days.ts'
import { describeDay } from '../rules/entries.ts'
import { countUnitsOn, isPlannedOn, isSlotOn } from '../rules/plan.ts'
import { dateRange, datetime, id, queryId, time } from './fields.ts'
import { findLiveHabit, findOwnHabit } from './own-habits.ts'
import { forEachInPieces } from './pieces.ts'
import { badRequest, notFound } from './http-error.ts'
import type { Requests } from './requests.ts'

const completion = z.object({
  user_habit_id: id,
  user_habit_time_id: id,
  user_habit_job_id: id.nullish(),
  time: time.nullish(),
  is_completed: z.boolean(),
  event_datetime: datetime,
})

/** Ranges of entries are shorter, because the response for a day is much longer than its progress. */
const MAX_DAYS_OF_ENTRIES = 62
const MAX_DAYS_OF_PROGRESS = 400
const MAX_ENTRIES = 100_000

export function dayRequests(requests: Requests, { database }: Backend) {
  requests.handle('GET habits/daily-habits', { query: dateRange(MAX_DAYS_OF_ENTRIES) }, async ({ userId, query }) => {
    const habits = readLiveHabits(database, userId)
    const range = listDays(query.start_date, query.end_date)
    // An upper bound, since it counts each slot as if it fell on every day: 3 slots of 2 units
    // over 62 days make 372. It is checked before the units are read.
    const entriesPerDay = habits.reduce((sum, { plan }) => sum + plan.slots.length * plan.unitsPerSlot, 0)
    if (entriesPerDay * range.length > MAX_ENTRIES) throw badRequest('These are too many days for so many habits.')
    // The key is a string because a Map compares arrays by identity, so a pair could not be looked
    // up again.
    const units = Map.groupBy(
      readUnits(database, userId, query.start_date, query.end_date),
      unit => `${unit.user_habit_id} ${unit.day}`,
    )
    const days: Record<string, Record<number, ReturnType<typeof describeDay>>> = {}
    await forEachInPieces(range, day => {
      // The day is added before its habits are examined, so a day without entries still appears,
      // as an empty object.
      const entries: (typeof days)[string] = (days[toDate(day)] = {})
      for (const habit of habits) {
        const entry = describeDay(habit, day, units.get(`${habit.row.id} ${day}`) ?? [])
        if (entry) entries[habit.row.id] = entry
      }
    })
    return days
  })

  requests.handle(
    'GET courses/calendar-progress',
    { query: dateRange(MAX_DAYS_OF_PROGRESS).and(z.object({ user_habit_id: queryId.optional() })) },
    ({ userId, query }) => {
      const habits = query.user_habit_id
        ? [findOwnHabit(database, userId, query.user_habit_id)]
        : readLiveHabits(database, userId)
      return sumDays(habits, query.start_date, query.end_date)
    },
  )

  /** Leaves out dates on which nothing is planned, which the app shows in a different way. */
  async function sumDays(habits: Habit[], firstDay: number, lastDay: number) {
    const length = lastDay - firstDay + 1
    // Index 0 stands for firstDay in both arrays.
    const [all, done] = [new Array<number>(length).fill(0), new Array<number>(length).fill(0)]
    await forEachInPieces(habits, ({ row, plan }) => {
      const counts = readDoneCounts(database, row.id, firstDay, lastDay)
      // The day of deletion itself still counts; later days do not.
      const end = Math.min(lastDay, row.deleted_at ? toDay(row.deleted_at) : lastDay)
      for (let day = Math.max(firstDay, plan.firstDay); day <= end; day++) {
        const count = counts.get(day) ?? 0
        // A day with units done is kept even if the plan does not include it.
        if (!count && !isPlannedOn(plan, day)) continue
        all[day - firstDay]! += countUnitsOn(plan, day)
        done[day - firstDay]! += count
      }
    })
    const days: Record<string, { date: string; progress: number }> = {}
    for (const [index, units] of all.entries()) {
      const date = toDate(firstDay + index)
      // Units are summed over the habits before dividing: 1 of 2 and 4 of 4 give 5 / 6, not the
      // mean of the two shares. Skipping a sum of 0 also avoids a division by zero.
      if (units) days[date] = { date, progress: done[index]! / units }
    }
    return days
  }

  requests.handle('POST courses/habit-completed', { body: completion }, ({ userId, body, localNow }) => {
    const { row, slots, jobs, plan } = findLiveHabit(database, userId, body.user_habit_id)
    // Relies on slots and plan.slots having the same order. An unknown id gives index -1, hence
    // undefined, and is refused below.
    const slot = plan.slots[slots.findIndex(({ id }) => id === body.user_habit_time_id)]
    const { user_habit_job_id: jobId } = body
    if (!slot || (jobId && !jobs.some(job => job.id === jobId))) throw notFound()
    const day = toDay(body.event_datetime)
    // One day ahead of the local date is accepted: if today is day 100, day 101 passes and day 102
    // does not. Such a mark is answered with false instead of an error, and nothing is stored.
    if (day < plan.firstDay || day > toDay(localNow) + 1 || !isSlotOn(slot, day)) return false
    const unit: Omit<Unit, 'job_id'> = {
      user_id: userId,
      user_habit_id: row.id,
      day,
      slot_id: slot.id,
      is_done: Number(body.is_completed),
      second: toSecondOfDay(body.event_datetime),
    }
    // A plain habit stores its unit under job 0. For other types a named job is set alone, and
    // without one the mark applies to all jobs of the row.
    const jobIds = row.type === 'habit' ? [0] : jobId ? [jobId] : jobs.map(job => job.id)
    for (const job_id of jobIds) setUnit(database, { ...unit, job_id })
    return true
  })
}

/**
 * Both ends are included, so days 10 to 12 give three numbers.
 */
const listDays = (firstDay: number, lastDay: number) =>
  Array.from({ length: lastDay - firstDay + 1 }, (_, index) => firstDay + index)
