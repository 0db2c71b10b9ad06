/*
 * Tests that the server refuses or slows down what would cost it too much: long lists and texts,
 * wide date ranges, full accounts, heavy calculations, unfinished bodies, and sign-ins or sign-ups
 * in great number. Most tests start a server of their own with `await using`, which stops it when
 * the block ends, and talk to it through devices that stand for separate people. Where fairness
 * matters, one device causes the load while `countAnswers` measures how often another still gets
 * through. The numbers come from `LIMITS` where possible, so the tests follow a changed limit.
 */
import assert from 'node:assert/strict'
import { once } from 'node:events'
import { statSync } from 'node:fs'
import { request, type IncomingMessage } from 'node:http'
import { join } from 'node:path'
import { test } from 'node:test'
import { LIMITS, MB } from '../limits.ts'
import { toDate, toDay } from '../rules/days.ts'
import { createFolder, SETTINGS, startTestServer, type Device } from '../testing.ts'
import { Turns } from './turns.ts'

const FIRST_DAY = '2026-03-01 07:00:00'
const today = toDay(new Date().toISOString())
/**
 * Both ends count as days of the range: `lastDays(400)` starts 399 days before today.
 */
const lastDays = (count: number) => ({ start_date: toDate(today - count + 1), end_date: toDate(today) })

test('nobody can store or ask for more than the server bears', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  await phone.register()
  const { id } = await phone.addHabit(17, FIRST_DAY)
  const slots = (count: number) => Array.from({ length: count }, () => ({ time: '08:00' }))
  const diary = { date: '2026-03-01', general_answer: '', diary_answer: '', reflection_name: '', missed_habit: false }
  const cases: [string, object][] = [
    ['PUT habits/users-habits/edit', { body: { id, times: slots(51) } }],
    ['PUT habits/users-habits/edit', { body: { id, places: Array(51).fill('on the roof') } }],
    ['PUT habits/users-habits/edit', { body: { id, places: ['on the roof '.repeat(10)] } }],
    ['PUT profile', { body: { name: 'Max'.repeat(40) } }],
    ['POST auth/register-by-device', { body: server.newDevice('phone'.repeat(30)).signed() }],
    ['POST diaries/add-to-user', { body: { ...diary, life_spheres: Array(51).fill({ title: 'Garden' }) } }],
    ['GET courses/calendar-progress', { query: lastDays(401) }],
    ['GET habits/daily-habits', { query: lastDays(63) }],
  ]
  // A case that fails is reported by its request name. The two calls below send the largest
  // allowed values, 50 times and 400 days, so the limits are pinned from both sides.
  for (const [name, data] of cases) assert.equal((await phone.send(name, data)).status, 400, name)
  assert.equal((await phone.put('habits/users-habits/edit', { id, times: slots(50) })).times.length, 50)
  await phone.get('courses/calendar-progress', lastDays(400))
})

test('an account grows only to its limit, and its space comes back', async () => {
  const { folder, remove } = createFolder()
  // The inner block ends the server before `remove()` deletes the folder that holds its database.
  {
    await using server = await startTestServer({ dataFolder: folder })
    const size = () => statSync(join(folder, 'tarvo.db')).size
    const [greedy, other] = [server.newDevice('phone-of-max'), server.newDevice('phone-of-eve')]
    await Promise.all([greedy.register(), other.register()])
    const before = size()
    // 50 titles of 4,000 characters make 200,000 per entry. The divisor 201,000 below leaves 1,000
    // for everything else in it, so a limit of 1,000,000 would admit 4 entries.
    const life_spheres = Array(50).fill({ title: 'x'.repeat(4000) })
    const entry = { date: '2026-03-01', general_answer: '', diary_answer: '', reflection_name: '', missed_habit: false }
    const write = (device: Device) => device.send('POST diaries/add-to-user', { body: { ...entry, life_spheres } })
    let written = 0
    while ((await write(greedy)).status === 200) written++
    assert.equal(written, Math.floor(LIMITS.accountBytes / 201_000))
    assert.equal((await write(other)).status, 200)
    await greedy.delete('diaries/delete-all')
    // The entry of the other account is still in the file, so the size need not return exactly to
    // `before`.
    assert.ok(size() < before + 2 * MB)
    assert.equal((await write(greedy)).status, 200)
  }
  remove()
})

test('a year of 300 habits does not hold up others', async () => {
  await using server = await startTestServer()
  const [busy, other] = [server.newDevice('phone-of-max'), server.newDevice('phone-of-eve')]
  await Promise.all([busy.register(), other.register()])
  // The habits start a day before the requested range, so each of them covers all 400 days:
  // 120,000 combinations of habit and day.
  for (let count = 0; count < 300; count++) await busy.addHabit(17, `${toDate(today - 400)} 07:00:00`)
  // Not awaited, so that the calculation is under way while the other person sends requests.
  const year = busy.get('courses/calendar-progress', lastDays(400))
  assert.ok((await countAnswers(other, year, 'habits/users-habits')) > 2)
})

