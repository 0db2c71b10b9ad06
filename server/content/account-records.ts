/*
 * Checks the records of demo accounts and derives their TypeScript types from the same schemas, so
 * that the two cannot drift apart. The small schemas at the top are the parts from which habits,
 * journal entries and finally whole accounts are put together. Objects are strict: a misspelt key
 * is an error and is not dropped silently.
 */
import * as z from 'zod'
import { WEEKDAYS } from '../rules/days.ts'

/** Schemas of the demo accounts' file. Days are counted back from the day on which the sample data is loaded. */

const id = z.int().positive()
const text = z.string()
/**
 * 0 is the day of loading, and a day in the future cannot be expressed. A habit with `first_day`
 * 30 and `deleted` 10 was kept for 20 days.
 */
const daysAgo = z.int().nonnegative()
const time = z.string().regex(/^\d\d:\d\d$/)

/**
 * `habit_id` may be null but has to be written down, while optional fields can be left out.
 */
const habit = z.strictObject({
  id,
  habit_id: id.nullable(),
  name: text.optional(),
  icon_id: id.optional(),
  first_day: daysAgo,
  deleted: daysAgo.optional(),
  missed: z.array(daysAgo).default([]),
  partly: z.array(z.strictObject({ day: daysAgo, done: z.int() })).default([]),
  repeat_days: z.array(z.enum(WEEKDAYS)).nullable().default(null),
  times: z.array(z.strictObject({ time: time.nullable(), reminder: time.nullable(), has_notify: z.boolean() })).min(1),
  places: z.array(text).default([]),
  habit_hook_text: text.optional(),
  reward_key: text.optional(),
  small_steps_value: z.number().optional(),
  small_steps_unit: text.optional(),
  reflection_reminder_time: time.optional(),
  has_reflection_notify: z.boolean().default(false),
  visual_motivation_id: id.optional(),
  motivation_text: text.optional(),
  chapters: z.record(z.string(), daysAgo),
})

const diary = z.strictObject({
  day: daysAgo,
  user_habit_id: id.optional(),
  mood: z.int().min(1).max(5),
  missed_habit: z.boolean().default(false),
  life_spheres: z.array(z.union([z.strictObject({ id: z.int() }), z.strictObject({ title: text })])).default([]),
  general_answer: text,
  diary_answer: text,
  reflection_name: text,
})

/**
 * Shares only `day` with a diary entry. Both are strict, so a journal entry fits one of them at
 * most.
 */
const answer = z.strictObject({ day: daysAgo, insight_id: id, answer: text })

export const accountRecord = z.strictObject({
  id,
  name: text,
  email: z.email().optional(),
  identities: z.record(z.string(), text).default({}),
  web_uuid: z.uuid().optional(),
  registered: daysAgo,
  is_onboarding_finished: z.boolean(),
  data: z.record(z.string(), z.unknown()).optional(),
  habits: z.array(habit),
  likes: z.array(id),
  bookmarks: z.array(z.strictObject({ type: text, id })),
  journal: z.array(z.union([diary, answer])),
})

/**
 * The type after parsing: fields with a default, such as `missed`, are there even if the file
 * omits them.
 */
export type DemoAccount = z.infer<typeof accountRecord>
export type DemoHabit = DemoAccount['habits'][number]
