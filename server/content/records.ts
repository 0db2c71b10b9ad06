/*
 * Checks categories, habits, routines and lists, and defines the `address` pattern that the course
 * and feed schemas use too. Habits and routines are built from the same fields and told apart by
 * `type`; a routine adds a duration and at least one job.
 */
import * as z from 'zod'

/** Schemas of the sample content's files: what the app receives, without the fields that depend on the person. */

const id = z.int().positive()
const text = z.string().min(1)
/**
 * One file name directly in the folder: "/media/a/b.png" fails, and so does a full web address,
 * since the library adds the public part later. The library's pattern for hashing allows the same
 * characters; change both together, or it would match just part of a name.
 */
export const address = z.string().regex(/^\/(media|pages)\/[\w.-]+$/, 'must be an address like "/media/name.png"')

export const categoryRecord = z.strictObject({
  id,
  order: z.int(),
  title: text,
  icon_active: address,
  tracking_image: address,
})

const catalogueFields = {
  id,
  habit_id: id,
  category_id: id,
  name: text,
  description: text,
  description_long: z.string(),
  icon_active: address,
  icon_inactive: address,
  journey_image: address,
  created_at: z.literal('new').optional(),
  on_track: z.int().nonnegative(),
  expert_name: text.optional(),
  expert_description: text.optional(),
  expert_photo: address.optional(),
}

const jobRecord = z.strictObject({
  job_id: id,
  id,
  title: text,
  description: z.string(),
  icon_active: address,
  icon_inactive: address,
  pos: z.int(),
})

export const habitRecord = z.strictObject({ ...catalogueFields, type: z.literal('habit') })
export const routineRecord = z.strictObject({
  ...catalogueFields,
  type: z.literal('routine'),
  duration: text,
  jobs: z.array(jobRecord).min(1),
})

/**
 * Not strict on the outside, unlike the other records here: unknown keys are dropped without an
 * error.
 */
export const listsRecord = z.object({
  top_habits: z.array(id),
  top_routines: z.array(id),
  onboarding_habits: z.array(id),
  custom_icons: z.array(z.strictObject({ id, icon_active: address, icon_inactive: address })),
  visual_motivations: z.array(z.strictObject({ id, preview: address, file: address, is_deleted: z.boolean() })),
})

export type CatalogueHabit = z.infer<typeof habitRecord>
export type Routine = z.infer<typeof routineRecord>