test('an account waits for its own long requests, and others do not', async () => {
  const turns = new Turns()
  const start = performance.now()
  // Blocks the thread for 50 ms instead of waiting, as a real calculation does.
  const takeLong = () => {
    const end = performance.now() + 50
    while (performance.now() < end);
  }
  const ends: Record<string, number> = {}
  const note = (name: string) => () => void (ends[name] = performance.now() - start)
  const running = [turns.take(1, takeLong), turns.take(1, note('same')), turns.take(2, note('other'))]
  // Starts at 1 because 'same' already waits. With a limit of 3 this adds 2 turns, so 3 wait
  // behind `takeLong` and the next one is refused.
  for (let count = 1; count < LIMITS.waitingRequests; count++) running.push(turns.take(1, () => undefined))
  await assert.rejects(
    turns.take(1, () => undefined),
    { code: 18 },
  )
  await Promise.all(running)
  // `takeLong` explains only 50 ms. The rest means that the next turn of account 1 must start at
  // least 100 ms after it, while account 2 gets its turn earlier.
  assert.ok(ends.same! >= 150 && ends.other! < ends.same!, JSON.stringify(ends))
})

test('bodies that never end take no more memory than they may', async t => {
  const { unfinishedBytes } = LIMITS
  // `LIMITS` is one object shared by the whole process, so the old value must return even if the
  // test fails.
  t.after(() => (LIMITS.unfinishedBytes = unfinishedBytes))
  LIMITS.unfinishedBytes = 100_000
  await using server = await startTestServer()
  const slow = request(`${server.url}/app/api/v1/auth/register-by-device`, { method: 'POST' })
  await new Promise<void>(resolve => slow.write('x'.repeat(90_000), () => resolve()))
  const phone = server.newDevice('phone-of-max')
  await phone.register()
  // The 90,000 characters still pending and these 15,000 exceed 100,000 together, so the server
  // gives up the longest body, which is the slow one.
  await phone.put('profile', { data: JSON.stringify({ plan: 'x'.repeat(15_000) }) })
  slow.end()
  const [answer] = (await once(slow, 'response')) as [IncomingMessage]
  // A body of x's that had been kept would fail as invalid JSON with 400, so 413 shows that it was
  // given up. `resume` discards the rest of the answer.
  assert.equal(answer.resume().statusCode, 413)
})

test('of each device only the latest sign-ins stay', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  const tokens = []
  // Signs in once more than the limit, so exactly the first token has to drop out.
  for (let count = 0; count <= LIMITS.tokensOfDevice; count++) tokens.push((await phone.register()).access_token)
  const statuses = []
  // The loop assigns each token to `phone.token` itself, so every request is sent with the next
  // one.
  for (phone.token of [tokens[0], tokens[1], tokens.at(-1)]) statuses.push((await phone.send('GET profile')).status)
  assert.deepEqual(statuses, [401, 200, 200])
})

test('many sign-ups at once hold up nobody', async () => {
  await using server = await startTestServer()
  const other = server.newDevice('phone-of-eve')
  await other.register()
  const signUps = Array.from({ length: 3 * LIMITS.waitingPasswords }, (_, index) => {
    const credentials = { provider: 'email', email: `${index}@example.com`, password: SETTINGS.demoPassword, token: '' }
    return server.newDevice(`phone-number-${index}`).enter('register-by-social', credentials)
  })
  // Answers of this length are compressed, which waits for the same threads as the passwords.
  assert.ok((await countAnswers(other, Promise.all(signUps))) > 10)
  const refused = (await Promise.all(signUps)).filter(({ status, body }) => status === 429 && body.data.code === 18)
  // All sign-ups come from one address, where `waitingPasswords` of them may wait at a time. With
  // a limit of 4, 12 are sent and at most 8 refused, or fewer if a place becomes free in between.
  assert.ok(refused.length > 0 && refused.length <= 2 * LIMITS.waitingPasswords, `${refused.length} refused`)
  assert.equal((await other.signIn('ann@example.com')).status, 200)
})

/** How many requests one person gets answered while something else is under way. */
async function countAnswers(device: Device, work: Promise<unknown>, path = 'habits/all-habits') {
  let isDone = false
  // The flag changes only between two requests, as the loop awaits each answer. The last one
  // counted may therefore arrive after the work has ended.
  const ending = work.then(() => (isDone = true))
  let answers = 0
  while (!isDone) {
    await device.get(path)
    answers++
  }
  await ending
  return answers
}
