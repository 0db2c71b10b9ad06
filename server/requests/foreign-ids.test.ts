/*
 * Checks that a stranger who sends ids of Ann's records gets 404 each time and changes nothing.
 * Her data is read before and after the attempts and compared. Finally the routes of the app are
 * compared with the attempts and the list of requests without ids, so that a new request cannot be
 * left out unnoticed.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { createApp } from '../app.ts'
import type { Backend } from '../backend.ts'
import { Library } from '../content/library.ts'
import { Received } from '../services/received.ts'
import { SETTINGS, startTestServer } from '../testing.ts'

/** They name no record of a person. */
const WITHOUT_IDS = `
  GET profile, PUT profile, DELETE profile, POST auth/logout, POST auth/register-by-device, POST auth/login-by-device,
  POST auth/login-by-web, POST auth/login-by-social, POST auth/register-by-social, POST reset-password/send-code,
  POST reset-password/verify-code, POST reset-password/change-password, GET habits/users-habits, GET habits/all-habits,
  GET habits/all-routines, GET habits/top, GET habits/onboarding-habits, GET habits/custom-icons,
  GET habits/visual-motivations, POST habits/users-habits/add, DELETE habits/users-habits/delete-all,
  GET habits/daily-habits, GET courses/daily-progress, GET stats/profile, GET stats/milestones-days,
  GET courses/modules, GET courses/module, GET feed, GET feed/last-update, GET carousel, GET habits/carousel,
  GET bookmarks/insight, GET bookmarks/stories, GET bookmarks/super-stories, GET stories, GET habits/super-stories,
  GET diaries, DELETE diaries/delete-all, DELETE users-insights-answers/delete-all, GET journal/reflections/count,
  GET habits/reflection-questions, POST insights/view`
  .split(',')
  .map(name => name.trim())

