/*
 * Handles what people write in their journal: diaries and answers to reflection questions. Both
 * kinds are stored as entries with a type, a date, an optional habit and a content object, through
 * the same data functions. Handlers that write first check that the habit is the person's own and
 * that the question exists. For reading, describeEntry joins a stored entry with the texts of its
 * question, which are looked up in the content each time.
 */
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import type { Content } from '../content/library.ts'
import {
  addEntry,
  changeEntry,
  countEntries,
  deleteAllEntries,
  deleteEntry,
  findEntry,
  listEntries,
  type Entry,
} from '../data/journal.ts'
import { cutPage } from '../rules/pages.ts'
import { date, id, queryBoolean, queryId, queryNumber, shortList, text } from './fields.ts'
import { findOwnHabit } from './own-habits.ts'
import { badRequest, notFound } from './http-error.ts'
import type { Requests } from './requests.ts'

/** A built-in sphere has an id, starting at 0; a sphere of the person's own has a title. */
const lifeSphere = z.union([z.object({ id: z.int().min(0).max(7) }), z.object({ title: text })])
/**
 * The content also has a question with mood 6, for missed habits. It is reached through
 * missed_habit and cannot be sent as a mood.
 */
const mood = z.int().min(1).max(5)

const diary = z.object({
  user_habit_id: id.nullish(),
  diary_id: id.nullish(),
  date,
  general_answer: text,
  diary_answer: text,
  reflection_name: text,
  life_spheres: shortList(lifeSphere),
  mood: mood.nullish(),
  missed_habit: z.boolean(),
})

const answer = z.object({ insight_id: id, date, answer: text, user_habit_id: id.nullish() })

