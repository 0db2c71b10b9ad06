/*
 * Checks the order in which cachingAll asks for pictures. The download function is replaced by a
 * mock that records every address, and the test compares the recorded list with the expected one.
 * It runs once with the onboarding completed and once without, on the same habits, routines and
 * icons.
 */
import { aHabit, aModule, pagesOf } from '../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../testing/store'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import type { CatalogueHabit, HabitCategory } from '@/features/habits/state/records'
import { cachingAll } from './prefetch'

// Only the download is faked, and it resolves to the address it was given. The other exports of
// the module stay real.
jest.mock('@/core/files/cache-manager', () => ({
  ...jest.requireActual('@/core/files/cache-manager'),
  downloadAndCacheUrl: jest.fn(async (url: string) => url),
}))

const icons = (name: string) => ({ icon_active: name, icon_inactive: `${name} off` })
const aRoutine = (id: number) =>
  ({ id, ...icons(`routine ${id}`), jobs: [{ id: 1, ...icons(`job of ${id}`) }] }) as unknown as CatalogueHabit
const category = { id: 1, icon_active: 'category', tracking_image: 'category picture' } as HabitCategory
const pictures = [
  { id: 1, preview: 'small', file: 'large', is_deleted: false },
  { id: 2, preview: 'withdrawn', file: 'withdrawn', is_deleted: true },
]

/**
 * Habit 7 points to routine 5, so both states of its icons and of its job's icons are expected.
 */
const own = ['routine 5', 'routine 5 off', 'job of 5', 'job of 5 off']
/**
 * Habit 8 is deleted. Its routine 6 and its custom icon 3 therefore count as catalogue, where only
 * job icons come in both states.
 */
const catalogue = ['category', 'routine 6', 'job of 6', 'job of 6 off', 'icon']
const large = ['category picture', 'small', 'large']

test.each([
  ['somebody who uses the app', true, [...own, 'chapter', ...large, ...catalogue]],
  ['somebody who is choosing habits', false, [...own, ...catalogue, 'chapter', ...large]],
])('%s needs this first', async (_, isCompleted, expected) => {
  const habits = [
    aHabit(7, { is_custom: false, habit_id: 5 }),
    aHabit(8, { habit_id: 6, is_deleted: true, icon_id: 3 }),
  ]
  const module = aModule(11, ['default'])
  const { dispatch } = createTestStore({
    onboarding: { isCompleted },
    habits: {
      userHabits: { 7: habits[0], 8: habits[1] },
      categories: [category],
      routines: { 1: [aRoutine(5), aRoutine(6)] },
      customIcons: [{ id: 3, ...icons('icon') }],
      visualMotivationPics: pictures,
    },
    courses: { modules: { 1: { 1: [module] } } },
  })
  answerRequests({
    'GET courses/module': () => pagesOf(module, [{ id: 1, type: 'infographic', content: { file: 'chapter' } }]),
  })
  const cache = downloadAndCacheUrl as jest.Mock
  // Both rows share the mock, so the addresses of the first row must not count in the second.
  cache.mockClear()
  await dispatch(cachingAll())
  expect(cache.mock.calls.map(([address]) => address)).toEqual(expected)
})
