import { runInThisContext } from 'node:vm'
import { aHabit } from '../../../../testing/courses'
import { aCatalogueHabit, aPresetHabit } from '../../../../testing/habits'
import { createTestStore } from '../../../../testing/store'
import type { AppThunk } from '@/app/store/state'
import { formatDate } from '@/core/dates/date'
import { updateUserData } from '@/features/account/state/user-slice'
import { setDailyHabits } from '@/features/courses/state/slice'
import type { Weekday } from '@/core/dates/constants'
import {
  deleteUserHabitAction,
  editUserHabitAction,
  setHabitsRoutinesCategories,
  setUserHabits,
} from '@/features/habits/state/slice'
import type { LocalNotification } from '@/platform/notifications/types'
import type { PlannedNotification } from './records'
import { clearNotifications, rescheduleAllNotifications } from './reschedule'

let mockDevice: LocalNotification[] = []
jest.mock('@/platform/notifications/sync-scheduled', () => ({
  syncScheduled: async (planned: LocalNotification[]) => void (mockDevice = planned),
}))
jest.mock('@/platform/notifications/permissions', () => ({ getNotificationPermissions: async () => ({ alert: true }) }))

/** Jest gives tests a copy of `process.env`, and changing that doesn't affect the time zone. */
const setTimeZone = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`)
const home = process.env.TZ ?? 'Europe/Berlin'
beforeEach(() => void jest.useFakeTimers({ doNotFake: ['setTimeout', 'nextTick', 'queueMicrotask'] as never[] }))
afterEach(() => setTimeZone(home))

/** The days of the month by reminder, such as "habit_remind Drink water 08:00": "23 24 25". */
function readDevice() {
  const lines: Record<string, string> = {}
  for (const { date, payload } of mockDevice) {
    const { habitName, habits } = payload.data as PlannedNotification
    const line = [payload.type, habits && habitName, formatDate(date, 'HH:mm')].filter(Boolean).join(' ')
    lines[line] = `${lines[line] ?? ''} ${date.getDate()}`.trim()
  }
  return lines
}

const slot = (id: number, time: string) => ({ id, time, reminder: time, has_notify: true })

const dayWith = (day: string, doneSlots: Record<number, number>) => {
  const times = (id: number) => [{ id, time: null, is_completed: true }]
  const entries = Object.entries(doneSlots).map(([habit, id]) => [habit, { is_completed: false, times: times(id) }])
  return setDailyHabits({ [day]: Object.fromEntries(entries) })
}

it('plans through weeks as a careful person would', async () => {
  setTimeZone('Europe/Berlin')
  const catalogue = setHabitsRoutinesCategories(
    [],
    { 1: [aCatalogueHabit(50, 'habit', { name: 'Run' })] },
    { 1: [aCatalogueHabit(28, 'routine', { name: 'WIND down' })] },
  )
  const { dispatch } = createTestStore()
  const live = async (moment: string, ...events: unknown[]) => {
    jest.setSystemTime(new Date(moment))
    events.forEach(event => dispatch(event as AppThunk))
    await dispatch(rescheduleAllNotifications())
    return readDevice()
  }

  // Monday: water twice a day, a run twice a week, a routine every evening.
  const habits = [
    aHabit(1, { times: [slot(11, '08:00'), slot(12, '20:00')] }),
    aPresetHabit(2, 50, { repeat_days: ['monday', 'friday'], times: [slot(21, '07:00')] }),
    aPresetHabit(3, 28, { type: 'routine', times: [slot(31, '22:00')] }),
  ]
  expect(await live('2026-03-23T09:00', catalogue, setUserHabits(habits))).toEqual({
    'habit_remind Drink water 08:00': '24 25 26 27 28 29',
    'habit_remind Drink water 20:00': '23 24 25 26 27 28 29',
    'habit_remind Run 07:00': '27 30 3 6 10 13 17',
    'routine_remind Wind down 22:00': '23 24 25 26 27 28 29',
  })

  // After an early check there is no reminder today, and nothing else changes.
  const plannedBefore = mockDevice
  expect(await live('2026-03-23T18:00', dayWith('2026-03-23', { 1: 12, 3: 31 }))).toEqual({
    'habit_remind Drink water 08:00': '24 25 26 27 28 29 30',
    'habit_remind Drink water 20:00': '24 25 26 27 28 29 30',
    'habit_remind Run 07:00': '27 30 3 6 10 13 17',
    'routine_remind Wind down 22:00': '24 25 26 27 28 29 30',
  })
  expect(mockDevice.filter(reminder => !plannedBefore.some(({ id }) => id === reminder.id))).toHaveLength(3)

  // The run moves to weekend nights, one of which has the change to summer time.
  const night = { id: 2, repeat_days: ['saturday', 'sunday'] as Weekday[], times: [slot(21, '02:30')] }
  const hook = { habit_hook_text: '☕ coffee', habit_hook_remind_before_seconds: 900 }
  const journal = { has_reflection_notify: true, reflection_reminder_time: '21:15' }
  const edits = [editUserHabitAction(night), editUserHabitAction({ id: 1, name: 'Tea', ...hook, ...journal })]
  expect(await live('2026-03-24T12:00', ...edits)).toEqual({
    'habit_hook Tea 07:45': '25 26 27 28 29 30 31',
    'habit_reflection Tea 21:15': '24 25 26 27 28 29 30',
    'habit_remind Run 02:30': '28 4 5 11 12 18',
    'habit_remind Run 03:30': '29',
    'habit_remind Tea 08:00': '25 26 27 28 29 30',
    'habit_remind Tea 20:00': '24 25 26 27 28 29 30',
    'routine_remind Wind down 22:00': '24 25 26 27 28 29 30',
  })

  const switches = updateUserData({ has_daily_reflection_notify: true, hasNewInsightNotify: true })
  const journalOff = editUserHabitAction({ id: 1, has_reflection_notify: false, habit_hook_text: null })
  expect(await live('2026-03-28T12:00', deleteUserHabitAction({ id: 3 }), journalOff, switches)).toEqual({
    'daily_reflection 20:00': '28 29 30 31 1 2 3',
    'habit_remind Run 02:30': '4 5 11 12 18 19',
    'habit_remind Run 03:30': '29',
    'habit_remind Tea 08:00': '29 30 31 1 2 3',
    'habit_remind Tea 20:00': '28 29 30 31 1 2 3',
    'new_insight Run 16:00': '29 31 2',
    'new_insight Tea 16:00': '28 30 1 3',
  })

  // In another time zone the same local times apply.
  setTimeZone('Asia/Tokyo')
  expect(await live('2026-03-29T12:00')).toEqual({
    'daily_reflection 20:00': '29 30 31 1 2 3 4',
    'habit_remind Run 02:30': '4 5 11 12 18 19 25',
    'habit_remind Tea 08:00': '30 31 1 2 3 4',
    'habit_remind Tea 20:00': '29 30 31 1 2 3 4',
    'new_insight Run 16:00': '29 31 2 4',
    'new_insight Tea 16:00': '30 1 3',
  })

  await dispatch(clearNotifications())
  expect(readDevice()).toEqual({})
})