test('nobody reaches what belongs to somebody else', async () => {
  // The server is closed at the end of the block, even if an assertion fails before.
  await using server = await startTestServer()
  const ann = server.newDevice('phone-of-ann')
  // Ann signs in to an account that has records already; the fixed ids below, such as habit 1 and
  // slot 11, rely on them.
  await ann.signIn('ann@example.com')
  const stranger = server.newDevice('phone-of-a-stranger')
  await stranger.register()
  // The schema for datetimes wants a space and no fraction: 2026-03-02T07:00:00.000Z becomes
  // 2026-03-02 07:00:00. The server's clock is used, so that the day is today for the server too.
  const now = new Date(server.clock.now).toISOString().slice(0, 19).replace('T', ' ')
  const date = now.slice(0, 10)
  // The stranger needs a habit too. Some attempts combine its id with a foreign slot or job, which
  // a check of the habit alone would let pass.
  const own = await stranger.addHabit(28, now)

  const everythingOfAnn = async () => {
    const paths = ['habits/users-habits', 'stats/milestones', 'courses/modules', 'bookmarks/super-stories']
    // One answer holds a single page of the journal, so three pages are asked for.
    const pages = [0, 1, 2].map(page => ann.get('journal/reflections', { page }))
    const days = ann.get('habits/daily-habits', { start_date: date, end_date: date })
    const forms = ann.get('courses/forms', { user_habit_id: 1, chapter_id: 111 })
    // Promise.all keeps the order of the requests, whichever ends first, so two results can be
    // compared directly.
    return Promise.all([...paths.map(path => ann.get(path)), ...pages, days, forms])
  }
  const before = await everythingOfAnn()

  const habit = { user_habit_id: 1 }
  const range = { start_date: date, end_date: date }
  // The other fields must be valid, or the request would fail with 400 before the id is looked at.
  const chapter = { ...habit, course_id: 1, course_version: 1, module_id: 12, event_datetime: now }
  const mark = { time: null, is_completed: true, event_datetime: now }
  const diary = {
    date,
    general_answer: '',
    diary_answer: '',
    reflection_name: '',
    life_spheres: [],
    missed_habit: false,
  }
  // For the stranger, liking, bookmarking or reading this id must end as if it did not exist.
  const superStory = { type: 'super_story', id: 1_000_010 }
  const answer = { insight_id: 1501, date, answer: 'mine' }
  // Each name is a method and a path, written as in the list above, because both are compared with
  // the routes later. A name may occur several times, once for each id that the request takes.
  const attempts: [string, { query?: object; body?: object }][] = [
    ['PUT habits/users-habits/edit', { body: { id: 1, reward_key: 'mine' } }],
    ['PUT habits/users-habits/edit', { body: { id: own.id, times: [{ id: 11, time: null }] } }],
    ['DELETE habits/users-habits/delete', { query: { id: 1 } }],
    ['GET courses/calendar-progress', { query: { ...range, ...habit } }],
    ['POST courses/habit-completed', { body: { ...mark, ...habit, user_habit_time_id: 11 } }],
    ['POST courses/habit-completed', { body: { ...mark, user_habit_id: own.id, user_habit_time_id: 31 } }],
    [
      'POST courses/habit-completed',
      { body: { ...mark, user_habit_id: own.id, user_habit_time_id: own.times[0].id, user_habit_job_id: 31 } },
    ],
    ['GET stats/journey', { query: habit }],
    ['GET stats/milestones', { query: habit }],
    ['GET courses/journey', { query: habit }],
    ['GET courses/forms', { query: { ...habit, chapter_id: 111 } }],
    ['POST courses/save-form', { body: { ...habit, chapter_id: 111, page_id: 11104, content: { text: 'mine' } } }],
    ['POST courses/chapter-completed', { body: { ...chapter, chapter_id: 122 } }],
    ['POST courses/module-completed', { body: chapter }],
    ['POST likes/insight', { body: { insight_id: superStory.id, is_liked: true } }],
    ['POST bookmarks/insight', { body: superStory }],
    ['DELETE bookmarks/insight', { query: superStory }],
    ['GET test/insights', { query: { insight_id: superStory.id, lang_id: 'en' } }],
    ['POST diaries/add-to-user', { body: { ...diary, ...habit } }],
    ['PUT diaries/edit', { body: { id: 1, general_answer: 'mine' } }],
    ['DELETE diaries/delete-from-user', { query: { id: 1 } }],
    ['POST users-insights-answers/add-to-user', { body: { ...answer, ...habit } }],
    ['PUT users-insights-answers/edit', { body: { ...answer, id: 4 } }],
    ['DELETE users-insights-answers/delete-from-user', { query: { id: 4 } }],
    ['GET journal/reflections', { query: { type: 'habit', ...habit } }],
  ]
  for (const [name, data] of attempts) {
    const { status, body } = await stranger.send(name, data as Parameters<typeof stranger.send>[1])
    // The status must be 404 and not 403, which would tell the stranger that the id exists. The
    // message names the attempt, as one assertion serves them all.
    assert.equal(status, 404, `${name} ${JSON.stringify(data)} gave ${status} ${JSON.stringify(body)}`)
  }
  // A refusal alone does not prove that nothing was written before it.
  assert.deepEqual(await everythingOfAnn(), before)

  // This app is built just to list its routes and gets no requests. The cast is needed because
  // fields that handlers use, such as the database, are absent.
  const backend = { settings: SETTINGS, library: new Library(), received: new Received(), startedAt: 0 }
  // Entries for all methods are dropped, and the rest is brought into the form of the lists: GET
  // and /app/api/v1/feed become "GET feed".
  const names = createApp(backend as unknown as Backend, () => {})
    .routes.filter(({ path, method }) => path.startsWith('/app/') && method !== 'ALL')
    .map(({ method, path }) => `${method} ${path.replace('/app/api/v1/', '')}`)
  const listed = new Set([...WITHOUT_IDS, ...attempts.map(([name]) => name)])
  const advice = 'New request? Add it to `attempts` with an id of Ann’s, or to `WITHOUT_IDS` if it takes no ids.'
  // Comparing the difference with an empty list makes a failure show the very names that are
  // unaccounted for.
  assert.deepEqual([...new Set(names).difference(listed)], [], advice)
  // The opposite direction finds names that stayed in the lists after their request was removed or
  // renamed.
  assert.deepEqual([...listed.difference(new Set(names))], [], 'The server no longer has these requests.')
})
