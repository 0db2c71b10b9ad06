import { aHabit } from '../../../../../testing/courses'
import { aPresetHabit } from '../../../../../testing/habits'
import { createTestStore } from '../../../../../testing/store'
import type { UserHabit } from '@/features/habits/state/records'
import { PLANNERS } from './planners'

const MONDAY = new Date(2026, 2, 23, 12)

const plan = (type: keyof typeof PLANNERS, given: Parameters<typeof createTestStore>[0]) =>
  PLANNERS[type](createTestStore(given).getState(), MONDAY)
const withHabit = (fields: Partial<UserHabit>) => ({ habits: { userHabits: { 7: aHabit(7, fields) } } })
const at = (reminder: string) => [{ id: 70, time: reminder, reminder, has_notify: true }]
const hook = { habit_hook_text: 'coffee', habit_hook_remind_before_seconds: 1800 }
const push = { title: 'Hi', body: 'Come back', days: 3, time: '09:00' }
const allowed = { user: { pushNotificationResult: true } }

it.each([
  ['habit_remind', 'on no weekday', withHabit({ repeat_days: [], times: at('08:00') }), []],
  ['habit_remind', 'at no time of day', withHabit({ times: at('late') }), []],
  ['habit_remind', 'whose reminder is off', withHabit({ times: [{ ...at('08:00')[0], has_notify: false }] }), []],
  [
    'habit_hook',
    'after midnight',
    withHabit({ ...hook, repeat_days: ['monday'], times: at('00:10') }),
    ['2026-03-29 23:40'],
  ],
  ['habit_hook', 'without a time', withHabit({ ...hook, times: [] }), ['2026-03-24 12:00']],
  ['habit_hook', 'that wants none', withHabit({ ...hook, habit_hook_remind_before_seconds: null }), []],
  ['course_delay', 'x', withHabit({ creation_datetime: '' }), []],
  [
    'remote_push',
    'for three days',
    { ...allowed, remoteConfig: { remotePushConfig: push } },
    ['2026-03-24 09:00', '2026-03-25 09:00', '2026-03-26 09:00'],
  ],
] as const)('%s %s', (type, _, given, expected) => {
  const dates = plan(type, given as never).map(({ date }) => date)
  expect(dates.slice(0, expected.length || 9)).toEqual(expected)
})
