/*
 * Tries the collector, the support desk, the remote parameters and the testers' tools through real
 * HTTP requests. Each test starts its own server, so nothing received or changed in one test shows
 * up in another. Most follow the same path: send something as an app or a tester would, then read
 * it back through another address.
 */
import assert from 'node:assert/strict'
import { once } from 'node:events'
import { get, type IncomingMessage } from 'node:http'
import { test } from 'node:test'
import { SETTINGS, startTestServer } from '../testing.ts'

const SOURCE = {
  platform: 'web',
  idfo: 'install-1',
  idfa: '',
  idfv: 'phone',
  adjust_uid: '',
  app_version: '1.0.0',
  os_version: '',
  sdk_version: '',
}

async function startServices() {
  const server = await startTestServer()
  // Without a body this is a GET, with one a POST, even if the body is an empty object. The answer
  // must be JSON, for errors too, or reading it throws.
  const send = async (path: string, token?: string, body?: unknown) => {
    const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) }
    const response = await fetch(server.url + path, {
      headers,
      ...(body !== undefined && { method: 'POST', body: JSON.stringify(body) }),
    })
    return { status: response.status, body: (await response.json()) as any }
  }
  // Passes the disposal on, so that await using in a test closes the server even when an assertion
  // fails.
  return { server, send, [Symbol.asyncDispose]: () => server[Symbol.asyncDispose]() }
}

test('what is sent to collector and support desk can be looked up', async () => {
  await using services = await startServices()
  const { send } = services
  const event = { event_name: 'habit_done', event_time_ms: 1, event_params: null }
  assert.equal((await send('/collector/event', 'wrong', { ...SOURCE, events: [event] })).status, 403)
  assert.deepEqual(await send('/collector/event', SETTINGS.eventsToken, { ...SOURCE, events: [event] }), {
    status: 200,
    body: {},
  })
  // The event sent with the wrong token must not be here, so the list holds one entry and others
  // is empty.
  const [received, ...others] = (await send('/dev/events')).body
  assert.deepEqual([received.event_name, received.idfo, others], ['habit_done', 'install-1', []])

  const ticket = {
    subject: 'Help',
    mail: 'ann@example.com',
    comment: { body: 'Where is my habit?' },
    requester: { name: 'Ann', email: 'ann@example.com' },
  }
  assert.equal(
    (await send('/api/v2/tickets', SETTINGS.supportToken, { ticket: { ...ticket, subject: '' } })).status,
    400,
  )
  assert.equal((await send('/api/v2/tickets', SETTINGS.supportToken, { ticket })).status, 200)
  // One ticket, because the one with the empty subject was refused before it was stored.
  const tickets = (await send('/dev/tickets')).body
  assert.deepEqual([tickets.length, tickets[0].comment.body], [1, 'Where is my habit?'])
})

test('what is kept for testers stays small, however much comes in', async () => {
  await using services = await startServices()
  const { send, server } = services
  const event = { event_time_ms: 1, event_params: { text: 'x'.repeat(900_000) } }
  // Twelve events of 900,000 characters make 10.8 million, but the memory holds 5 million. Five of
  // them fit with about 4.5 million, and a sixth would exceed the limit.
  for (let index = 0; index < 12; index++) {
    const events = [{ ...event, event_name: `event ${index}` }]
    assert.equal((await send('/collector/event', SETTINGS.eventsToken, { ...SOURCE, events })).status, 200)
  }
  const kept = await (await fetch(`${server.url}/dev/events`)).text()
  assert.ok(kept.length < 6_000_000)
  // The newest event must survive, as the oldest are dropped first.
  assert.match(kept, /event 11/)
  // The memory for variants limits the number of installations and not the length of their names,
  // so an overlong name has to be refused on arrival.
  const report = { idfo: 'x'.repeat(900_000), variants: [{ experiment_id: 1, variant_id: 11 }] }
  assert.equal((await send('/api/v1.0/experiment-variant', SETTINGS.eventsToken, report)).status, 400)
})

