/*
 * Checks how a page is stored among those already loaded, and how removing an entry affects the
 * lists that contain it. The first two tests call `storeReflections` directly, the last goes
 * through the reducer.
 */
import type { ReflectionRecord } from './records'
import { storeReflections, type ReflectionLists, type StoredReflections } from './reflection-lists'
import { journalReducer, removeReflection } from './slice'

/**
 * The outer id differs from the inner one, so a lookup by the entry's own id would find nothing.
 */
const diary = (id: number) => ({ id: id + 100, type: 'diary', users_diary: { id } }) as ReflectionRecord
const answer = (id: number) =>
  ({ id: id + 200, type: 'insight_answer', users_insight_answer: { id } }) as ReflectionRecord

/**
 * Page 4 is left out, so storing it has both older and newer neighbours.
 */
const pages = Object.fromEntries([0, 1, 2, 3, 5, 6].map(page => [page, [diary(page)]]))
const lists: ReflectionLists = { all: { type: 'all', list: pages, isLoad: true, nextPage: -1 } }

it.each<[string, Partial<StoredReflections>, string]>([
  ['beside the others', {}, '0,1,2,3,4,5,6'],
  ['in place of newer ones', { clearPrevPages: true }, '0,1,2,3,4'],
  ['in place of older ones', { clearNextPages: true }, '4,5,6'],
  ['in place of all', { clear: true }, '4'],
])('stores a page %s', (_, how, kept) => {
  const { all } = storeReflections(lists, { reflections: [diary(4)], page: 4, ...how })
  expect(Object.keys(all.list!).join()).toBe(kept)
  // The list started with `isLoad: true` and `nextPage: -1`; storing page 4 ends the loading and
  // gives 4 - 1 = 3, even where page 3 is still stored.
  expect(all).toMatchObject({ isLoad: false, nextPage: 3 })
})

it('keeps the entries of each habit in a list of their own', () => {
  const stored = storeReflections(lists, { reflections: [], page: 0, type: 'habit', user_habit_id: 7 })
  expect(Object.keys(stored)).toEqual(['all', 'habit/7'])
  expect(stored.all).toBe(lists.all)
})

it('removes an entry wherever it stands and leaves the other pages alone', () => {
  const full: ReflectionLists = {
    all: { isLoad: false, list: { 1: [diary(12), answer(12), diary(3)], 0: [diary(1)] } },
    daily: { isLoad: false, list: { 0: [diary(12)] } },
    instant: { isLoad: true },
  }
  const state = { ...journalReducer(undefined, { type: 'START' }), reflections: full }
  const { all, daily, instant } = journalReducer(state, removeReflection({ category: 'diary', id: 12 })).reflections
  // Answers and diary entries may have the same id.
  expect(all.list![1]).toEqual([answer(12), diary(3)])
  // Compares by identity: a page without the entry must remain the same array.
  expect(all.list![0]).toBe(full.all.list![0])
  expect(daily.list![0]).toEqual([])
  expect(instant).toEqual({ isLoad: true })
})
