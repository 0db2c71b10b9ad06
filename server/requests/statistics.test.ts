/*
 * Sends a phone's requests to a test server and compares the streaks, milestones and daily
 * progress that come back. Every test starts its own server, sets its clock by hand, registers a
 * device and adds a habit before it changes anything. The results depend on what day the server
 * takes for today, so the order of clock changes, edits and marks is part of what is tested.
 * Weekdays matter as well: 2026-03-02 is a Monday.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startTestServer } from '../testing.ts'

/**
 * Reads the text as UTC: '2026-03-02 07:00:00' becomes '2026-03-02T07:00:00Z'. Without the Z it
 * would be read in the time zone of the machine that runs the tests.
 */
const at = (datetime: string) => Date.parse(`${datetime.replace(' ', 'T')}Z`)

test('a week with a habit and a routine', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  server.clock.now = at('2026-03-02 07:00:00')
  await phone.register()
  const water = await phone.addHabit(17, '2026-03-02 07:00:00')
  // The first slot is sent back with its id and a new time, the second has no id and so is a new
  // slot. From here on a full day of this habit has two units.
  const { times } = await phone.put('habits/users-habits/edit', {
    id: water.id,
    times: [{ ...water.times[0], time: '09:00' }, { time: '18:00' }],
  })
  const routine = await phone.addHabit(202, '2026-03-02 07:05:00')
  // Of the days marked below, the routine is planned on the 2nd, 4th and 6th. The 3rd and 5th are
  // free days, which neither extend nor break its streak.
  await phone.put('habits/users-habits/edit', { id: routine.id, repeat_days: ['monday', 'wednesday', 'friday'] })

  const [morning, evening] = times.map((slot: { id: number }) => slot.id)
  const [slot] = routine.times
  const jobs: number[] = routine.users_jobs.map((job: { id: number }) => job.id)
  server.clock.now = at('2026-03-06 12:00:00')
  for (const day of ['02', '03', '04', '05', '06']) {
    await phone.mark(water.id, morning, `2026-03-${day} 00:00:00`)
    // The gap in the evening of the 4th leaves one of two units done, which breaks the streak
    // there.
    if (day !== '04') await phone.mark(water.id, evening, `2026-03-${day} 00:00:00`)
  }
  for (const day of ['02', '04']) await phone.mark(routine.id, slot.id, `2026-03-${day} 00:00:00`)
  // One job is marked and the others stay open, so the 6th is an active day of the routine but not
  // a completed one.
  await phone.mark(routine.id, slot.id, '2026-03-06 11:00:00', true, jobs[0])

  const week = { start_date: '2026-03-01', end_date: '2026-03-07' }
  // Turns the answer into short texts such as '04: 0.8', the day of the month and its progress.
  // Days without an entry, here the 1st, are simply missing.
  const progress = async () => {
    const days = Object.values(await phone.get('courses/calendar-progress', week)) as {
      date: string
      progress: number
    }[]
    return days.map(day => `${day.date.slice(8)}: ${day.progress}`)
  }
  // Four numbers come from the journey and four from the milestones. The two requests get at the
  // streak in different ways, so the first and the fifth number have to agree.
  const numbers = async (habit: { id: number }) => {
    const journey = await phone.get('stats/journey', { user_habit_id: habit.id })
    const milestone = (await phone.get('stats/milestones'))[habit.id]
    return [
      ...[journey.days_streak, journey.max_days_streak, journey.completions, journey.active_days],
      ...[milestone.days_streak, milestone.milestone, milestone.milestone_date, milestone.is_today_in_streak],
    ]
  }

  // Progress is counted in units over all habits. The values fit a routine of three jobs: on the
  // 4th 1 + 3 of 5 units are done, on the 6th 2 + 1 of 5. The 7th has nothing done yet.
  assert.deepEqual(await progress(), ['02: 1', '03: 1', '04: 0.8', '05: 1', '06: 0.6', '07: 0'])
  // The streak runs over the 2nd and 3rd, breaks on the 4th and starts again on the 5th, so the
  // current and the longest are both 2. Completions are 5 mornings and 4 evenings. A streak of 2
  // is no milestone, so the one of the 2nd stays.
  assert.deepEqual(await numbers(water), [2, 2, 9, 5, 2, 1, '2026-03-02', true])
  // Two completions but three active days, because the unfinished slot of the 6th counts as
  // activity only. Today is still open and therefore does not end the streak.
  assert.deepEqual(await numbers(routine), [2, 2, 2, 3, 2, 1, '2026-03-02', false])
  assert.deepEqual(await phone.get('stats/profile'), { active_days: 5, active_habits: 2, user_reflections: 0 })

  // Without a job the mark covers the whole slot. That completes the 6th, and the streak of 3 is a
  // milestone with that date.
  await phone.mark(routine.id, slot.id, '2026-03-06 12:00:00')
  assert.deepEqual(await numbers(routine), [3, 3, 3, 3, 3, 3, '2026-03-06', true])
  assert.equal((await progress())[4], '06: 1')
})

