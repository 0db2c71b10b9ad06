import { toDay } from '../rules/days.ts'
import type { Database } from './database.ts'
import type { Habit } from './habits.ts'

interface NewHabit {
  type: 'habit' | 'routine'
  habit_id: number | null
  name: string | null
  icon_id: number | null
  creation_datetime: string
  base_course_id: number
  base_course_version: number
  required_chapters_count: number
  jobIds: number[]
}

interface SlotFields {
  id?: number | null | undefined
  time: string | null
  reminder: string | null
  has_notify: boolean
}

/** Every habit needs at least one slot to be checked off. */
const EMPTY_SLOT: SlotFields = { time: null, reminder: null, has_notify: false }

export function addHabit(database: Database, userId: number, habit: NewHabit) {
  const firstDay = toDay(habit.creation_datetime)
  const id = database.insert`
    insert into habits (user_id, type, habit_id, name, icon_id, creation_datetime, first_day,
      base_course_id, base_course_version, required_chapters_count)
    values (${userId}, ${habit.type}, ${habit.habit_id}, ${habit.name}, ${habit.icon_id}, ${habit.creation_datetime},
      ${firstDay}, ${habit.base_course_id}, ${habit.base_course_version}, ${habit.required_chapters_count})`
  database.run`insert into schedules (user_habit_id, from_day, repeat_days) values (${id}, ${firstDay}, null)`
  addSlot(database, id, EMPTY_SLOT, 0, firstDay)
  for (const jobId of habit.jobIds)
    database.run`insert into jobs (user_habit_id, habit_job_id) values (${id}, ${jobId})`
  return id
}

function addSlot(database: Database, habitId: number, slot: SlotFields, position: number, day: number) {
  database.run`
    insert into slots (user_habit_id, position, time, reminder, has_notify, added_day)
    values (${habitId}, ${position}, ${slot.time}, ${slot.reminder}, ${slot.has_notify}, ${day})`
}

/**
 * Applies from today on; past days keep the old schedule. After a flight to the west an earlier change may have a date
 * in the future, so later schedules are deleted.
 */
export function setRepeatDays(database: Database, { row }: Habit, repeatDays: string[] | null, today: number) {
  const day = Math.max(today, row.first_day)
  database.run`delete from schedules where user_habit_id = ${row.id} and from_day >= ${day}`
  database.run`
    insert into schedules (user_habit_id, from_day, repeat_days)
    values (${row.id}, ${day}, ${repeatDays && JSON.stringify(repeatDays)})`
}

/** A slot that is missing in the new list applies until yesterday. If it was checked off today, that is deleted. */
export function setSlots(database: Database, { row, slots }: Habit, newSlots: SlotFields[], today: number) {
  const day = Math.max(today, row.first_day)
  const kept = new Set(newSlots.map(slot => slot.id))
  for (const { id, added_day, removed_day } of slots) {
    if (removed_day !== null || kept.has(id)) continue
    // No past day needs this slot.
    if (added_day >= day) database.run`delete from slots where id = ${id}`
    else database.run`update slots set removed_day = ${day} where id = ${id}`
    database.run`delete from units where user_habit_id = ${row.id} and day >= ${day} and slot_id = ${id}`
  }
  for (const [position, slot] of (newSlots.length ? newSlots : [EMPTY_SLOT]).entries()) {
    if (!slot.id) addSlot(database, row.id, slot, position, day)
    else {
      database.run`
        update slots set position = ${position}, time = ${slot.time}, reminder = ${slot.reminder},
          has_notify = ${slot.has_notify} where id = ${slot.id}`
    }
  }
}
