/**
 * Runs the real client, queue and flush code against a storage kept in a map and a fake `fetch`
 * that records its requests. Each test starts the app, tracks something, advances the fake clock
 * and then looks at the requests or at what is left in storage. The map outlives a restart within
 * a test, while the modules do not, which is how an ended process is imitated. The times in the
 * tests rest on a flush period of 100 ms, the one for browsers.
 */
const mockStored = new Map<string, string>()

jest.mock('@/platform/storage/storage', () => ({
  storage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStored.set(key, value),
    removeItem: async (key: string) => void mockStored.delete(key),
    getMany: async (keys: string[]) => keys.map(key => mockStored.get(key) ?? null),
    setMany: async (values: Record<string, string>) =>
      Object.entries(values).forEach(([key, value]) => mockStored.set(key, value)),
    removeMany: async (keys: string[]) => keys.forEach(key => mockStored.delete(key)),
  },
}))
/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use outer variables only
 * if their names begin with `mock`. The object is shared, so a test can change a setting before it
 * calls `startApp`.
 */
const mockSettings = { eventsToken: 'events-token', collectorUrl: 'http://collector', experimentsUrl: '' }
jest.mock('@/core/settings/build-settings', () => ({ BUILD_SETTINGS: mockSettings }))

/**
 * Both body fields are optional because events and properties go to different paths, each with its
 * own field.
 */
type Request = { path: string; at: number; body: { events?: { event_name: string }[]; user_properties?: object } }

let requests: Request[]
let answerStatus: number

/** Loads the app anew, as a start after the process was ended: only the storage is left. */
async function startApp() {
  // Queue, timers and failure count live in module variables, so a fresh registry is needed to
  // lose them. The client must be required after the reset; a static import would keep the first
  // instance.
  jest.resetModules()
  const { tallyoClient } = require('./client') as typeof import('./client')
  await tallyoClient.init()
  return tallyoClient
}

/**
 * Keeps one list per request, so a test can tell events that were sent together from events sent
 * one by one.
 */
const eventNames = () =>
  requests.filter(({ path }) => path === '/collector/event').map(({ body }) => body.events?.map(e => e.event_name))

beforeEach(() => {
  // The clock starts at 0 and moves only when a test advances it, which makes the recorded `at`
  // values exact.
  jest.useFakeTimers({ now: 0 })
  mockStored.clear()
  mockSettings.eventsToken = 'events-token'
  requests = []
  answerStatus = 200
  globalThis.fetch = jest.fn(async (url, options) => {
    requests.push({ path: String(url).replace('http://collector', ''), at: Date.now(), body: JSON.parse(options.body) })
    return { ok: answerStatus === 200 }
  }) as never
})

test('events of one moment arrive together and in order, then nothing more is sent', async () => {
  const client = await startApp()
  // All entries get the same `Date.now()`, so the queue tells them apart by leading zeros: "0" is
  // the session property from `init`, then come "00", "000" and "0000". Their order comes from the
  // map, not from the keys.
  client.trackEvent('today_open', { source: 'tab' })
  client.trackEvent('today_open')
  client.trackEvent('habit_check')
  await jest.advanceTimersByTimeAsync(60_000)
  expect(eventNames()).toEqual([['today_open', 'today_open', 'habit_check']])
  expect([...mockStored.keys()].filter(key => key.startsWith('@RN_TALLY/'))).toEqual([])
})

test('while the collector refuses, the pauses grow; one success ends that', async () => {
  answerStatus = 500
  const client = await startApp()
  client.trackEvent('first')
  await jest.advanceTimersByTimeAsync(1350)
  const times = requests.filter(({ path }) => path === '/collector/event').map(({ at }) => at)
  // After failure n the pause is 100 * 2n ms, so tries start 0, 200, 600 and 1200 ms after the
  // first one.
  expect(times.slice(1).map((at, i) => at - times[i])).toEqual([200, 400, 600])

  answerStatus = 200
  // The fourth failure set a pause of 800 ms, so the next try falls within this step and succeeds.
  // That resets the count, and the second event waits only 100 ms.
  await jest.advanceTimersByTimeAsync(800)
  client.trackEvent('second')
  await jest.advanceTimersByTimeAsync(100)
  expect(eventNames().slice(-2)).toEqual([['first'], ['second']])
})

test('what was on its way when the app was ended is sent at the next start', async () => {
  const client = await startApp()
  await jest.advanceTimersByTimeAsync(1000)
  // This request never settles, so the batch is neither removed nor put back, and its entry and
  // key remain in storage.
  globalThis.fetch = jest.fn(() => new Promise(() => undefined)) as never
  client.trackEvent('lost_on_the_way')
  await jest.advanceTimersByTimeAsync(500)
  expect(globalThis.fetch).toHaveBeenCalled()

  // A key without a stored entry must be skipped on restore without losing the entries after it.
  mockStored.set('@RN_TALLY_KEYS', JSON.stringify(['gone', ...JSON.parse(mockStored.get('@RN_TALLY_KEYS')!)]))
  globalThis.fetch = jest.fn(async (url, options) => {
    requests.push({ path: String(url).replace('http://collector', ''), at: Date.now(), body: JSON.parse(options.body) })
    return { ok: true }
  }) as never
  await startApp()
  await jest.advanceTimersByTimeAsync(1000)
  expect(eventNames()).toEqual([['lost_on_the_way']])
})

test('only changed properties are sent, and no records', async () => {
  const client = await startApp()
  client.setUserProperty('gender', 'female')
  await jest.advanceTimersByTimeAsync(1000)
  // Drops the requests of the first flush, which also carried the device's properties.
  requests = []
  client.setUserProperty('gender', 'female')
  client.setUserProperty('answers', { a: 1 })
  await jest.advanceTimersByTimeAsync(1000)
  expect(requests).toEqual([])
  // Null is a value of its own here, although `typeof null` is "object": it passes the check that
  // drops `answers`.
  client.setUserProperty('gender', null)
  await jest.advanceTimersByTimeAsync(1000)
  expect(requests.map(({ body }) => body.user_properties)).toEqual([{ gender: null }])
})

test('without a collector nothing is queued, but experiments still learn properties and counts', async () => {
  // Must come before `startApp`, because `hasCollector` is computed once, when its module loads.
  mockSettings.eventsToken = ''
  const client = await startApp()
  client.trackEvent('today_open')
  client.setUserProperty('gender', 'female')
  await jest.advanceTimersByTimeAsync(1000)
  expect(requests).toEqual([])
  expect([...mockStored.keys()].sort()).toEqual(['@RNOV/EVENT_COUNTERS', '@RNOV/USER_PROPERTIES'])
  expect(JSON.parse(mockStored.get('@RNOV/EVENT_COUNTERS')!)).toEqual({ today_open: 1 })
  // A partial match, since `init` also records the time of the session.
  expect(JSON.parse(mockStored.get('@RNOV/USER_PROPERTIES')!)).toMatchObject({ gender: 'female' })
})
