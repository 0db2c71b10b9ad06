import { beginRun, continueRun, walkStreak, type Run, type Streak } from '../rules/streaks.ts'
import type { Database } from './database.ts'
import type { Habit } from './habits.ts'

/** Days before this hardly ever change: few people check off later, and time zones differ by a day at most. */
const SETTLED_DAYS = 7
const RENEWED_AFTER_DAYS = 30

/**
 * Calculates the streaks of many habits. The result for the far past is stored as a `Run`, from which the calculation
 * continues. Triggers of the database delete it when one of its days changes.
 */
export function readStreaks(database: Database, userId: number, habits: Habit[], today: number) {
  const runs = readRuns(database, userId, today)
  const doneDays = readDoneDaysSinceRuns(database, userId, today)
  const settledDay = today - SETTLED_DAYS
  const renewed: [number, Run][] = []
  const streaks = new Map<number, Streak>()
  for (const { row, plan } of habits) {
    const days = doneDays.get(row.id) ?? []
    let run = runs.get(row.id) ?? beginRun(plan)
    if (run.day < settledDay - RENEWED_AFTER_DAYS) {
      run = continueRun(run, plan, days, settledDay)
      renewed.push([row.id, run])
    }
    streaks.set(row.id, walkStreak(plan, days, today, run))
  }
  if (renewed.length) {
    database.whenRoom(() => database.transaction(() => renewed.forEach(([id, run]) => keepRun(database, id, run))))
  }
  return streaks
}

interface RunRow extends Omit<Run, 'milestoneDay'> {
  user_habit_id: number
  milestone_day: number | null
}

/** Ignores a run that includes today: it was stored before the clock was set back. */
function readRuns(database: Database, userId: number, today: number) {
  const rows = database.all<RunRow>`
    select runs.* from habits cross join runs on user_habit_id = habits.id
    where user_id = ${userId} and day < ${today}`
  return new Map(
    rows.map(({ user_habit_id, milestone_day, ...run }) => [user_habit_id, { ...run, milestoneDay: milestone_day }]),
  )
}

/** The days of all done units since the stored run, by habit, in ascending order. */
function readDoneDaysSinceRuns(database: Database, userId: number, today: number) {
  const rows = database.all<{ user_habit_id: number; days: string }>`
    select units.user_habit_id, group_concat(units.day) as days
    from habits left join runs on runs.user_habit_id = habits.id and runs.day < ${today}
      cross join units on units.user_habit_id = habits.id and units.day > ifnull(runs.day, first_day - 1)
    where habits.user_id = ${userId} and deleted_at is null and is_done group by units.user_habit_id`
  return new Map(rows.map(({ user_habit_id, days }) => [user_habit_id, JSON.parse(`[${days}]`) as number[]]))
}

function keepRun(database: Database, habitId: number, run: Run) {
  database.run`
    insert or replace into runs (user_habit_id, day, current, longest, milestone, milestone_day)
    values (${habitId}, ${run.day}, ${run.current}, ${run.longest}, ${run.milestone}, ${run.milestoneDay})`
}
