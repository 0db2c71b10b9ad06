import type { NotificationType } from '@/features/account/state/notification-types'
import type { PlannedNotification } from './records'
import { toLocalNotification } from './texts'

const water = { habitName: 'Drink water', indexTitle: 2, indexDescription: 4 }

it.each<[NotificationType, Partial<PlannedNotification>, string, string]>([
  [
    'habit_remind',
    { ...water, userName: 'ann' },
    'Ann, it’s time to Drink water ⏰',
    'Drink water to support your progress',
  ],
  ['habit_remind', { ...water, userName: null }, 'It’s time to Drink water ⏰', 'Drink water to support your progress'],
  ['routine_remind', { ...water, userName: 'ann' }, 'Drink water', 'Take another step to your desired goal'],
  ['habit_hook', { ...water, habit_hook_text: 'waking up' }, 'Complete the habit-hook:', 'Drink water after waking up'],
  ['daily_reflection', { indexTitle: 8 }, 'Go an extra mile 💪', 'Take a few minutes to jot down how you feel 👉'],
  ['remote_push', { title: 'Hi', message: 'Come back' }, 'Hi', 'Come back'],
])('%s %j says "%s"', (type, fields, title, text) => {
  const reminder = { id: '7', date: '2026-03-23 08:00', dateUnix: 1774249200, ...fields }
  expect(toLocalNotification(type, reminder)).toMatchObject({ id: '7', title, text, payload: { type } })
})
