/*
 * Tests adding, editing, deleting and marking habits through requests, as a phone would send them.
 * Each test starts a server of its own, so no habit or clock setting carries over to the next.
 * Expected values are mostly compared as whole objects, so an additional or missing field fails as
 * well.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startTestServer } from '../testing.ts'

const NOW = '2026-03-02 07:00:00'

test('new habits', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  const { id: user_id } = await phone.register()

  // The course has no version 7, so the server falls back to the newest one, which is 1 in the
  // answer below.
  const own = await phone.addHabit(null, NOW, { name: 'Read a poem', icon_id: 3, base_course_version: 7 })
  // The ids are given by the server and are therefore taken from the answer itself.
  assert.deepEqual(own, {
    id: own.id,
    user_id,
    type: 'habit',
    is_custom: true,
    habit_id: null,
    name: 'Read a poem',
    icon_id: 3,
    creation_datetime: NOW,
    is_deleted: false,
    deleted_at: null,
    required_chapters_count: 1,
    base_course_id: 1,
    base_course_version: 1,
    base_course_version_id: 101,
    repeat_days: null,
    times: [{ id: own.times[0].id, time: null, reminder: null, has_notify: false }],
    places: [],
    reflection_reminder_time: null,
    has_reflection_notify: false,
    small_steps_value: null,
    small_steps_unit: null,
    reward_key: null,
    habit_hook_text: null,
    habit_hook_remind_before_seconds: null,
    visual_motivation_id: null,
    motivation_text: null,
  })
  // Preset 28 is a routine: it brings five jobs and course 2, and its name stays null, as the
  // preset supplies it.
  const routine = await phone.addHabit(28, NOW)
  assert.deepEqual(
    [routine.type, routine.base_course_id, routine.users_jobs.length, routine.name],
    ['routine', 2, 5, null],
  )
  assert.ok(own.id > 100 && routine.id > own.id)

  // An unknown preset, a habit of one's own without a name, and one with an unknown icon.
  const refused = [{ habit_id: 5 }, { habit_id: null }, { habit_id: null, name: 'x', icon_id: 99 }]
  for (const fields of refused) await assert.rejects(phone.addHabit(5, NOW, fields), /gave 400/)
  // The refused ones left nothing behind.
  assert.equal((await phone.get('habits/users-habits')).length, 2)
})

test('an absent field is kept, null sets it back', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-ann')
  await phone.signIn('ann@example.com')
  const [before] = await phone.get('habits/users-habits')
  const edit = (fields: object) => phone.put('habits/users-habits/edit', { id: 1, ...fields })

  // Habit 1 comes from a preset, so name and icon are accepted but ignored, be they set or null.
  assert.deepEqual(await edit({ name: 'not for a preset one' }), before)
  assert.deepEqual(await edit({ name: null, icon_id: null }), before)
  assert.deepEqual(await edit({ places: ['on the roof'], small_steps_value: 2.5, habit_hook_text: null }), {
    ...before,
    places: ['on the roof'],
    small_steps_value: 2.5,
    habit_hook_text: null,
  })
  // Null and an empty list have their own results: places become an empty list, but the times keep
  // one slot without a time. An empty list of repeat days stays as it is.
  const emptied = await edit({ places: null, times: [], has_reflection_notify: null, repeat_days: [] })
  assert.deepEqual([emptied.places, emptied.has_reflection_notify, emptied.repeat_days], [[], false, []])
  assert.deepEqual(
    emptied.times.map(({ time, reminder, has_notify }: any) => [time, reminder, has_notify]),
    [[null, null, false]],
  )

  await phone.delete('habits/users-habits/delete', { id: 1 })
  const [deleted] = await phone.get('habits/users-habits')
  // Deletion only marks the habit, which is still listed. A datetime such as 2026-03-02 07:00:00
  // has 19 characters.
  assert.deepEqual([deleted.is_deleted, deleted.deleted_at.length], [true, 19])
  // A deleted habit can be neither edited nor deleted again. The first request takes its id from
  // the body, the second from the query.
  for (const name of ['PUT habits/users-habits/edit', 'DELETE habits/users-habits/delete']) {
    assert.equal(
      (await phone.send(name, name.startsWith('PUT') ? { body: { id: 1 } } : { query: { id: 1 } })).status,
      404,
    )
  }
})

test('a repeated mark changes nothing', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  // Noon of the day that is queried, so the marks from 08:00 to 11:00 belong to today.
  server.clock.now = Date.parse('2026-03-02T12:00:00Z')
  await phone.register()
  const { id, times, users_jobs } = await phone.addHabit(202, NOW)
  const slotOfToday = async () => {
    const days = await phone.get('habits/daily-habits', { start_date: '2026-03-02', end_date: '2026-03-02' })
    return days['2026-03-02'][id].times[0]
  }
  await phone.mark(id, times[0].id, '2026-03-02 08:00:00', true, users_jobs[1].id)
  // The job is done already, so the time of the first mark, 08:00, must survive.
  await phone.mark(id, times[0].id, '2026-03-02 09:00:00', true, users_jobs[1].id)
  const [first, second, third] = users_jobs.map((job: { id: number }) => ({
    user_habit_job_id: job.id,
    is_completed: false,
    last_event_datetime: null,
  }))
  const done = { is_completed: true, last_event_datetime: '2026-03-02 08:00:00' }
  // One of three jobs is done: the slot has the time of that mark but is not completed itself.
  assert.deepEqual(await slotOfToday(), {
    id: times[0].id,
    time: null,
    is_completed: false,
    last_event_datetime: '2026-03-02 08:00:00',
    jobs: [first, { ...second, ...done }, third],
  })
  // A mark without a job completes the slot as a whole.
  await phone.mark(id, times[0].id, '2026-03-02 10:00:00')
  assert.equal((await slotOfToday()).is_completed, true)
  // Taking back one job also takes back the completion of the slot. This is a real change, so the
  // time moves to 11:00.
  await phone.mark(id, times[0].id, '2026-03-02 11:00:00', false, users_jobs[1].id)
  const { is_completed, last_event_datetime } = await slotOfToday()
  assert.deepEqual([is_completed, last_event_datetime], [false, '2026-03-02 11:00:00'])
})
