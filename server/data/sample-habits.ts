import type { DemoHabit } from '../content/account-records.ts'
import type { Content } from '../content/library.ts'
import { toDate, toDay } from '../rules/days.ts'
import { isPlannedOn } from '../rules/plan.ts'
import { completeChapter } from './courses.ts'
import type { Database } from './database.ts'

const NOON = '12:00'

/** Adds a demo habit, and generates its history from the exceptions in its record. */
export function addSampleHabit(
  database: Database,
  content: Content,
  userId: number,
  habit: DemoHabit,
  today: number,
  datetimeOf: (daysAgo: number) => string,
) {
  const { id, habit_id, first_day, deleted, repeat_days, times } = habit
  const preset = content.catalogue.get(habit_id ?? 0)
  const jobs = preset?.type === 'routine' ? preset.jobs : []
  const courseId = preset?.type === 'routine' ? 2 : 1
  const firstDay = toDay(datetimeOf(first_day))

  database.run`
    insert into habits (id, user_id, type, habit_id, name, icon_id, creation_datetime, first_day, deleted_at,
      base_course_id, base_course_version, required_chapters_count, places, reflection_reminder_time,
      has_reflection_notify, small_steps_value, small_steps_unit, reward_key, habit_hook_text, visual_motivation_id,
      motivation_text)
    values (${id}, ${userId}, ${preset?.type ?? 'habit'}, ${habit_id}, ${habit.name}, ${habit.icon_id},
      ${datetimeOf(first_day)}, ${firstDay}, ${deleted === undefined ? null : datetimeOf(deleted)},
      ${courseId}, 1, 1, ${JSON.stringify(habit.places)}, ${habit.reflection_reminder_time},
      ${habit.has_reflection_notify}, ${habit.small_steps_value}, ${habit.small_steps_unit}, ${habit.reward_key},
      ${habit.habit_hook_text}, ${habit.visual_motivation_id}, ${habit.motivation_text})`
  database.run`
    insert into schedules (user_habit_id, from_day, repeat_days)
    values (${id}, ${firstDay}, ${repeat_days && JSON.stringify(repeat_days)})`

  // Slots and jobs are numbered by their habit: 21 is the first of habit 2.
  const slots = times.map((slot, position) => ({ id: id * 10 + position + 1, position, ...slot }))
  for (const slot of slots) {
    database.run`
      insert into slots (id, user_habit_id, position, time, reminder, has_notify, added_day)
      values (${slot.id}, ${id}, ${slot.position}, ${slot.time}, ${slot.reminder}, ${slot.has_notify}, ${firstDay})`
  }
  const jobIds = jobs.map((_, index) => id * 10 + index + 1)
  for (const [index, job] of jobs.entries()) {
    database.run`insert into jobs (id, user_habit_id, habit_job_id) values (${jobIds[index]}, ${id}, ${job.job_id})`
  }

  const units = slots.flatMap(slot => (jobs.length ? jobIds : [0]).map(jobId => ({ slot, jobId })))
  for (const { day, count } of listDoneDays(habit, today, units.length)) {
    for (const { slot, jobId } of units.slice(0, count)) {
      database.run`
        insert into units (user_id, user_habit_id, day, slot_id, job_id, is_done, second)
        values (${userId}, ${id}, ${day}, ${slot.id}, ${jobId}, 1, ${secondOf(slot.time, day)})`
    }
  }

  for (const [chapterId, daysAgo] of Object.entries(habit.chapters)) {
    const module = [...content.modules.values()].find(({ chapters }) => chapters.some(({ id }) => id === +chapterId))!
    completeChapter(database, id, module, Number(chapterId), toDate(today - daysAgo))
  }
}

function planOf(habit: DemoHabit, today: number) {
  const firstDay = today - habit.first_day
  return { firstDay, schedules: [{ fromDay: firstDay, weekdays: habit.repeat_days }], slots: [], unitsPerSlot: 1 }
}

/** That day, or the last planned one before it, so that the history is valid on whatever weekday it is generated. */
export function findPlannedDay(habit: DemoHabit, today: number, daysAgo: number) {
  const plan = planOf(habit, today)
  let day = today - daysAgo
  while (day > plan.firstDay && !isPlannedOn(plan, day)) day--
  return day
}

/** Every planned day before today is completed, except for the missed and partly done ones. */
function listDoneDays(habit: DemoHabit, today: number, unitsPerDay: number) {
  const plan = planOf(habit, today)
  const counts = new Map(habit.partly.map(({ day, done }) => [findPlannedDay(habit, today, day), done]))
  for (const daysAgo of habit.missed) counts.set(findPlannedDay(habit, today, daysAgo), 0)
  const days = []
  for (let day = plan.firstDay; day < today - (habit.deleted ?? 0); day++) {
    if (isPlannedOn(plan, day)) days.push({ day, count: counts.get(day) ?? unitsPerDay })
  }
  return days
}

/** Some minutes after the planned time, different for each day. */
function secondOf(time: string | null, day: number) {
  const [hours, minutes] = (time ?? NOON).split(':').map(Number)
  return hours! * 3600 + minutes! * 60 + ((day * 97) % 600)
}
