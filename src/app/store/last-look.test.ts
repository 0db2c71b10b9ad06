/*
 * Checks the round trip of the stored look: what keepLastLook writes to a fake device is altered
 * as text and laid over a fresh store by restoreLastLook. look() fills a store and calls the
 * returned write directly, so no test waits for the one-second pause. The cases vary the account
 * and the text, and the last test covers removal at sign-out.
 */
import { addDays, today } from '@/core/dates/date'
import { clearUserStore } from '@/features/account/state/user-slice'
import type { DeviceStorage } from '@/platform/storage/types'
import { createTestStore } from '../../../testing/store'
import { keepLastLook, readLastLook, restoreLastLook } from './last-look'

const HABITS = { 7: { times: [] } } as never
const given = {
  user: { id: 1, accessToken: 'token' },
  courses: { dailyHabits: { [today()]: HABITS, [addDays(today(), -1)]: HABITS } },
  insight: { carousel: [{ id: 3 }] as never },
}

/** What lies on the device after somebody has looked at Today. */
async function look() {
  const kept = new Map<string, string>()
  const storage = {
    getItem: async (key: string) => kept.get(key) ?? null,
    setItem: async (key: string, text: string) => void kept.set(key, text),
    removeItem: async (key: string) => void kept.delete(key),
  } as unknown as DeviceStorage
  const store = createTestStore(given)
  const write = keepLastLook(storage, store)
  await write()
  return { store, write, read: async () => (await readLastLook(storage)) ?? '' }
}

it.each([
  ['all of it to the same person', 1, (text: string) => text, [[today()], 1]],
  ['no ticks of another day', 1, (text: string) => text.replaceAll(today(), addDays(today(), -1)), [[], 1]],
  ['nothing to another account', 2, (text: string) => text, [[], 0]],
  ['nothing of half a record', 1, (text: string) => text.slice(0, 99), [[], 0]],
])('gives back %s', async (_, id, change, expected) => {
  // Moving today's date to yesterday also moves the `day` field, so the habits are emptied while
  // the carousel stays. Cutting at 99 characters leaves JSON that cannot be parsed, and the state
  // comes back unchanged.
  const text = change(await (await look()).read())
  const { courses, insight } = restoreLastLook(createTestStore({ user: { id } }).getState(), text)
  expect([Object.keys(courses.dailyHabits), insight.carousel.length]).toEqual(expected)
})

it('leaves nothing behind when the person signs out', async () => {
  const { store, write, read } = await look()
  store.dispatch(clearUserStore())
  await write()
  expect(await read()).toBe('')
})
