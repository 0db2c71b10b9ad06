/*
 * Listens as a tracker registered with the hub and writes down, in order, what two starts of the
 * app report. The second start builds on the storage and the `sessionInfo` that the first one
 * left, so both belong in one test.
 */
import { registerTracker } from './hub'
import { getCohortInfo, startSession } from './session-start'

let heard: string[]

beforeAll(() =>
  registerTracker('test', {
    setUserProperty: (name, value) => heard.push(`${name}=${value}`),
    trackEvent: (category, event, { session_number, retention_day }) =>
      heard.push(`${category}_${event} ${session_number} ${retention_day}`),
  }),
)

async function startOn(day: string) {
  heard = []
  jest.useFakeTimers({ now: new Date(`${day}T09:00:00`), doNotFake: ['setTimeout', 'queueMicrotask', 'nextTick'] })
  await startSession()
  return heard
}

test('the first start founds a cohort, later ones count sessions and days', async () => {
  expect(await startOn('2026-01-02')).toEqual([
    'session_number=1',
    'session_first 0 0',
    'cohort_day=2',
    'cohort_week=1',
    'cohort_year=2026', // January is month 0, and what is 0 is left out
    'cohort_date=2026-01-02',
    'session_started 0 0',
  ])
  expect(await startOn('2026-02-01')).toEqual(['session_number=2', 'session_started 1 30'])
})

// The Thursday decides: 2027-01-01 is a Friday whose week has its Thursday on 2026-12-31, day 365,
// and 365 / 7 rounds up to 53.
test.each([
  ['2024-12-30', 1],
  ['2027-01-01', 53],
  ['2026-06-15', 25],
])('%s lies in week %d', (day, week) => {
  expect(getCohortInfo(day).cohort_week).toBe(week)
})
