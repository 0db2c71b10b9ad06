import { answerRequests, createTestStore } from '../../../../testing/store'
import { expireStatsJourney, fetchMilestones, fetchHabitStats } from './loading'
import { stepDown, stepUp } from './milestone-steps'
import type { HabitMilestone } from './records'
import { getStatsForHabit } from './selectors'

const record = (days_streak: number, milestone: number): HabitMilestone => ({
  days_streak,
  milestone,
  is_today_in_streak: false,
  milestone_date: null,
})

test.each([
  [
    [2, 2],
    [3, 3],
  ],
  [
    [2, 7],
    [3, 7],
  ],
  [
    [3, 3],
    [4, 3],
  ],
])('one more day leads from streak and milestone %j to %j', ([streak, best], [nextStreak, nextBest]) => {
  expect(stepUp(record(streak, best), [3, 7, 14])).toEqual(record(nextStreak, nextBest))
})

test('streaks begin at one and end at none', () => {
  expect(stepUp(undefined, [1, 3])).toEqual(record(1, 1))
  expect(stepDown(record(1, 1))).toEqual(record(0, 1))
  expect(stepDown(record(0, 1))).toEqual(record(0, 1))
})

test('the numbers of a habit load once a day and outlive a failed load', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 6, 23, 59), doNotFake: ['setTimeout', 'clearTimeout'] })
  const { dispatch, getState } = createTestStore()
  let completions = 0
  const answer = () => ({ completions: ++completions })
  answerRequests({ 'GET stats/journey': answer })
  const load = async (useCache?: boolean) => (await dispatch(fetchHabitStats(7, useCache)))?.completions
  expect([await load(), await load(), await load(false)]).toEqual([1, 1, 2])
  jest.setSystemTime(new Date(2026, 2, 7, 0, 1))
  expect([await load(), await load()]).toEqual([3, 3])

  answerRequests({})
  expect(await load(false)).toBeUndefined()
  expect(getStatsForHabit(getState(), { userHabitId: 7 })).toEqual({ completions: 3 })
  answerRequests({ 'GET stats/journey': answer })
  expect(await load()).toBe(4)
  jest.useRealTimers()
})

test('numbers that were asked for before a change are asked for again', async () => {
  const { dispatch } = createTestStore()
  const answers: ((value: unknown) => void)[] = []
  answerRequests({ 'GET stats/journey': () => new Promise(resolve => answers.push(resolve)) })
  const before = dispatch(fetchHabitStats(7))
  dispatch(expireStatsJourney(7))
  answers[0]({ days_streak: 3 })
  await before
  const after = dispatch(fetchHabitStats(7))
  answers[1]({ days_streak: 0 })
  expect(await after).toEqual({ days_streak: 0 })
})

test('an older answer does not replace a newer one', async () => {
  const { dispatch, getState } = createTestStore()
  const answers: ((value: unknown) => void)[] = []
  answerRequests({ 'GET stats/milestones': () => new Promise(resolve => answers.push(resolve)) })
  const loads = [dispatch(fetchMilestones()), dispatch(fetchMilestones(7))]
  answers[1]({ 7: record(5, 3) })
  await loads[1]
  answers[0]({ 7: record(4, 3), 8: record(1, 1) })
  await loads[0]
  expect(getState().stats.milestones).toEqual({ 7: record(5, 3), 8: record(1, 1) })
})