test('remote parameters and the experiment', async () => {
  await using services = await startServices()
  const { send } = services
  const config = async (query = '') =>
    (await send(`/api/v1.0/config?with_country=1${query}`, SETTINGS.eventsToken)).body
  const parameter = async (key: string) =>
    (await config()).remote_config.parameters.find((entry: { key: string }) => entry.key === key)?.value

  // A number arrives as a number, but a list as JSON text.
  assert.deepEqual([await parameter('habitBaseCourseId'), await parameter('habitsWithDailyReflection')], [1, '[26]'])
  assert.equal((await send('/dev/config', undefined, { habitBaseCourseId: 'one' })).status, 400)
  // One request covers the different cases: null takes a parameter out, an object becomes JSON
  // text, a JSON text stays as it is, and the status of the experiment travels along with the
  // parameters.
  const changes = {
    habitBaseCourseId: null,
    surveyConfig: { version: 1 },
    onboardingHiddenScreens: '[]',
    experiment_status: 'running',
  }
  assert.equal((await send('/dev/config', undefined, changes)).status, 200)
  assert.deepEqual(
    [await parameter('habitBaseCourseId'), await parameter('surveyConfig'), await parameter('onboardingHiddenScreens')],
    [undefined, '{"version":1}', '[]'],
  )
  const report = (idfo: string, experiment_id: number, variant_id: number | string, origin = {}) =>
    send('/api/v1.0/experiment-variant', SETTINGS.eventsToken, {
      idfo,
      variants: [{ experiment_id, variant_id }],
      ...origin,
    })
  // install-2 reports twice but counts once, which gives variant 11 a count of 2 below.
  for (const idfo of ['install-1', 'install-2', 'install-2']) await report(idfo, 1, 11)
  // Nothing that an installation makes up may reach the others.
  await report('install-3', 1, 12, { country: 'Atlantis', source: 'a dream', campaign_id: 'and more' })
  // Neither a variant that is no number nor an unknown experiment may appear in the counts, so
  // install-4 is missing from them.
  await report('install-4', 1, 'made up')
  await report('install-4', 2, 11)
  const { country, experiments, experiments_stratification, active_experiments } = await config(
    '&idfo=install-1&with_active_experiments=1',
  )
  assert.deepEqual([country, experiments[0].status], ['US', 'running'])
  const known = { country: 'US', source: null, campaign_id: null }
  assert.deepEqual(experiments_stratification, [
    {
      experiment_id: 1,
      stratification: [
        { variant_id: 11, count: 2, ...known },
        { variant_id: 12, count: 1, ...known },
      ],
    },
  ])
  // The answer for install-1 names the variant that this installation reported itself.
  assert.deepEqual(active_experiments, [{ experiment_id: 1, variant_id: 11 }])
})

test('testers let requests fail or wait, and begin anew', async () => {
  await using services = await startServices()
  const { send, server } = services
  const phone = server.newDevice('phone-of-ann')
  await phone.signIn('ann@example.com')
  // The rule sets no status, so 429 is the one that belongs to code 18. Its times go from 2 to 1
  // to 0, then the rule is removed and the third request succeeds.
  await send('/dev/rule', undefined, { path: 'profile', code: 18, times: 2 })
  await send('/dev/rule', undefined, { path: 'stories', delay_ms: 120 })
  // A misspelt path would never match a request, so it is refused at once instead of being kept
  // without effect.
  assert.equal((await send('/dev/rule', undefined, { path: 'storys' })).status, 400)
  const statuses = []
  for (let index = 0; index < 3; index++) statuses.push((await phone.send('GET profile')).status)
  assert.deepEqual(statuses, [429, 429, 200])
  const start = performance.now()
  await phone.get('stories')
  // The 10 ms below the delay leave room for a timer that fires slightly early by this clock.
  assert.ok(performance.now() - start > 110)

  // The id is kept for the comparison at the end: numbering has to go on after a reset and not
  // start over.
  const { id } = await phone.addHabit(33, '2026-03-02 07:00:00')
  // A string body goes out as text/plain, which a foreign page may send without a preflight. It
  // must not trigger a reset.
  const form = await fetch(`${server.url}/dev/reset`, { method: 'POST', body: 'from a foreign page' })
  assert.equal(form.status, 400)
  assert.equal((await send('/dev/reset', undefined, {})).status, 200)
  // The phone still uses its sign-in from before the reset, which must no longer count.
  assert.equal((await phone.send('GET profile')).status, 401)
  await phone.signIn('ann@example.com')
  assert.equal((await phone.get('habits/users-habits')).length, 5)
  assert.ok((await phone.addHabit(33, '2026-03-02 07:00:00')).id > id, 'devices may remember the old id')
})

// Only Linux has a second address of its own without a network.
test("nobody else in the network reaches the testers' page", { skip: process.platform !== 'linux' }, async () => {
  // Listens on all addresses, so that only the check of the sender can keep others out.
  await using server = await startTestServer({ address: '0.0.0.0' })
  const { port } = new URL(server.url)
  const statusFrom = async (localAddress: string) => {
    // Both requests name the same host, so their different answers can only come from the address
    // they are sent from.
    const headers = { Host: 'localhost' }
    // The get of node:http can choose its local address, which fetch does not offer. If the
    // connection fails, once rejects and the test fails with that error.
    const [answer] = await once(
      get({ port, host: '127.0.0.1', localAddress, path: '/dev/outbox', headers }),
      'response',
    )
    // The body is not needed, but it has to be drained to free the connection.
    return (answer as IncomingMessage).resume().statusCode
  }
  assert.deepEqual([await statusFrom('127.0.0.1'), await statusFrom('127.0.0.2')], [200, 403])
})
