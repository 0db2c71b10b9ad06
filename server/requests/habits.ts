import * as z from 'zod'
import type { Backend } from '../backend.ts'
import type { Content } from '../content/library.ts'
import { addHabit, setRepeatDays, setSlots } from '../data/habit-changes.ts'
import { readHabits, toUserHabit, type Habit } from '../data/habits.ts'
import { findToday } from '../data/units.ts'
import { LIMITS } from '../limits.ts'
import { datetime, id, queryId, shortList, shortText, text, time, weekday } from './fields.ts'
import { findLiveHabit, findOwnHabit } from './own-habits.ts'
import { badRequest, notFound } from './http-error.ts'
import type { Requests } from './requests.ts'

const UNITS = [
  ...['minute', 'hour', 'glass', 'piece', 'step', 'goal', 'task', 'kind_word', 'mile', 'kilometer'],
  ...['kcal', 'pound', 'kilogram', 'page', 'currency_unit'],
]

const newHabit = z.object({
  habit_id: id.nullable(),
  name: text.nullish(),
  icon_id: id.nullish(),
  creation_datetime: datetime,
  base_course_id: z.int(),
  base_course_version: z.int(),
  required_chapters_count: z.int().nonnegative(),
})

const slot = z.object({
  id: id.nullish(),
  time: time.nullable().default(null),
  reminder: time.nullable().default(null),
  has_notify: z.boolean().default(false),
})

const hasOneOfEach = (values: unknown[]) => new Set(values).size === values.length

const changes = z.object({
  id,
  // Null for a preset habit.
  name: text.trim().min(1).nullish(),
  icon_id: id.nullish(),
  repeat_days: z.array(weekday).refine(hasOneOfEach, 'names a day twice').nullish(),
  times: shortList(slot)
    .refine(slots => hasOneOfEach(slots.map(({ id }) => id).filter(Boolean)), 'names a slot twice')
    .nullish(),
  places: shortList(shortText).nullish(),
  reflection_reminder_time: time.nullish(),
  has_reflection_notify: z.boolean().nullish(),
  small_steps_value: z.number().nonnegative().nullish(),
  small_steps_unit: z.enum(UNITS).nullish(),
  reward_key: text.nullish(),
  habit_hook_text: text.nullish(),
  habit_hook_remind_before_seconds: z.int().nonnegative().nullish(),
  visual_motivation_id: id.nullish(),
  motivation_text: text.nullish(),
})

export function habitRequests(requests: Requests, { database, now }: Backend) {
  requests.handle('GET habits/users-habits', {}, ({ userId }) => readHabits(database, userId).map(toUserHabit))

  requests.store('POST habits/users-habits/add', { body: newHabit }, ({ userId, body, content }) => {
    const { count } = database.get<{ count: number }>`select count(*) as count from habits where user_id = ${userId}`!
    if (count >= LIMITS.habits) throw badRequest('These are too many habits.')
    const preset = findPreset(content, body)
    const habit = addHabit(database, userId, {
      ...preset,
      ...chooseCourse(content, preset.type, body),
      creation_datetime: body.creation_datetime,
      required_chapters_count: body.required_chapters_count,
    })
    return toUserHabit(findOwnHabit(database, userId, habit))
  })

  requests.store('PUT habits/users-habits/edit', { body: changes }, ({ userId, body, content, session }) => {
    const habit = findLiveHabit(database, userId, body.id)
    const { repeat_days, times } = body
    if (
      body.visual_motivation_id &&
      !content.lists.visual_motivations.some(pic => pic.id === body.visual_motivation_id)
    ) {
      throw badRequest('visual_motivation_id: is unknown')
    }
    if (habit.row.habit_id === null) rename(habit, body, content)
    const today = findToday(database, session, now())
    if (repeat_days !== undefined) setRepeatDays(database, habit, repeat_days, today)
    if (times !== undefined) {
      const ownSlots = new Set(habit.slots.filter(slot => slot.removed_day === null).map(slot => slot.id))
      if (times?.some(slot => slot.id && !ownSlots.has(slot.id))) throw notFound()
      setSlots(database, habit, times ?? [], today)
    }
    setFields(habit, body)
    return toUserHabit(findOwnHabit(database, userId, body.id))
  })

  function rename({ row }: Habit, { name, icon_id }: z.infer<typeof changes>, content: Content) {
    if (icon_id) checkIcon(content, icon_id)
    database.run`
      update habits set name = ${name ?? row.name}, icon_id = ${icon_id ?? row.icon_id} where id = ${row.id}`
  }

  /** A missing field keeps its value; null resets it to that of a new habit. */
  function setFields({ row }: Habit, body: z.infer<typeof changes>) {
    const next = { ...row, ...body }
    const places = body.places === undefined ? row.places : JSON.stringify(body.places ?? [])
    database.run`
      update habits set places = ${places},
        reflection_reminder_time = ${next.reflection_reminder_time},
        has_reflection_notify = ${next.has_reflection_notify ?? false},
        small_steps_value = ${next.small_steps_value},
        small_steps_unit = ${next.small_steps_unit},
        reward_key = ${next.reward_key},
        habit_hook_text = ${next.habit_hook_text},
        habit_hook_remind_before_seconds = ${next.habit_hook_remind_before_seconds},
        visual_motivation_id = ${next.visual_motivation_id},
        motivation_text = ${next.motivation_text}
      where id = ${row.id}`
  }

  requests.handle(
    'DELETE habits/users-habits/delete',
    { query: z.object({ id: queryId }) },
    ({ userId, query, localNow }) => {
      const { row } = findLiveHabit(database, userId, query.id)
      database.run`update habits set deleted_at = ${localNow} where id = ${row.id}`
      return true
    },
  )

  requests.handle('DELETE habits/users-habits/delete-all', {}, ({ userId }) => {
    database.run`delete from journal where user_id = ${userId}`
    database.run`delete from habits where user_id = ${userId}`
    return true
  })
}

function findPreset(content: Content, { habit_id, name, icon_id }: z.infer<typeof newHabit>) {
  if (habit_id === null) {
    if (!name?.trim()) throw badRequest('name: is missing')
    if (!icon_id) throw badRequest('icon_id: is missing')
    checkIcon(content, icon_id)
    return { type: 'habit' as const, habit_id, name, icon_id, jobIds: [] }
  }
  const record = content.catalogue.get(habit_id)
  if (!record) throw badRequest('habit_id: is unknown')
  const jobIds = record.type === 'routine' ? record.jobs.map(job => job.job_id) : []
  return { type: record.type, habit_id, name: null, icon_id: null, jobIds }
}

function checkIcon(content: Content, iconId: number) {
  if (!content.lists.custom_icons.some(icon => icon.id === iconId)) throw badRequest('icon_id: is unknown')
}

/** The requested course and version if they exist, else the type's base course and its newest version. */
function chooseCourse(content: Content, type: 'habit' | 'routine', wanted: z.infer<typeof newHabit>) {
  const { courses } = content
  const courseId = courses.some(course => course.id === wanted.base_course_id)
    ? wanted.base_course_id
    : type === 'habit'
      ? 1
      : 2
  const versions = courses.filter(course => course.id === courseId).map(course => course.version)
  return {
    base_course_id: courseId,
    base_course_version: versions.includes(wanted.base_course_version)
      ? wanted.base_course_version
      : Math.max(...versions),
  }
}
