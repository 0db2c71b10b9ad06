import { aHabit, aModule } from '../../../../../testing/courses'
import { aPresetHabit } from '../../../../../testing/habits'
import { createTestStore } from '../../../../../testing/store'
import type { UserHabit } from '@/features/habits/state/records'
import { PLANNERS } from './planners'

const MONDAY_NOON = new Date(2026, 2, 23, 12)
const FROM_TODAY = '23 24 25 26 27 28 29'
const FROM_TOMORROW = '24 25 26 27 28 29 30'

type Given = Parameters<typeof createTestStore>[0]

const withHabit = (fields: Partial<UserHabit>): Given => ({ habits: { userHabits: { 7: aHabit(7, fields) } } })
const at = (reminder: string, has_notify = true) => [{ id: 70, time: reminder, reminder, has_notify }]
const withHook = (fields: Partial<UserHabit>) =>
  withHabit({ habit_hook_text: 'coffee', habit_hook_remind_before_seconds: 1800, ...fields })
const twins = { 7: aPresetHabit(7, 50, { times: at('18:00') }), 8: aPresetHabit(8, 50, { times: at('18:00') }) }
const withPush = (days: number, time = '18:00'): Given => ({
  user: { pushNotificationResult: true },
  remoteConfig: { remotePushConfig: { title: 'Hi', body: 'Come back', days, time } },
})
const withFeed = (lastOpening: string): Given => ({
  user: { hasNewInsightNotify: true },
  insight: { lastOpening, lastFeedUpdate: '2026-03-23 09:00:00' },
})
const withChapters = (done: Record<number, number[]>, finishedBy: number[] = []): Given => ({
  ...withHabit({ creation_datetime: '2026-03-20 18:47:30' }),
  courses: { modules: { 1: { 1: [aModule(1, [undefined], done, finishedBy)] } } },
  user: { has_back_to_course_notify: true },
})

it.each<[keyof typeof PLANNERS, string, Given, string, Date?]>([
  ['habit_remind', 'whose reminder is off', withHabit({ times: at('18:00', false) }), ''],
  ['habit_remind', 'that is planned on no day', withHabit({ repeat_days: [], times: at('18:00') }), ''],
  ['habit_remind', 'with a broken time', withHabit({ times: at('soon') }), ''],
  ['habit_remind', 'that somebody has twice', { habits: { userHabits: twins } }, FROM_TODAY],
  [
    'habit_hook',
    'before a time after midnight',
    withHook({ repeat_days: ['tuesday'], times: at('00:10') }),
    '23 30 6 13 20 27 4',
  ],
  [
    'habit_hook',
    'before a time after midnight, when the next one is more than a week away',
    withHook({ repeat_days: ['tuesday'], times: at('00:10') }),
    '30 6 13 20 27 4 11',
    new Date(2026, 2, 23, 23, 45),
  ],
  ['habit_hook', 'of a habit without a time', withHook({ times: [] }), FROM_TOMORROW],
  ['habit_hook', 'whose reminder was deleted', withHook({ habit_hook_remind_before_seconds: null }), ''],
  ['course_delay', 'before the first chapter', withChapters({}), FROM_TODAY],
  ['course_delay', 'after it', withChapters({ 7: [1] }), ''],
  ['back_to_course', 'while a course is unfinished', withChapters({ 7: [1] }), FROM_TOMORROW],
  ['back_to_course', 'after the last course', withChapters({ 7: [1] }, [7]), ''],
  ['back_to_course', 'without a habit', { user: { has_back_to_course_notify: true } }, ''],
  ['new_insight', 'with news', withFeed('2026-03-23 08:59'), FROM_TODAY],
  ['new_insight', 'that were seen', withFeed('2026-03-23 09:00'), FROM_TOMORROW],
  ['remote_push', 'for three days', withPush(3), '23 24 25'],
  ['remote_push', 'with a broken time', withPush(3, '99:99'), ''],
])('plans %s %s', (type, _, given, expected, now = MONDAY_NOON) => {
  const planned = PLANNERS[type](createTestStore(given).getState(), now)
  expect(planned.map(({ date }) => Number(date.slice(8, 10))).join(' ')).toBe(expected)
})

it('plans no longer than a month, whatever the server says', () => {
  const remoteConfig = { planningAheadOfNotifications: 1e9 }
  const { getState } = createTestStore({ remoteConfig, user: { has_daily_reflection_notify: true } })
  expect(PLANNERS.daily_reflection(getState(), MONDAY_NOON)).toHaveLength(30)
  expect(PLANNERS.remote_push(createTestStore(withPush(1e9)).getState(), MONDAY_NOON)).toHaveLength(30)
})
