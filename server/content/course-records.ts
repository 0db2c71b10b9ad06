/*
 * Describes the shape of a course file as zod schemas, built from the inside out: article elements
 * and buttons go into pages, pages into the blocks of a chapter, chapters into modules, and
 * modules into the course. One schema is exported for parsing, and the exported types are inferred
 * from the same definitions, so types and checks change together. The objects are strict: an
 * unknown or misspelt key makes the parse fail instead of being dropped. Each value is checked on
 * its own, so references between ids are not compared here.
 */
import * as z from 'zod'
import { address } from './records.ts'

/**
 * Zero, negative numbers, fractions and numbers written as strings all fail.
 */
const id = z.int().positive()
/**
 * Refuses the empty string but accepts one of spaces, because nothing is trimmed. Fields that may
 * be empty, such as `hint`, use `z.string()` instead.
 */
const text = z.string().min(1)
/**
 * The set drops exact repeats, so its size falls below the length: ['Tea', 'Tea'] gives 1 against
 * 2 and fails. ['Tea', 'tea'] passes, because case counts.
 */
const texts = z
  .array(text)
  .min(1)
  .refine(items => new Set(items).size === items.length, 'must all be different')

/**
 * The outer `type` picks the schema for `content`; a `type` inside `content` is a separate field
 * with its own values, as in an image that is "lead" or "inline". A list may have no items, and
 * each field of an item is optional, so code that shows a list has to cope with both.
 */
const articleElement = z.discriminatedUnion('type', [
  z.strictObject({
    type: z.literal('image'),
    content: z.strictObject({
      file: address,
      size: z.enum(['large', 'medium', 'small']),
      type: z.enum(['lead', 'inline']),
    }),
  }),
  z.strictObject({
    type: z.literal('title'),
    content: z.strictObject({
      text,
      style: z.enum(['title', 'subtitle']),
      align: z.enum(['left', 'center', 'right']).optional(),
    }),
  }),
  z.strictObject({ type: z.literal('text'), content: z.strictObject({ text }) }),
  z.strictObject({
    type: z.literal('highlight'),
    content: z.strictObject({
      type: z.enum(['example', 'tip', 'custom']),
      icon: address.optional(),
      title: text.optional(),
      text,
      colour: text.optional(),
    }),
  }),
  z.strictObject({
    type: z.literal('list'),
    content: z.strictObject({
      title: text.optional(),
      type: z.enum(['numbered', 'bullets']),
      items: z.array(
        z.strictObject({
          title: text.optional(),
          text: text.optional(),
          image: address.optional(),
          example: text.optional(),
        }),
      ),
    }),
  }),
])

// The app would treat a caption with a dot as the key of a text.
const caption = text.regex(/^[^.]+$/, 'must not hold a dot')

/**
 * A closed set: a course file that uses another action fails to load until the action is added
 * here.
 */
const action = z.enum([
  'next',
  'share',
  'add_reflection',
  'open_text_input',
  'add_motivation',
  'visit_community',
  'open_reflections_list',
  'open_habit_stats',
  'open_journey',
  'edit_habit',
  'habit_reminder',
  'tracking_tutorial',
  'longtap_tutorial',
  'open_bonus_article',
  'open_bonus_quiz',
])

/**
 * What a button may carry depends on its type. A big one needs a `name` and is the one kind that
 * takes an `action`; "small" and "done" accept nothing besides `type`, so a name on them is
 * refused. Note the key `color` here against `colour` in a highlight: strict objects don't accept
 * one for the other.
 */
const button = z.discriminatedUnion('type', [
  z.strictObject({
    type: z.literal('big'),
    name: caption,
    skip: z.boolean().optional(),
    skip_name: caption.optional(),
    action: action.optional(),
    reflection_type: z.enum(['habit', 'daily']).optional(),
    input_title: text.optional(),
    input_hint: text.optional(),
    community_url: address.optional(),
  }),
  z.strictObject({ type: z.literal('skip'), skip_name: caption.optional(), color: text.optional() }),
  z.strictObject({ type: z.enum(['small', 'done']) }),
])

/**
 * Narrows the values but not the type: {type: 'small'} passes `button` and then fails here, yet
 * TypeScript still sees all the variants. Code that reads `name` from such a button has to check
 * `type` first.
 */
const bigButton = button.refine(({ type }) => type === 'big', 'must be a big one')

/**
 * The rule for `button` differs by page type. Articles and selector results need one of any kind,
 * the two reminder pages and the end of a module need a big one, and for media, letters, bonuses
 * and a completed exercise it is optional. Selectors, forms, week days and pickers refuse the key
 * altogether. `setting_type` is required for week days and pickers but optional for a selector. A
 * video has an id inside `content` besides the id of its page.
 */
