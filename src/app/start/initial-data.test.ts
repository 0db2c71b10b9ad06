/*
 * Checks that the first load ends in the same state whichever single request goes wrong. `load`
 * signs in with a fresh store, a replaced `fetch` and fake timers, and returns the state, the
 * requests and the time until opening. The test first loads undisturbed to learn which requests
 * there are, then breaks each of them in each of the `WAYS`.
 */
import { aHabit, aModule, pagesOf } from '../../../testing/courses'
import { aCatalogueHabit, aPresetHabit } from '../../../testing/habits'
import { createTestStore } from '../../../testing/store'
import { initAppData } from './initial-data'

const DAY = '2026-03-28'
const category = { id: 1, title: 'Body', order: 1, icon_active: 'body.png', tracking_image: 'water.webp' }
const module = aModule(11, ['default'], {}, [7])
/**
 * Ids of times follow from the habit's: `entry(7)` has the time 70, `entry(8)` the time 80.
 */
const entry = (id: number) => ({ is_completed: false, times: [{ id: id * 10, time: null, is_completed: false }] })

/** What the server knows of a person with two habits, by path and, if that matters, query. */
const ANSWERS: Record<string, unknown> = {
  'habits/users-habits': [aPresetHabit(7, 5), aHabit(8, { icon_id: 3 })],
  'habits/all-habits': [{ ...category, habits: [aCatalogueHabit(5)] }],
  'habits/all-routines': [{ ...category, habits: [aCatalogueHabit(6, 'routine')] }],
  'habits/custom-icons': [{ id: 3, icon_active: 'own.png', icon_inactive: 'off.png' }],
  'habits/visual-motivations': [{ id: 1, preview: 'small.webp', file: 'large.webp', is_deleted: false }],
  'habits/daily-habits': { [DAY]: { 7: entry(7), 8: entry(8) } },
  'habits/carousel': { 5: [{ id: 1001, type: 'article' }] },
  'habits/super-stories': { 5: { id: 2001, files: ['slide.webp'] } },
  'habits/top?type=habit': [5],
  'habits/top?type=routine': [6],
  'habits/reflection-questions': { 5: { question: 'How was it?' } },
  'courses/modules': { 1: { 1: [module] } },
  'courses/module': pagesOf(module),
  'courses/daily-progress': { 7: { progress: 0 } },
  'stats/profile': { active_days: 43, active_habits: 2, user_reflections: 27 },
  'stats/milestones': { 7: { milestone: 3, days_streak: 4 } },
  'stats/milestones-days': [3, 7, 21],
  'feed/last-update': { last_update: `${DAY} 08:00:00` },
  carousel: [{ id: 1002, type: 'article' }],
  profile: { id: 1, name: 'Ann', is_onboarding_finished: true },
}

/**
 * Far longer than the moment for which the start waits, so a late answer comes after Today has
 * opened.
 */
const LATE_MS = 20_000
const WAYS = {
  'an error of the server': async () => ({ ok: false, status: 500, text: async () => '{}' }),
  'an unknown path': async () => ({ ok: false, status: 404, text: async () => '{}' }),
  'no answer': () => Promise.reject(new TypeError('Failed to fetch')),
  'a late answer': null,
}

/** Signs Ann in on a new device. `broken` fails in the given way until nobody waits for it any more, or comes late. */
async function load(broken?: string, fail?: (typeof WAYS)[keyof typeof WAYS]) {
  jest.setSystemTime(new Date(`${DAY}T12:00:00`))
  const { dispatch, getState } = createTestStore({ user: { id: 1, accessToken: 'token' } })
  const asked: string[] = []
  global.fetch = (async (address: string, { method = 'GET' }: RequestInit) => {
    const path = address.split('/app/api/v1/')[1]
    const name = `${method} ${path}`
    // Counts earlier requests of the same name. A failing request fails on tries one and two and
    // succeeds on the third; a late one is late on the first try only.
    const isBroken = name === broken && asked.filter(other => other === name).length < (fail ? 2 : 1)
    asked.push(name)
    if (isBroken && fail) return fail()
    if (isBroken) await new Promise(resolve => setTimeout(resolve, LATE_MS))
    // The full path with its query is looked up first, which tells the two `habits/top` lists
    // apart. Other queries fall back to the bare path, and whatever is not a GET gets `true`.
    const answer = method === 'GET' ? (ANSWERS[path] ?? ANSWERS[path.split('?')[0]]) : true
    return { ok: true, status: 200, text: async () => JSON.stringify(answer) }
  }) as never
  // Stays infinite if the load never resolves, so the comparison with 1000 fails then too.
  let openedAfter = Infinity
  const start = Date.now()
  void dispatch(initAppData()).then(() => (openedAfter = Date.now() - start))
  // `null` stands for the late answer: 30 seconds pass, 10 of them after it has come. In the other
  // cases 10 seconds have to cover the repeated tries.
  await jest.advanceTimersByTimeAsync(fail === null ? LATE_MS + 10_000 : 10_000)
  // `app` records failed requests, which differ from run to run by design, so it is kept out of
  // the compared state.
  const { app, ...state } = getState()
  return { state, asked, openedAfter, failures: app.errorRequest }
}

/** Without these Today cannot open. */
const NEEDED = /users-habits|all-habits|all-routines|daily-habits/

describe('the first load', () => {
  beforeAll(() => void jest.useFakeTimers())
  afterAll(() => void jest.useRealTimers())

  it.each(Object.entries(WAYS))('has no hole after %s to any of its requests', async (_, fail) => {
    const undisturbed = await load()
    expect(undisturbed.failures).toEqual([])
    for (const request of undisturbed.asked) {
      const { state, openedAfter } = await load(request, fail)
      // The request stands on both sides only so that a failed comparison names it.
      expect([request, state]).toEqual([request, undisturbed.state])
      // Once the habits are there, `initAppData` waits for the rest for at most `MOMENT`, which is
      // 1000. A needed request may delay the opening longer.
      if (!NEEDED.test(request)) expect(openedAfter).toBeLessThanOrEqual(1000)
    }
  })
})