test('a new plan leaves the past as it was', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  server.clock.now = at('2026-03-02 07:00:00')
  await phone.register()
  const { id, times } = await phone.addHabit(26, '2026-03-02 07:00:00')
  server.clock.now = at('2026-03-05 12:00:00')
  for (const day of ['02', '03', '04', '05']) await phone.mark(id, times[0].id, `2026-03-${day} 00:00:00`)
  const streak = async () => (await phone.get('stats/journey', { user_habit_id: id })).days_streak
  const slotsOn = async (date: string) => {
    const days = await phone.get('habits/daily-habits', { start_date: date, end_date: date })
    return days[date][id]?.times.map((slot: { id: number; is_completed: boolean }) => [slot.id, slot.is_completed])
  }
  assert.equal(await streak(), 4)

  // Thursday: from today on only on Saturdays, but what is done today counts.
  await phone.put('habits/users-habits/edit', { id, repeat_days: ['saturday'] })
  // The 5th is no longer planned, but its slot is still there and done, and a full day extends the
  // streak whether it was planned or not.
  assert.equal(await streak(), 4)
  assert.deepEqual(await slotsOn('2026-03-05'), [[times[0].id, true]])
  // The 6th is a Friday, neither planned nor done, so the habit is missing from that day.
  assert.equal(await slotsOn('2026-03-06'), undefined)

  // Another slot in place of the old one: today is open again, the days before are not.
  const changed = await phone.put('habits/users-habits/edit', { id, repeat_days: null, times: [{ time: '10:00' }] })
  // The time was sent without an id, so the old slot ends today and a new one begins.
  const newSlot = changed.times[0].id
  assert.notEqual(newSlot, times[0].id)
  assert.deepEqual(await slotsOn('2026-03-04'), [[times[0].id, true]])
  assert.deepEqual(await slotsOn('2026-03-05'), [[newSlot, false]])
  // The mark of the 5th belongs to the removed slot and no longer counts. What remains are the
  // 2nd, 3rd and 4th.
  assert.equal(await streak(), 3)
  // The new slot does not exist before the 5th, so a mark for the 4th is refused.
  assert.equal(await phone.mark(id, newSlot, '2026-03-04 00:00:00'), false)

  await phone.delete('habits/users-habits/delete', { id })
  server.clock.now = at('2026-03-09 12:00:00')
  const week = { start_date: '2026-03-01', end_date: '2026-03-09' }
  // Without an id the deleted habit is left out. Asked for by its id, it still shows its days up
  // to the day of deletion, but none of the days after it.
  assert.deepEqual(await phone.get('courses/calendar-progress', week), {})
  assert.deepEqual(Object.keys(await phone.get('courses/calendar-progress', { ...week, user_habit_id: id })), [
    ...['2026-03-02', '2026-03-03', '2026-03-04', '2026-03-05'],
  ])
  assert.deepEqual(await phone.get('stats/profile'), { active_days: 3, active_habits: 0, user_reflections: 0 })
})

