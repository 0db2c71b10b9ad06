/*
 * Tests reading and changing the journal, and the choice of a question for a mood. The first test
 * is one long sequence on Ann's existing entries: each step relies on what the steps before it
 * added or deleted, so their order matters.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startTestServer } from '../testing.ts'

test('the journal is paged from its beginning on, and its entries can be changed', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-ann')
  await phone.signIn('ann@example.com')
  const idsOf = ({ data }: { data: { id: number }[] }) => data.map(({ id }) => id)

  // Without a page the last one is given. Pages are filled from the oldest entry on, 10 + 10 + 7
  // for 27 entries, but each lists its newest first.
  const newest = await phone.get('journal/reflections')
  assert.deepEqual([newest.page, idsOf(newest)], [2, [27, 26, 25, 24, 23, 22, 21]])
  assert.deepEqual(idsOf(await phone.get('journal/reflections', { page: 0 })), [10, 9, 8, 7, 6, 5, 4, 3, 2, 1])
  const count = async (query: object) => (await phone.get('journal/reflections', { page: 0, ...query })).data.length
  assert.equal(await count({ type: 'deleted_habit' }), 3)
  assert.equal(await count({ type: 'instant' }), 4)
  // Page 5 does not exist for this habit, so the answer falls back to page 0 and says so.
  assert.deepEqual(await phone.get('journal/reflections', { type: 'habit', user_habit_id: 4, page: 5 }), {
    data: newest.data.filter(
      (entry: { users_diary?: { user_habit_id: number } }) => entry.users_diary?.user_habit_id === 4,
    ),
    page: 0,
  })

  // An entry for an earlier day takes its place among the others.
  const date = newest.data.at(-1).date
  // The id 0 is valid and must not be mistaken for a missing one.
  const life_spheres = [{ id: 0 }, { title: 'Garden' }]
  const entry = {
    date,
    general_answer: 'Rain',
    diary_answer: '',
    reflection_name: '',
    life_spheres,
    missed_habit: false,
  }
  await phone.post('diaries/add-to-user', { ...entry, mood: 4, diary_id: 4 })
  const { data } = await phone.get('journal/reflections')
  const added = data.find(({ id }: { id: number }) => id > 100)
  // The entry has the date of the oldest one on this page and is placed before it, as the newer of
  // the two. That makes it seventh of eight.
  assert.equal(data.indexOf(added), 6)
  assert.deepEqual([added.users_diary.type, added.users_diary.life_spheres], ['daily', life_spheres])

  // Only two fields are sent. The others must stay, while the text of the question follows the new
  // diary_id.
  await phone.put('diaries/edit', { id: added.id, mood: 1, diary_id: 1 })
  const changed = (await phone.get('journal/reflections')).data[6]
  assert.deepEqual(changed.users_diary, {
    ...added.users_diary,
    mood: 1,
    diary: {
      diary_id: 1,
      text: 'What would be a small comfort right now?',
      hint: 'It would do me good to',
      tag: 'a small comfort',
    },
  })

  // An id counts only together with its kind: a diary cannot be deleted as an answer.
  assert.equal(
    (await phone.send('DELETE users-insights-answers/delete-from-user', { query: { id: added.id } })).status,
    404,
  )
  await phone.delete('diaries/delete-from-user', { id: added.id })
  await phone.delete('diaries/delete-all')
  // The four that remain are answers to questions, which deleting all diaries does not touch.
  assert.equal(await phone.get('journal/reflections/count'), 4)
  // Deleting all habits empties the journal too, and an empty journal has page 0.
  await phone.delete('habits/users-habits/delete-all')
  assert.deepEqual(await phone.get('journal/reflections'), { data: [], page: 0 })
})

test('the second question for a mood', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  await phone.register()
  const questionFor = async (query: object) => {
    const { diary_id, mood } = await phone.get('diaries', { ...query })
    return [diary_id, mood]
  }
  assert.deepEqual(await questionFor({ type: 'daily', mood: 2, missed_habit: false }), [2, 2])
  assert.deepEqual(await questionFor({ type: 'habit', mood: 2 }), [12, 2])
  // A missed habit overrides the mood: the question for mood 6 is given, though 2 was sent.
  assert.deepEqual(await questionFor({ type: 'habit', mood: 2, missed_habit: true }), [16, 6])
})
