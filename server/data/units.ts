import { toDay, toLocalDatetime } from '../rules/days.ts'
import type { Database } from './database.ts'
import type { Session } from './sessions.ts'

/**
 * The person's today. The stored time zone can be an hour old news: when something is done already on what we take for
 * tomorrow, that day has begun.
 */
export function findToday(database: Database, { account_id, time_zone }: Session, now: number) {
  const today = toDay(toLocalDatetime(now, time_zone))
  const hasBegunTomorrow = database.get`
    select 1 from habits cross join units on user_habit_id = habits.id
    where user_id = ${account_id} and day = ${today + 1} and is_done limit 1`
  return hasBegunTomorrow ? today + 1 : today
}

export interface Unit {
  user_habit_id: number
  day: number
  slot_id: number
  /** 0 for a habit, which has no jobs. */
  job_id: number
  is_done: number
  second: number
}

export function readUnits(database: Database, userId: number, firstDay: number, lastDay: number) {
  return database.all<Unit>`
    select units.* from habits cross join units on user_habit_id = habits.id
    where user_id = ${userId} and deleted_at is null and day between ${firstDay} and ${lastDay}`
}

/** The days of all done units of each habit in rising order, for the walk through their streaks. */
export function readDoneDays(database: Database, userId: number) {
  const rows = database.all<{ user_habit_id: number; days: string }>`
    select user_habit_id, group_concat(day) as days from habits cross join units on user_habit_id = habits.id
    where user_id = ${userId} and deleted_at is null and is_done group by user_habit_id`
  return new Map(rows.map(({ user_habit_id, days }) => [user_habit_id, JSON.parse(`[${days}]`) as number[]]))
}

export function readDoneDaysOfHabit(database: Database, habitId: number) {
  return database.lists<[number]>`
    select day from units where user_habit_id = ${habitId} and is_done order by day`.map(([day]) => day)
}

/** A repeated request changes nothing, not even the time of the last change. */
export function setUnit(database: Database, unit: Unit) {
  const { user_habit_id, day, slot_id, job_id, is_done, second } = unit
  const changed = database.run`
    update units set is_done = ${is_done}, second = ${second}
    where user_habit_id = ${user_habit_id} and day = ${day} and slot_id = ${slot_id} and job_id = ${job_id}
      and is_done != ${is_done}`
  if (changed || !is_done) return
  database.run`
    insert or ignore into units (user_habit_id, day, slot_id, job_id, is_done, second)
    values (${user_habit_id}, ${day}, ${slot_id}, ${job_id}, 1, ${second})`
}

/** How many units of a habit are done on each day of a range. */
export function readDoneCounts(database: Database, habitId: number, firstDay: number, lastDay: number) {
  return new Map(
    database.lists<[number, number]>`
      select day, count(*) from units
      where user_habit_id = ${habitId} and day between ${firstDay} and ${lastDay} and is_done group by day`,
  )
}

/** Days on which the person has done something, deleted habits included. */
export function countActiveDays(database: Database, userId: number) {
  return database.get<{ count: number }>`
    select count(distinct day) as count from habits cross join units on user_habit_id = habits.id
    where user_id = ${userId} and is_done`!.count
}

/** A routine's slot is done when all its jobs are. */
export function countDoneSlots(database: Database, habitId: number, unitsPerSlot: number) {
  return database.get<{ count: number }>`
    select count(*) as count from (
      select 1 from units where user_habit_id = ${habitId} and is_done
      group by day, slot_id having count(*) = ${unitsPerSlot}
    )`!.count
}
