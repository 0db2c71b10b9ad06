/*
 * Checks what a snapshot gives back after it was written to a fake device and read again.
 * startDevice fills a store, writes it once and hands out the store, the write function and a
 * reader, so each test begins with a complete snapshot. The snapshot consists of several texts,
 * which is why the tests work on a list and can count how many of them a write touches.
 */
import { addDays, today } from '@/core/dates/date'
import { updateUserData } from '@/features/account/state/user-slice'
import { setProgress } from '@/features/habits/state/calendar-slice'
import type { DeviceStorage } from '@/platform/storage/types'
import { createTestStore } from '../../../testing/store'
import { persistTodaySnapshot, readTodaySnapshot, restoreTodaySnapshot } from './today-snapshot'

const HABITS = { 7: { times: [] } } as never
const ARTICLE = { id: 5, text: 'A long text' }
const given = {
  user: { id: 1, accessToken: 'token' },
  courses: { dailyHabits: { [today()]: HABITS, [addDays(today(), -1)]: HABITS } },
  insight: { carousel: [{ id: 3 }] as never, habitsCarousel: { 7: [ARTICLE, { id: 4 }], 8: [ARTICLE] } as never },
}

/** A device that has stored the snapshot of a store. */
async function startDevice() {
  const kept: Record<string, string> = {}
  const storage = {
    // Answers in the order of the keys, with null for a missing one, so each text keeps its place
    // in the list.
    getMany: async (keys: string[]) => keys.map(key => kept[key] ?? null),
    setMany: jest.fn(async (texts: object) => void Object.assign(kept, texts)),
    removeMany: async (keys: string[]) => keys.forEach(key => delete kept[key]),
  }
  const store = createTestStore(given)
  const write = persistTodaySnapshot(storage as unknown as DeviceStorage, store)
  await write()
  return { store, write, setMany: storage.setMany, read: () => readTodaySnapshot(storage as unknown as DeviceStorage) }
}

it.each([
  ['all of it to the same person', 1, (text: string) => text, [[today(), addDays(today(), -1)], 1]],
  ['nothing to another account', 2, (text: string) => text, [[], 0]],
  ['nothing of half a record', 1, (text: string) => text.slice(0, -1), [[], 0]],
])('gives back %s', async (_, id, change, expected) => {
  // The change is applied to every text, so in the last case each of them lacks its final
  // character.
  const texts = (await (await startDevice()).read()).map(text => change(text ?? ''))
  const { courses, insight } = restoreTodaySnapshot(createTestStore({ user: { id } }).getState(), texts)
  expect([Object.keys(courses.dailyHabits), insight.carousel.length]).toEqual(expected)
})

it('keeps an article that several habits bring once, and gives it back to each', async () => {
  const texts = await (await startDevice()).read()
  // Splitting at the article's text gives two pieces only if it occurs once in all the texts
  // together, although habits 7 and 8 both carry it.
  expect(texts.join().split(ARTICLE.text)).toHaveLength(2)
  const { insight } = restoreTodaySnapshot(createTestStore({ user: { id: 1 } }).getState(), texts)
  expect(insight).toMatchObject(given.insight)
})

it('writes after a check only what the check has changed', async () => {
  const { store, write, setMany } = await startDevice()
  store.dispatch(setProgress({ [today()]: { date: today(), progress: 1 } }))
  await write()
  // The first write, made in startDevice, stores four texts; after the progress has changed, the
  // second stores one.
  expect(setMany.mock.calls.map(([texts]) => Object.keys(texts).length)).toEqual([4, 1])
})

it('leaves nothing behind when the person signs out', async () => {
  const { store, write, read } = await startDevice()
  store.dispatch(updateUserData({ id: null, accessToken: null }))
  await write()
  // Null stands for a text that is gone, so all four have to be removed and not just emptied.
  expect(await read()).toEqual([null, null, null, null])
})