test('a change in the far past reaches the streak of today', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  server.clock.now = at('2026-03-02 12:00:00')
  await phone.register()
  const { id, times } = await phone.addHabit(26, '2025-12-01 07:00:00')
  const mark = (date: string, isDone = true) => phone.mark(id, times[0].id, `${date} 00:00:00`, isDone)
  // The clock stands at noon, so the loop includes midnight of 2026-03-02 and marks today too: 12
  // + 31 + 28 + 2 = 73 days.
  for (let day = at('2025-12-20 00:00:00'); day < server.clock.now; day += 24 * 60 * 60 * 1000) {
    await mark(new Date(day).toISOString().slice(0, 10))
  }
  const milestone = async () => {
    const { days_streak, milestone, milestone_date } = (await phone.get('stats/milestones'))[id]
    return [days_streak, milestone, milestone_date]
  }
  // The 21st day of a streak that starts on 2025-12-20 is 2026-01-09.
  assert.deepEqual(await milestone(), [73, 21, '2026-01-09'])
  await mark('2026-01-05', false)
  // The gap leaves 16 days before it, too few for 21. The streak now starts on January 6th, which
  // gives 26 + 28 + 2 = 56 days and the milestone on the 26th.
  assert.deepEqual(await milestone(), [56, 21, '2026-01-26'])
  await mark('2026-01-05')
  await mark('2025-12-19')
  // One more day at the front makes the streak longer and moves its 21st day one day earlier.
  assert.deepEqual(await milestone(), [74, 21, '2026-01-08'])
  server.clock.now = at('2026-03-03 12:00:00')
  assert.deepEqual(await milestone(), [74, 21, '2026-01-08'])
  // The 3rd is now over and was missed, which ends the streak. The milestone stays, because it
  // belongs to the longest streak and not to the current one.
  server.clock.now = at('2026-03-04 12:00:00')
  assert.deepEqual(await milestone(), [0, 21, '2026-01-08'])
})

test('the newest plan holds, also after a flight to the west', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-on-a-plane')
  server.clock.now = at('2026-03-05 11:30:00')
  await phone.register('Mia', 13)
  const { id } = await phone.addHabit(26, '2026-03-01 20:00:00')
  // With 13 hours ahead of UTC it is already 00:30 on the 6th, so this plan starts on the 6th.
  await phone.put('habits/users-habits/edit', { id, repeat_days: ['monday'] })
  const place = { country: 'US', device_language: 'en', time_zone: -8, first_launch: false }
  await phone.enter('login-by-device', place)
  // At 8 hours behind UTC it is 03:30 on the 5th. This later edit thus has an earlier day than the
  // one before it, and must win all the same.
  const { repeat_days } = await phone.put('habits/users-habits/edit', { id, repeat_days: ['friday'] })
  assert.deepEqual(repeat_days, ['friday'])
})

test('today is the day of the person, not of the server', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-in-auckland')
  server.clock.now = at('2026-03-05 10:30:00')
  await phone.register('Mia', 13)
  const { id, times } = await phone.addHabit(26, '2026-03-04 20:00:00')
  const milestone = async () => (await phone.get('stats/milestones', { user_habit_id: id }))[id]
  await phone.mark(id, times[0].id, '2026-03-04 00:00:00')
  // It is 23:30 on the 5th for this person, so the mark is one for today.
  await phone.mark(id, times[0].id, '2026-03-05 23:30:00')
  assert.deepEqual([(await milestone()).days_streak, (await milestone()).is_today_in_streak], [2, true])

  // Midnight has passed there, while it is still the 5th in London.
  server.clock.now = at('2026-03-05 11:30:00')
  assert.deepEqual([(await milestone()).days_streak, (await milestone()).is_today_in_streak], [2, false])

  // The clocks were changed and the app has not signed in since: it is an hour ahead of what we know.
  server.clock.now = at('2026-03-06 10:30:00')
  // By the known time zone it is 23:30 on the 6th, yet a mark for the 7th is accepted. The streak
  // of 1 below fits a today of the 7th, with the 6th missed.
  await phone.mark(id, times[0].id, '2026-03-07 00:10:00')
  assert.deepEqual([(await milestone()).days_streak, (await milestone()).is_today_in_streak], [1, true])
  // A day further ahead is refused, and so is the 3rd, which lies before the first day of the
  // habit.
  assert.equal(await phone.mark(id, times[0].id, '2026-03-08 00:00:00'), false)
  assert.equal(await phone.mark(id, times[0].id, '2026-03-03 00:00:00'), false)
})
