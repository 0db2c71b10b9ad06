/*
 * Checks how a tapped reminder travels from its raw payload to a tracked opening and a screen. The
 * tracker and the stubs of the navigation write into one list, `told`, so a single comparison
 * covers both what was reported and what was opened, in order. All tests share one store and run
 * in order: the first brings the app through its start, and the later ones rely on the state that
 * it leaves.
 */
import { aHabit } from '../../../testing/courses'
import { createStore } from '@/app/store/store'
import { registerTracker } from '@/core/analytics/hub'
import { ready } from '@/core/app-status/readiness'
import { navigationService } from '@/core/navigation/navigation-service'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import { setDailyHabits } from '@/features/courses/state/slice'
import { setUserHabits } from '@/features/habits/state/slice'
import { setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { handleNotificationTap } from './notification-taps'

const told: string[] = []
registerTracker('test', {
  trackEvent: (category, event, { notificationId = '' }) => told.push(`${event} ${notificationId}`),
})
// Notes the screen nested in the route's params, not the name of the outer route; for
// `new_insight` that is INSIGHTS.
jest.spyOn(navigationService, 'resetToRoute').mockImplementation(({ params }) => void told.push(String(params?.screen)))
const openAbove = jest.spyOn(navigationService, 'openAbove').mockImplementation(name => void told.push(`${name} above`))

const { dispatch, getState } = createStore()
const tap = (type: string, data: unknown) => dispatch(handleNotificationTap({ type, data }))

it('waits until the app is ready, and opens nothing over the first questions', async () => {
  const early = tap('habit_remind', { habits: [7], indexTitle: 1 })
  await Promise.resolve()
  dispatch(setUserHabits([aHabit(7), aHabit(8, { is_deleted: true })]))
  expect(told).toEqual([])
  ready()
  await early
  expect(told).toEqual([])
  // From here on the shared store has a finished onboarding, habit 7 and the deleted habit 8, on
  // which the cases below rely.
  dispatch(setOnboardingCompletedAC(true))
  // The guided first session is over.
  dispatch({ type: 'firstSession[FLOW]/SET_FLOW', payload: [] })
  dispatch({ type: 'firstSession[FLOW]/FINISH' })
})

// The suffix is `indexTitle` plus one: 1 gives `habit_remind_2`, and a missing index is read as -1
// and gives 0. Habit 8 is deleted and 99 unknown, so these taps are tracked but open nothing. Data
// that is a string or null must not throw either.
it.each([
  ['habit_remind', { habits: [7, 8], indexTitle: 1 }, ['opened habit_remind_2', 'TRACK_HABIT_MODAL above']],
  ['routine_remind', { habits: [8] }, ['opened routine_remind_0']],
  ['new_insight', { indexTitle: 0 }, ['opened new_insight_1', 'feed_open ', 'INSIGHTS']],
  [
    'daily_reflection',
    {},
    ['opened daily_reflection_0', 'start_open ', 'start_success ', 'REFLECTION_SETTINGS_DAY above'],
  ],
  ['habit_reflection', { habits: [99] }, ['opened habit_reflection_0']],
  ['remote_push', '{"habits":"7"}', ['opened remote_push']],
  ['habit_hook', null, ['opened habit_hook_0']],
])('follows a tap on "%s" with %j', async (type, data, expected) => {
  told.length = 0
  await tap(type, data)
  expect(told).toEqual(expected)
})

it('checks a habit off for the button of its reminder, on the day on which that came', async () => {
  const times = [70, 71].map(id => ({ id, time: '08:00', is_completed: false }))
  dispatch(setDailyHabits({ '2026-03-23': { 7: { is_completed: false, times } } }))
  // The part before the space picks the day, and `idTimes` names time 71, so of the two times only
  // the second is checked off.
  const data = { date: '2026-03-23 23:50', habits: [7], idTimes: { 7: 71 } }
  await dispatch(handleNotificationTap({ type: 'habit_remind', data }, 'Mark Complete'))
  const entry = getDailyHabitItem(getState(), { date: '2026-03-23', userHabitId: 7 })
  expect(entry?.times.map(time => time.is_completed)).toEqual([false, true])
  expect(getState().calendar.activeDay).toBe('2026-03-23')
})

it('chooses the habit of the reminder, and opens its sheet anew if that shows another day', async () => {
  const sheet = ['TRACK_HABIT_MODAL', { userHabitId: 7, isModeMany: null }] as const
  await tap('habit_remind', { habits: [7] })
  expect(getState().habits.idHabitForChoice).toBe(7)
  expect(openAbove).toHaveBeenLastCalledWith(...sheet)
  const replace = jest.spyOn(navigationService, 'replace')
  // Pretends that the sheet is on top already, which turns the second tap from `openAbove` to
  // `replace`.
  jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValue({ key: '', name: sheet[0] })
  await tap('habit_remind', { habits: [7] })
  expect(replace).toHaveBeenLastCalledWith(...sheet)
})

it('leaves the screen on which somebody is writing for no news', async () => {
  jest.spyOn(navigationService, 'isOpen').mockImplementation(name => name === 'CONTACT_US')
  told.length = 0
  await tap('new_insight', { indexTitle: 0 })
  expect(told).toEqual(['opened new_insight_1'])
})
