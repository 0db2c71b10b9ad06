/*
 * Describes the files behind the feed: insights of several kinds, quizzes, the order of the feed,
 * stories, diary entries and text pages. The feed itself holds ids, not the entries. A quiz is
 * split in two, its place among the insights and its questions in a record of its own, and the
 * `Insight` type describes both halves joined, as library.ts joins them. Parsing also fills in
 * defaults, so the parsed result has to be used rather than the raw JSON.
 */
import * as z from 'zod'
import { address } from './records.ts'

const id = z.int().positive()
const text = z.string().min(1)

/** "top" by default, because the pictures of small tiles are empty there. */
const titlePosition = z.enum(['top', 'bottom', 'center']).default('top')

/**
 * A plain object of schemas, not a schema, so that it can be spread into several strict objects.
 * `day` has no lower bound, unlike the ids.
 */
const placeInFeed = {
  id,
  insight_id: id,
  likes_count: z.int().nonnegative(),
  is_new: z.boolean(),
  day: z.int(),
  first_generation_active_day: z.int(),
  habit_id: id.optional(),
  habit_category_id: id.optional(),
  title_position: titlePosition,
}

/**
 * For each kind of insight except a quiz, which takes its title, description and preview from its
 * own record.
 */
const common = {
  ...placeInFeed,
  title: text,
  description: z.string(),
  preview: address.optional(),
  carousel_preview: address.optional(),
  title_color: z.enum(['dark', 'light']).optional(),
}

/**
 * Exactly one answer per question must be right: none or two fail. An empty list of answers fails
 * by the same check, as it has no right one.
 */
export const quizRecord = z.strictObject({
  id,
  type: z.literal('quiz'),
  title: text,
  description: z.string(),
  preview: address.optional(),
  time_to_pass: z.int().positive(),
  show_all_answers_right: z.boolean(),
  questions: z
    .array(
      z.strictObject({
        question: text,
        description: text,
        answers: z
          .array(z.strictObject({ answer: text, is_right: z.boolean() }))
          .refine(answers => answers.filter(answer => answer.is_right).length === 1, 'must have one right answer'),
      }),
    )
    .min(1),
  results: z.array(
    z.strictObject({ title: text, description: text, preview: address, min_value: z.int(), max_value: z.int() }),
  ),
})

/**
 * An article may lack a `file` but needs a `text`; podcasts, videos, quotes and infographics need
 * the file. Kinds with equal fields share one branch through an enum.
 */
export const insightRecord = z.discriminatedUnion('type', [
  z.strictObject({
    ...common,
    type: z.literal('article'),
    file: address.optional(),
    text,
    time: z.int().positive(),
    quote_text: text.optional(),
    quote_author: text.optional(),
    in_featured: z.boolean().optional(),
    featured_type: z.enum(['ideas_for_habits', 'experts_say', 'faqs_with_experts']).optional(),
    expert_name: text.optional(),
    expert_photo: address.optional(),
    expert_description: text.optional(),
    expert_text: text.optional(),
  }),
  z.strictObject({ ...common, type: z.enum(['podcast', 'video']), file: address, duration: z.int().positive() }),
  z.strictObject({ ...common, type: z.enum(['quote', 'infographic']), file: address }),
  z.strictObject({ ...common, type: z.literal('reflection_question'), question: text }),
  // The other fields of a quiz are in quizzes.json, for the feed and the courses.
  z.strictObject({ ...placeInFeed, type: z.literal('quiz') }),
])

/**
 * For example, [[5, [7, 8]], [9]] is a page 0 with entry 5 and a group of 7 and 8, then a page 1
 * with entry 9. Empty pages and empty groups fail, while the carousel may be empty.
 */
export const feedRecord = z.strictObject({
  /** From page 0, the oldest. A list inside a page is a group. */
  pages: z.array(z.array(z.union([id, z.array(id).min(1)])).min(1)).min(1),
  carousel: z.array(id),
})

/**
 * `files` and `texts` are separate lists whose lengths are not compared, and `texts` may be empty.
 */
export const storyRecord = z.strictObject({
  id,
  type: z.literal('story'),
  title: text,
  preview: address,
  files: z.array(address).min(1),
  texts: z.array(text),
  likes_count: z.int().nonnegative(),
  linked_article_id: id.optional(),
})

/**
 * Has no id, unlike a story, so the library keeps these as a list and not as a map.
 */
export const superStoryRecord = z.strictObject({
  title: text,
  preview: address,
  carousel_preview: address,
  title_position: titlePosition,
  files: z.array(address).min(1),
  texts: z.array(text),
  likes_count: z.int().nonnegative(),
  linked_insight: id.optional(),
})

export const diaryRecord = z.strictObject({
  diary_id: id,
  type: z.enum(['daily', 'habit']),
  mood: z.int().min(1).max(6),
  text,
  hint: z.string(),
  tag: text,
})

export const pageRecord = z.strictObject({ title: text, text: z.array(text).min(1) })

type Quiz = z.infer<typeof quizRecord>
type InsightEntry = z.infer<typeof insightRecord>
/**
 * Takes the bare quiz entry out of the union and puts it back combined with the full quiz. After a
 * check for type "quiz", the questions and results can be read.
 */
export type Insight = Exclude<InsightEntry, { type: 'quiz' }> | (Extract<InsightEntry, { type: 'quiz' }> & Quiz)
export type Story = z.infer<typeof storyRecord>
