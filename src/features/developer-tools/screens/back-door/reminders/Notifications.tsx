/*
 * Turns the planned reminders in the store into table rows, one group per kind. Each reminder is
 * joined with its first habit and the user's name, and a missing title or message is filled in
 * from the text variants.
 */
import { useAppSelector } from '@/core/store/hooks'
import { upperFirst } from '@/core/texts/text-helpers'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { selectAllUserHabitsWithDataHabitsById } from '@/features/habits/state/selectors'
import type { ScheduledNotification } from '@/features/reminders/state/records'
import { getNotificationLists } from '@/features/reminders/state/slice'
import { getVariant } from '@/features/reminders/state/texts'
import { ReminderTable, type ReminderRow } from './ReminderTable'

/** The reminders that the app has planned, with their texts. */
export function Notifications() {
  const lists = useAppSelector(getNotificationLists)
  const habits = useAppSelector(selectAllUserHabitsWithDataHabitsById)
  const userName = useAppSelector(selectUserNameWithoutDefault)
  // A kind without a list becomes an empty group. A reminder without habits looks up the id -1, so
  // that describe can fall back to its defaults.
  const kinds = Object.entries(lists).map(([kind, reminders = []]): [string, ReminderRow[]] => [
    kind,
    reminders.map(reminder => describe(kind, reminder, habits[reminder.habits?.[0] ?? -1], userName)),
  ])
  return <ReminderTable kinds={kinds} />
}

function describe(kind: string, reminder: ScheduledNotification, habit?: UserHabitMerged, userName?: string | null) {
  const { id, date, title, message, indexTitle, indexDescription, habits } = reminder
  // The kind in upper case is part of the text key: 'habit_remind' gives
  // NOTIFICATIONS_TEXTS.HABIT_REMIND.
  const texts = `NOTIFICATIONS_TEXTS.${kind.toUpperCase()}`
  // A habit that isn't found leaves an empty name and hook. Otherwise the name is lowered before
  // its first letter is raised, so 'Morning WALK' becomes 'Morning walk'.
  const values = {
    habit: upperFirst((habit?.name ?? '').toLowerCase()),
    habit_type: habit?.type ?? TYPES_HABIT.HABIT,
    habit_hook: habit?.habit_hook_text ?? '',
  }
  // An empty title or message is kept, since ?? replaces only null and undefined. The user's name
  // is offered to titles but not to messages.
  return {
    id,
    date,
    time: date,
    habits,
    title: title ?? getVariant(`${texts}.TITLES`, indexTitle, { ...values, user_name: userName }),
    message: message ?? getVariant(`${texts}.DESCRIPTIONS`, indexDescription, values),
  }
}
