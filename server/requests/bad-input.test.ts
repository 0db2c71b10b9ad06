/*
 * Sends a table of malformed, oversized or unknown requests as one signed-in person, and expects
 * the listed status and a text message for each. Habits and reflections are read before and after
 * the whole table and must be equal, and the server must have recorded no faults. The cases share
 * one server and one account, so a case that wrote something shows up only in that last
 * comparison.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startTestServer } from '../testing.ts'

test('bad input is refused and changes nothing', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-ann')
  await phone.signIn('ann@example.com')
  const state = async () => [await phone.get('habits/users-habits'), await phone.get('journal/reflections')]
  const before = await state()

  // Lacks only event_datetime, which two cases add with an impossible value: 30 February, and hour
  // 24.
  const mark = { user_habit_id: 1, user_habit_time_id: 11, time: null, is_completed: true }
  const diary = { general_answer: '', diary_answer: '', reflection_name: '', life_spheres: [], missed_habit: false }
  // A body given as a string holds JSON text that is cut off or nested 200,000 deep; the others
  // are objects. Size matters twice: 4,001 characters in a field give 400, while a field of
  // 1,048,576 characters gives 413.
  const cases: [number, string, { query?: Record<string, unknown>; body?: unknown }][] = [
    [400, 'PUT habits/users-habits/edit', { body: '{"id": 1, "reward_key"' }],
    [400, 'PUT habits/users-habits/edit', { body: { id: '1', reward_key: 'x' } }],
    [400, 'PUT habits/users-habits/edit', { body: { id: 1, reward_key: 'x'.repeat(4001) } }],
    // The first field is fine, but a request changes everything or nothing.
    [400, 'PUT habits/users-habits/edit', { body: { id: 1, repeat_days: ['monday'], visual_motivation_id: 99 } }],
    [404, 'PUT habits/users-habits/edit', { body: { id: 1, repeat_days: ['monday'], times: [{ id: 21 }] } }],
    [400, 'PUT habits/users-habits/edit', { body: { id: 1, small_steps_unit: 'parsec' } }],
    [400, 'PUT habits/users-habits/edit', { body: `{"id": 1, "x": ${'['.repeat(200_000)}${']'.repeat(200_000)}}` }],
    [413, 'PUT habits/users-habits/edit', { body: { id: 1, reward_key: 'x'.repeat(1024 * 1024) } }],
    [400, 'POST courses/habit-completed', { body: { ...mark, event_datetime: '2026-02-30 08:00:00' } }],
    [400, 'POST courses/habit-completed', { body: { ...mark, event_datetime: '2026-02-20 24:00:00' } }],
    [400, 'POST diaries/add-to-user', { body: { ...diary, date: '2026-02-20', mood: 6 } }],
    [400, 'POST diaries/add-to-user', { body: { ...diary, date: '2026-02-20', diary_id: 6 } }],
    [400, 'POST users-insights-answers/add-to-user', { body: { insight_id: 1001, date: '2026-02-20', answer: '' } }],
    [400, 'GET habits/daily-habits', { query: { start_date: '2026-02-20' } }],
    [400, 'GET habits/daily-habits', { query: { start_date: '2001-01-01', end_date: '2026-02-20' } }],
    [400, 'GET stats/milestones', { query: { user_habit_id: 0 } }],
    [400, 'GET habits/top', { query: { type: 'hobby' } }],
    [400, 'GET courses/module', { query: { id: '11; drop table accounts' } }],
    [400, 'POST bookmarks/insight', { body: { type: 'podcast', id: 1001 } }],
    [404, 'GET habits/unknown', {}],
    [404, 'GET test/insights', { query: { insight_id: 5, lang_id: 'en' } }],
  ]
  for (const [status, name, data] of cases) {
    const answer = await phone.send(name, data)
    // The label tells which case failed; it is cut because one body holds a million characters.
    assert.equal(answer.status, status, `${name} ${JSON.stringify(data).slice(0, 200)}`)
    assert.equal(typeof answer.body.message, 'string')
  }
  assert.deepEqual(await state(), before)
  assert.deepEqual(server.faults, [])
})
