import assert from 'node:assert/strict'
import { test } from 'node:test'
import { toDate, toDay } from '../rules/days.ts'
import { createFolder, startTestServer } from '../testing.ts'

const DAY = 24 * 60 * 60 * 1000

test('the demo accounts tell the same story on every day of the week', async () => {
  for (let index = 0; index < 7; index++) {
    const now = Date.parse('2026-03-02T09:00:00Z') + index * DAY
    await using server = await startTestServer({ now: () => now })
    const ann = server.newDevice('phone-of-ann')
    server.clock.now = now
    await ann.signIn('ann@example.com')
    const today = toDay(new Date(now).toISOString())

    const { days_streak, milestone } = (await ann.get('stats/milestones'))[2]
    assert.deepEqual([days_streak, milestone], [16, 14])
    assert.equal((await ann.get('stats/profile')).user_reflections, 27)
    const days = await ann.get('habits/daily-habits', { start_date: toDate(today - 28), end_date: toDate(today) })
    const stateOn = (date: string, habitId: number) => days[date][habitId]?.is_completed
    assert.deepEqual([stateOn(toDate(today - 1), 1), stateOn(toDate(today), 1)], [false, false])
    // The routine has one half-done day in its four weeks, and today's is still ahead.
    const routineDays = Object.keys(days).filter(date => date !== toDate(today) && stateOn(date, 3) === false)
    assert.equal(routineDays.length, 1)
    const notes = [0, 1, 2].map(page => ann.get('journal/reflections', { page }))
    for (const { date, users_diary } of (await Promise.all(notes)).flatMap(({ data }) => data)) {
      const habitId = users_diary?.user_habit_id
      if ([3, 4].includes(habitId)) assert.ok(days[date][habitId], `a note about habit ${habitId} on an idle day`)
    }

    const cleo = server.newDevice('phone-of-cleo')
    await cleo.signIn('cleo@example.com')
    const {
      days_streak: inARow,
      active_days,
      chapters_completions,
    } = await cleo.get('stats/journey', { user_habit_id: 6 })
    assert.deepEqual([inARow, active_days, chapters_completions], [30, 120, 10])
  }
})

test('a server without a password for them has no demo accounts, also on old data', async () => {
  const { folder, remove } = createFolder()
  const start = (options = {}) => startTestServer({ dataFolder: folder, ...options })
  const place = { country: 'US', device_language: 'en', time_zone: 0, first_launch: false }
  const web = { ...place, web_uuid: '5f0c2a44-8a51-4d5e-9b0e-3a1d7c2e9f10', remote_config: {} }
  let token
  {
    await using server = await start()
    const phone = server.newDevice('phone-of-ann')
    await phone.signIn('ann@example.com')
    token = phone.token
  }
  {
    await using server = await start({ demoPassword: undefined })
    const phone = server.newDevice('phone-of-ann')
    phone.token = token
    assert.equal((await phone.send('GET profile')).status, 401)
    assert.equal((await phone.enter('login-by-device', place)).status, 401)
    assert.equal((await phone.signIn('ann@example.com')).status, 400)
    assert.equal((await phone.enter('login-by-web', web)).status, 400)
    assert.equal((await phone.register()).is_guest_user, true)
  }
  await using server = await start()
  assert.equal((await server.newDevice('phone-of-ann').signIn('ann@example.com')).status, 200)
  remove()
})
