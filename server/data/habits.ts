import type { Plan } from '../rules/plan.ts'
import type { Weekday } from '../rules/days.ts'
import type { Database } from './database.ts'

interface HabitRow {
  id: number
  user_id: number
  type: 'habit' | 'routine'
  habit_id: number | null
  name: string | null
  icon_id: number | null
  creation_datetime: string
  first_day: number
  deleted_at: string | null
  base_course_id: number
  base_course_version: number
  required_chapters_count: number
  places: string
  reflection_reminder_time: string | null
  has_reflection_notify: number
  small_steps_value: number | null
  small_steps_unit: string | null
  reward_key: string | null
  habit_hook_text: string | null
  habit_hook_remind_before_seconds: number | null
  visual_motivation_id: number | null
  motivation_text: string | null
}

interface SlotRow {
  id: number
  user_habit_id: number
  time: string | null
  reminder: string | null
  has_notify: number
  added_day: number
  removed_day: number | null
}

interface JobRow {
  id: number
  user_habit_id: number
  habit_job_id: number
}

interface ScheduleRow {
  user_habit_id: number
  from_day: number
  repeat_days: string | null
}

/** A habit with all that belongs to it, including removed slots, which past days still need. */
export interface Habit {
  row: HabitRow
  slots: SlotRow[]
  jobs: JobRow[]
  plan: Plan
  isDeleted: boolean
}

function groupByHabit<Row extends { user_habit_id: number }>(rows: Row[]) {
  return Map.groupBy(rows, row => row.user_habit_id)
}

function joinHabits(rows: HabitRow[], slots: SlotRow[], jobs: JobRow[], schedules: ScheduleRow[]): Habit[] {
  const slotsOf = groupByHabit(slots)
  const jobsOf = groupByHabit(jobs)
  const schedulesOf = groupByHabit(schedules)
  return rows.map(row => {
    const [ownSlots, ownJobs] = [slotsOf.get(row.id) ?? [], jobsOf.get(row.id) ?? []]
    const plan = {
      firstDay: row.first_day,
      schedules: (schedulesOf.get(row.id) ?? []).map(({ from_day, repeat_days }) => ({
        fromDay: from_day,
        weekdays: repeat_days === null ? null : (JSON.parse(repeat_days) as Weekday[]),
      })),
      slots: ownSlots.map(slot => ({ id: slot.id, addedDay: slot.added_day, removedDay: slot.removed_day })),
      unitsPerSlot: row.type === 'routine' ? ownJobs.length : 1,
    }
    return { row, slots: ownSlots, jobs: ownJobs, plan, isDeleted: row.deleted_at !== null }
  })
}

/** All habits of an account ordered by id, including deleted ones. */
export function readHabits(database: Database, userId: number) {
  return joinHabits(
    database.all<HabitRow>`select * from habits where user_id = ${userId} order by id`,
    database.all<SlotRow>`
      select slots.* from habits cross join slots on user_habit_id = habits.id
      where user_id = ${userId} order by position, slots.id`,
    database.all<JobRow>`
      select jobs.* from habits cross join jobs on user_habit_id = habits.id where user_id = ${userId} order by jobs.id`,
    database.all<ScheduleRow>`
      select schedules.* from habits cross join schedules on user_habit_id = habits.id
      where user_id = ${userId} order by from_day`,
  )
}

export function readLiveHabits(database: Database, userId: number) {
  return readHabits(database, userId).filter(habit => !habit.isDeleted)
}

export function readHabit(database: Database, userId: number, id: number): Habit | undefined {
  return joinHabits(
    database.all<HabitRow>`select * from habits where id = ${id} and user_id = ${userId}`,
    database.all<SlotRow>`select * from slots where user_habit_id = ${id} order by position, id`,
    database.all<JobRow>`select * from jobs where user_habit_id = ${id} order by id`,
    database.all<ScheduleRow>`select * from schedules where user_habit_id = ${id} order by from_day`,
  )[0]
}

/** The habit as it is sent to the app. */
export function toUserHabit({ row, slots, jobs, plan, isDeleted }: Habit) {
  const { first_day: _firstDay, ...fields } = row
  return {
    ...fields,
    is_custom: row.habit_id === null,
    is_deleted: isDeleted,
    base_course_version_id: row.base_course_id * 100 + row.base_course_version,
    repeat_days: plan.schedules.at(-1)!.weekdays,
    times: slots
      .filter(slot => slot.removed_day === null)
      .map(({ id, time, reminder, has_notify }) => ({ id, time, reminder, has_notify: Boolean(has_notify) })),
    ...(row.type === 'routine' && { users_jobs: jobs.map(({ id, habit_job_id }) => ({ id, habit_job_id })) }),
    places: JSON.parse(row.places) as string[],
    has_reflection_notify: Boolean(row.has_reflection_notify),
  }
}
