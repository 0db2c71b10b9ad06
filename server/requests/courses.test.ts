/*
 * Plays a new person through a course over the HTTP requests, then checks the content of bonus
 * pages. The first test builds on its own earlier steps: the chapter completions determine the
 * progress, the module dates and the journey that are read later, so their order matters.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startTestServer } from '../testing.ts'

test('walking through a course', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  await phone.register()
  const { id } = await phone.addHabit(26, '2026-03-01 08:00:00')
  const module = { user_habit_id: id, course_id: 1, course_version: 1, module_id: 11 }
  const complete = (chapter_id: number, date: string) =>
    phone.post('courses/chapter-completed', { ...module, chapter_id, event_datetime: `${date} 10:00:00` })

  // Chapter 111 is sent twice, and the first date has to stay: 1 March is still expected further
  // down. On 9 March the progress is therefore 2 / 11, for chapters 111 and 112, and not 3 / 11.
  await complete(111, '2026-03-01')
  await complete(111, '2026-03-04')
  await complete(112, '2026-03-02')
  const progress = async (date: string) => (await phone.get('courses/daily-progress', { date }))[id].progress
  assert.deepEqual(
    [await progress('2026-02-28'), await progress('2026-03-01'), await progress('2026-03-09')],
    [0, 1 / 11, 2 / 11],
  )

  await complete(113, '2026-03-03')
  // The indexes are course 1, version 1 and its first module. Three chapters are done by now, but
  // the module is not complete yet.
  const before = (await phone.get('courses/modules', { course_id: 1, version: 1 }))[1][1][0]
  assert.deepEqual(before.module_completions, {})
  assert.deepEqual(before.chapter_completions[id][111], {
    chapter_id: 111,
    chapter_number: 1,
    chapter_title: 'A time and a place',
    user_habit_id: id,
    date: '2026-03-01',
  })
  // This chapter completes module 11 without a request for the module, which takes the date 5
  // March. Module 12 is completed by its own request, with no chapter done.
  await complete(114, '2026-03-05')
  await phone.post('courses/module-completed', { ...module, module_id: 12, event_datetime: '2026-03-06 10:00:00' })
  const modules = (await phone.get('courses/modules'))[1][1]
  const datesOf = modules.map((entry: any) => entry.module_completions[id]?.date)
  assert.deepEqual(datesOf, ['2026-03-05', '2026-03-06', undefined])
  const journey = await phone.get('courses/journey', { user_habit_id: id })
  assert.deepEqual(
    journey.map((entry: any) => entry.is_completed),
    [true, true, false],
  )

  // The first pair names a chapter of module 11 under module 12; the second names a course other
  // than that of the habit.
  for (const wrong of [
    { module_id: 12, chapter_id: 111 },
    { course_id: 2, module_id: 21, chapter_id: 211 },
  ]) {
    const body = { ...module, event_datetime: '2026-03-06 10:00:00', ...wrong }
    assert.equal((await phone.send('POST courses/chapter-completed', { body })).status, 400)
  }

  const content = { text: '🌿 outdoors', nested: { '0': ['a', null] }, isSelectorAnswer: true }
  const form = { user_habit_id: id, chapter_id: 111, page_id: 11104 }
  // The second save for the same page must replace this one, and its emoji, null and numeric key
  // must come back unchanged.
  await phone.post('courses/save-form', { ...form, content: { text: 'elsewhere' } })
  await phone.post('courses/save-form', { ...form, content })
  assert.deepEqual(await phone.get('courses/forms', { user_habit_id: id, chapter_id: 111 }), [
    { page_id: 11104, content },
  ])
})

test('bonus pages hold the whole article and quiz', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  await phone.register()
  const pagesOf = async (id: number) =>
    (await phone.get('courses/module', { id })).chapters.flatMap((chapter: any) =>
      chapter.blocks.flatMap((block: any) => block.pages),
    )
  const article = (await pagesOf(11)).find((page: any) => page.type === 'bonus_article').content
  const quiz = (await pagesOf(12)).find((page: any) => page.type === 'bonus_quiz').content
  assert.deepEqual([article.id, article.type, article.is_liked], [1801, 'article', false])
  assert.ok(article.text.includes('<p>'))
  assert.deepEqual([quiz.id, quiz.questions.length > 2], [1611, true])
})