const page = z.discriminatedUnion('type', [
  z.strictObject({ id, type: z.literal('course_article'), content: z.array(articleElement).min(1), button }),
  z.strictObject({
    id,
    type: z.literal('selector'),
    content: z.strictObject({
      title: text,
      options: texts,
      other_limit: z.int(),
      use_for_photo: z.boolean(),
      use_for_result: z.boolean(),
    }),
    setting_type: z.enum(['habit_hook', 'reward', 'intention_location']).optional(),
  }),
  z.strictObject({
    id,
    type: z.literal('selector_result'),
    content: z.strictObject({ highlight_icon: address, highlight_title: text }),
    button,
  }),
  z.strictObject({
    id,
    type: z.literal('form_single'),
    content: z.strictObject({
      title: text,
      text_before: z.string(),
      text_after: z.string(),
      hint: z.string(),
      examples: texts,
      use_for_photo: z.boolean(),
    }),
  }),
  z.strictObject({
    id,
    type: z.literal('form_multiple'),
    content: z.strictObject({
      title: text,
      multiple_answers: z
        .array(z.strictObject({ field_name: text, field_hint: z.string(), use_for_photo: z.boolean() }))
        .min(1),
      examples: texts.optional(),
    }),
  }),
  z.strictObject({
    id,
    type: z.literal('week_days'),
    content: z.strictObject({ title: text }),
    setting_type: z.literal('intention_days'),
  }),
  z.strictObject({
    id,
    type: z.literal('picker'),
    content: z.strictObject({
      title: text,
      subtitle: text.optional(),
      picker_type: z.enum(['time', 'units']),
      dayCycle: z.boolean().optional(),
    }),
    setting_type: z.enum(['intention_time', 'small_steps']),
  }),
  z.strictObject({
    id,
    type: z.literal('habit_reminder'),
    content: z.strictObject({ title: text, subtitle: text.optional(), hidden_card: z.boolean() }),
    button: bigButton,
  }),
  z.strictObject({
    id,
    type: z.literal('reminder'),
    content: z.strictObject({
      title: text,
      notification_type: z.enum(['back_to_course', 'daily_reflection', 'habit_reflection']),
      picker_time: z.string().regex(/^\d\d:\d\d$/),
    }),
    button: bigButton,
  }),
  z.strictObject({
    id,
    type: z.literal('letter'),
    content: z.strictObject({ title: text, text, signature: text, photo: address }),
    button: button.optional(),
  }),
  z.strictObject({
    id,
    type: z.literal('infographic'),
    content: z.strictObject({ file: address }),
    button: button.optional(),
  }),
  z.strictObject({
    id,
    type: z.literal('share_bonus'),
    content: z.strictObject({ file: address, title: text }),
    button: button.optional(),
  }),
  z.strictObject({
    id,
    type: z.literal('video'),
    content: z.strictObject({
      id,
      file: address,
      preview: address,
      duration: z.int().positive(),
      full_screen: z.boolean(),
    }),
    button: button.optional(),
  }),
  z.strictObject({
    id,
    type: z.literal('animation'),
    content: z.strictObject({ url: address, audio: address.optional(), sound: address.optional() }),
    button: button.optional(),
  }),
  // The file contains only the id of the article or quiz; the response contains all of it.
  z.strictObject({ id, type: z.literal('bonus_article'), content: z.strictObject({ id }), button: button.optional() }),
  z.strictObject({ id, type: z.literal('bonus_quiz'), content: z.strictObject({ id }), button: button.optional() }),
  z.strictObject({
    id,
    type: z.literal('exercise_complete'),
    content: z.strictObject({ exercise_name: text, icon: address, title: text, text }),
    button: button.optional(),
  }),
  z.strictObject({
    id,
    type: z.literal('module_complete'),
    content: z.strictObject({ image: address, title: text, text }),
    button: bigButton,
  }),
])

/**
 * `module_id` and `chapter_id` repeat the id of the enclosing object, but the schema does not
 * compare them, so keep them equal when moving a chapter or block. A block may leave out its
 * `type`; it needs at least one page either way.
 */
const chapter = z.strictObject({
  id,
  module_id: id,
  chapter_number: z.int().positive(),
  title: text,
  journey_title: text,
  description: text,
  type: z.enum(['default', 'motivations', 'intention', 'small_steps', 'habit_hook', 'reward']),
  variant: z.enum(['default', 'short']),
  journey_active_icon: address,
  journey_inactive_icon: address,
  blocks: z
    .array(
      z.strictObject({
        id,
        chapter_id: id,
        type: z.enum(['reminder', 'module_complete']).optional(),
        pages: z.array(page).min(1),
      }),
    )
    .min(1),
})

/**
 * The minimum also matters to `completeChapter`, which asks whether every chapter of a module is
 * completed: for an empty list that would be true at once.
 */
const module = z.strictObject({
  id,
  version: z.int().positive(),
  title: text,
  module_number: z.int().positive(),
  journey_title: text,
  journey_lighthouse_image: address,
  chapters: z.array(chapter).min(3),
})

/**
 * `findCourse` looks a course up by `id` and `version` together. The `version` of a module is a
 * separate number that plays no part in that lookup.
 */
export const courseRecord = z.strictObject({ id, version: z.int().positive(), modules: z.array(module).min(1) })

/**
 * The inferred type shows structure only. Ranges, patterns and minimum lengths exist at run time,
 * so an `id` is a plain number to TypeScript.
 */
export type Module = z.infer<typeof module>
/**
 * A union by `type`: checking that field narrows `content` and tells whether `button` exists.
 */
export type Page = z.infer<typeof page>