export function journalRequests(requests: Requests, { database }: Backend) {
  requests.handle(
    'GET diaries',
    {
      query: z.object({
        type: z.enum(['daily', 'habit']),
        mood: queryNumber.pipe(mood).optional(),
        missed_habit: queryBoolean.optional(),
      }),
    },
    ({ query, content }) => {
      // A missed habit takes precedence, and type and mood are then ignored. Otherwise both must
      // match, so a request without a mood finds nothing and is refused below.
      const question = content.diaries.find(({ type, mood }) =>
        query.missed_habit ? mood === 6 : type === query.type && mood === query.mood,
      )
      if (!question) throw badRequest('mood: is missing')
      // The type only served the search and is left out of the answer.
      const { type: _type, ...fields } = question
      return fields
    },
  )

  // Adding and editing share this check, hence the partial type: an id that is absent or null is
  // not checked. The habit found is not used, as the call matters only for throwing if it is not
  // the person's own.
  function checkDiary(userId: number, content: Content, { user_habit_id, diary_id }: Partial<z.infer<typeof diary>>) {
    if (user_habit_id) findOwnHabit(database, userId, user_habit_id)
    if (diary_id && !content.diaries.some(question => question.diary_id === diary_id)) {
      throw badRequest('diary_id: is unknown')
    }
  }

  requests.store('POST diaries/add-to-user', { body: diary }, ({ userId, body, content }) => {
    checkDiary(userId, content, body)
    // Date and habit are stored beside the content, everything else within it. The defaults turn
    // absent fields into null.
    const { date, user_habit_id = null, diary_id = null, mood = null, ...fields } = body
    addEntry(database, userId, { type: 'diary', date, user_habit_id, content: { ...fields, diary_id, mood } })
    return true
  })

  // The id is added after partial(), which would otherwise make it optional too.
  requests.store('PUT diaries/edit', { body: diary.partial().extend({ id }) }, ({ userId, body, content }) => {
    checkDiary(userId, content, body)
    const entry = findEntry(database, userId, 'diary', body.id)
    if (!entry) throw notFound()
    // Defaults replace only absent fields. A user_habit_id of null therefore separates the entry
    // from its habit, while leaving it out keeps the habit.
    const { id: _id, date = entry.date, user_habit_id = entry.user_habit_id, ...fields } = body
    // New fields are spread last and win over the stored ones. A body with only mood 1 changes a
    // stored mood 4 and keeps all texts.
    changeEntry(database, { ...entry, date, user_habit_id, content: { ...entry.content, ...fields } })
    return true
  })

  requests.store(
    'POST users-insights-answers/add-to-user',
    { body: answer },
    ({ userId, body: { date, user_habit_id = null, ...fields }, content }) => {
      if (user_habit_id) findOwnHabit(database, userId, user_habit_id)
      // Called for its refusal only; the question is not stored with the answer.
      findQuestion(content, fields.insight_id)
      addEntry(database, userId, { type: 'insight_answer', date, user_habit_id, content: fields })
      return true
    },
  )

  requests.store(
    'PUT users-insights-answers/edit',
    { body: z.object({ id, insight_id: id, date, answer: text }) },
    ({ userId, body: { id, date, ...fields }, content }) => {
      const entry = findEntry(database, userId, 'insight_answer', id)
      if (!entry) throw notFound()
      findQuestion(content, fields.insight_id)
      // Unlike a diary, the content is replaced as a whole, which works because the schema
      // requires all its fields. The habit stays that of the entry, as the request cannot name
      // another.
      changeEntry(database, { ...entry, date, content: fields })
      return true
    },
  )

  // Both kinds get the same two requests for deletion. The constant assertion keeps the types
  // literal, as the data functions need them.
  for (const [path, type] of [
    ['diaries', 'diary'],
    ['users-insights-answers', 'insight_answer'],
  ] as const) {
    requests.handle(`DELETE ${path}/delete-from-user`, { query: z.object({ id: queryId }) }, ({ userId, query }) => {
      // The type is passed along, so the id of a diary sent to the path for answers deletes
      // nothing and gives 404.
      if (!deleteEntry(database, userId, type, query.id)) throw notFound()
      return true
    })

    requests.handle(`DELETE ${path}/delete-all`, {}, ({ userId }) => {
      deleteAllEntries(database, userId, type)
      return true
    })
  }

  requests.handle(
    'GET journal/reflections',
    {
      query: z.object({
        type: z.enum(['instant', 'daily', 'habit', 'deleted_habit']).optional(),
        user_habit_id: queryId.optional(),
        page: queryNumber.optional(),
      }),
    },
    ({ userId, query, content }) => {
      // The filter "habit" means the entries of one habit, so it needs an id. The test for a falsy
      // value is enough, since queryId refuses 0.
      if (query.type === 'habit' && !query.user_habit_id) throw badRequest('user_habit_id: is missing')
      if (query.user_habit_id) findOwnHabit(database, userId, query.user_habit_id)
      const entries = listEntries(database, userId, query.type ?? 'all', query.user_habit_id)
      // The page in the answer is the one that was really cut, which can differ from the one
      // requested.
      const { items, page } = cutPage(entries, query.page)
      // The list serves for order and paging, and only the entries of this page are looked up in
      // full. They are found for certain, as their ids were just listed for the same user.
      return { data: items.map(({ type, id }) => describeEntry(findEntry(database, userId, type, id)!, content)), page }
    },
  )

  requests.handle('GET journal/reflections/count', {}, ({ userId }) => countEntries(database, userId))

  requests.handle(
    'GET habits/reflection-questions',
    { query: z.object({ habit_id: queryId.optional() }) },
    ({ query, content }) => {
      if (query.habit_id && !content.catalogue.has(query.habit_id)) throw badRequest('habit_id: is unknown')
      const questions: Record<number, object> = {}
      // The result is keyed by habit. If a habit has several questions, the last one in the order
      // of the insights remains.
      for (const item of content.insights.values()) {
        if (item.type !== 'reflection_question' || !item.habit_id) continue
        if (query.habit_id && query.habit_id !== item.habit_id) continue
        // Fields are picked by name, so anything else an insight contains stays out of the answer.
        const { id, insight_id, type, question, title, preview, habit_id, habit_category_id } = item
        questions[habit_id] = { id, insight_id, type, question, title, preview, habit_id, habit_category_id }
      }
      return questions
    },
  )

  // Only counted; nothing reads the numbers yet.
  requests.handle('POST insights/view', { body: z.object({ insight_id: id }) }, ({ body, content }) => {
    // Without this check, any number sent would create a row in the settings.
    if (!content.insights.has(body.insight_id)) throw badRequest('insight_id: is unknown')
    // The first view inserts 1; the next conflicts on the key and makes it 2. The key contains no
    // user, so all people share one count per insight.
    database.run`
      insert into settings (key, value) values (${`views of ${body.insight_id}`}, '1')
      on conflict (key) do update set value = value + 1`
    return true
  })
}

/**
 * An unknown id and an insight of another type are refused alike. The return value is narrowed to
 * a question, so callers can read its fields.
 */
function findQuestion(content: Content, insightId: number) {
  const item = content.insights.get(insightId)
  if (item?.type !== 'reflection_question') throw badRequest('insight_id: is no question')
  return item
}

function describeEntry({ id, type, date, user_habit_id, content: fields }: Entry, content: Content) {
  if (type === 'insight_answer') {
    // The question must still be in the content, because findQuestion throws otherwise. A diary is
    // less strict: without its question it gets empty texts.
    const { question, title, preview } = findQuestion(content, fields.insight_id)
    const answer = { id, ...fields, date, user_habit_id, insight: { question, title, preview } }
    return { id, type, date, users_insight_answer: answer }
  }
  // The diary_id moves from the written fields into the nested question, so it is taken out before
  // the rest is spread.
  const { diary_id, ...written } = fields
  const question = content.diaries.find(diary => diary.diary_id === diary_id)
  const diary = { diary_id, text: question?.text ?? '', hint: question?.hint ?? '', tag: question?.tag ?? '' }
  // The type is not stored but follows from the habit: with user_habit_id 4 it is "habit", with
  // null it is "daily".
  const users_diary = { id, type: user_habit_id ? 'habit' : 'daily', user_habit_id, ...written, diary }
  return { id, type, date, users_diary }
}
