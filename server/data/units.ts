import { toDay, toLocalDatetime } from '../rules/days.ts'
import type { Database } from './database.ts'
import type { Session } from './sessions.ts'

/**
 * The person's current day. It may begin up to an hour late, because the time zone is rounded down to whole hours, but
 * never early: that would break streaks in the evening. If something is already checked off for the next day, that day
 * has begun.
 */
export function findToday(database: Database, { account_id, time_zone }: Session, now: number) {
  const today = toDay(toLocalDatetime(now, time_zone))
  const hasBegunTomorrow = database.get`
    select 1 from units where user_id = ${account_id} and day = ${today + 1} and is_done limit 1`
  return hasBegunTomorrow ? today + 1 : today
}

export interface Unit {
  user_id: number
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
    where habits.user_id = ${userId} and deleted_at is null and day between ${firstDay} and ${lastDay}`
}

export function readDoneDaysOfHabit(database: Database, habitId: number) {
  return database.lists<[number]>`
    select day from units where user_habit_id = ${habitId} and is_done order by day`.map(([day]) => day)
}

/** Idempotent: a repeated request does not even change the time of the last change. */
export function setUnit(database: Database, unit: Unit) {
  const { user_id, user_habit_id, day, slot_id, job_id, is_done, second } = unit
  const changed = database.run`
    update units set is_done = ${is_done}, second = ${second}
    where user_habit_id = ${user_habit_id} and day = ${day} and slot_id = ${slot_id} and job_id = ${job_id}
      and is_done != ${is_done}`
  if (changed || !is_done) return
  database.run`
    insert or ignore into units (user_id, user_habit_id, day, slot_id, job_id, is_done, second)
    values (${user_id}, ${user_habit_id}, ${day}, ${slot_id}, ${job_id}, 1, ${second})`
}

/** How many units of a habit are done on each day of a range. */
export function readDoneCounts(database: Database, habitId: number, firstDay: number, lastDay: number) {
  return new Map(
    database.lists<[number, number]>`
      select day, count(*) from units
      where user_habit_id = ${habitId} and day between ${firstDay} and ${lastDay} and is_done group by day`,
  )
}

/**
 * The number of days on which the person has checked something off, including deleted habits. The query jumps from day
 * to day in the index, because `count(distinct day)` would read every unit.
 */
export function countActiveDays(database: Database, userId: number) {
  return database.get<{ count: number }>`
    with recursive active (day) as (
      select min(day) from units where user_id = ${userId} and is_done
      union all
      select (select min(day) from units where user_id = ${userId} and is_done and day > active.day)
      from active where day is not null
    )
    select count(day) as count from active`!.count
}

/** A routine's slot is done when all its jobs are. */
export function countDoneSlots(database: Database, habitId: number, unitsPerSlot: number) {
  return database.get<{ count: number }>`
    select count(*) as count from (
      select 1 from units where user_habit_id = ${habitId} and is_done
      group by day, slot_id having count(*) = ${unitsPerSlot}
    )`!.count
}
