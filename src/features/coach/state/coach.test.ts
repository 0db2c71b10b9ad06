import { createTestStore } from '../../../../testing/store'
import { aHabit } from '../../../../testing/courses'
import type { SuperStoryItem } from '@/features/discover/state/records'
import { getHiddenSuperstoryBanner } from './selectors'
import { finishCoachMessage, setAutoHiddenBanner, setCoachMessage, setHiddenBanner } from './slice'
import { autoHiddenBanner } from './super-story-banner'

it('forgets what it knew of a banner when another one takes its place', () => {
  const { dispatch, getState } = createTestStore()
  const first = { superstoryId: 5, userHabitId: 3 }
  const second = { superstoryId: 7, userHabitId: 3 }
  dispatch(setAutoHiddenBanner({ ...first, autoHidden: true }))
  dispatch(setHiddenBanner({ ...second, hidden: true }))
  expect([first, second].map(banner => getHiddenSuperstoryBanner(getState(), banner))).toEqual([false, true])
  dispatch(setHiddenBanner({ ...second, hidden: false }))
  expect(getHiddenSuperstoryBanner(getState(), second)).toBe(false)
})

it('finishes only a timed message that exists', () => {
  const { dispatch, getState } = createTestStore()
  const before = getState().coach
  dispatch(finishCoachMessage({ type: 'reflection', userHabitId: 3 }))
  expect(getState().coach).toBe(before)
  const params = { userHabitId: 3, timeId: 30, dateStart: '', dateEnd: '', isFinish: false }
  dispatch(setCoachMessage({ type: 'reflection', params }))
  dispatch(finishCoachMessage({ type: 'reflection', userHabitId: 3 }))
  expect(getState().coach.reflection[3].isFinish).toBe(true)
})

it.each([
  ['watched and read', true, [1000030], true],
  ['watched but not read', true, [], false],
  ['only opened', false, [1000030], false],
])('hides the banner of a story that was %s at the start', (_, isFull, read, isHidden) => {
  const { dispatch, getState } = createTestStore({
    habits: { userHabits: { 3: aHabit(3) } },
    stories: {
      superStories: { 3: { id: 1000030 } as SuperStoryItem },
      fullWatched: { 1000030: { isFull, timeAdded: 1 } },
    },
    insight: { readIds: { 3: read } },
  })
  dispatch(autoHiddenBanner())
  expect(getHiddenSuperstoryBanner(getState(), { superstoryId: 1000030, userHabitId: 3 })).toBe(isHidden)
})
