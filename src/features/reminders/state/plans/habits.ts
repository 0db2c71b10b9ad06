/*
 * Plans reminders for one type of habit, with the caller's options deciding which times count and
 * which slots are still open. Each habit first yields single reminders per slot and day, and those
 * that share a moment and a catalogue record are then merged into one notification. The result is
 * sorted by time and keeps the ids needed to check off the habits later.
 */
import type { AppState } from '@/app/store/state'
import { formatDate } from '@/core/dates/date'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import type { HabitType, UserHabit } from '@/features/habits/state/records'
import { selectUserHabitEvenDeleted, selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import type { PlannedNotification, SlotId } from '../records'
import { collectDays, getPlannedDays, isDayOfHabit, momentOn, timeStr2Seconds, writeMoment } from './days'
import { getHabitNameInLowerCase } from './habit-name'

type Options = {
  type: HabitType
  getTimes: (habit: UserHabit) => { id: SlotId; seconds: number }[]
  /** Whether the slot still needs a reminder on that day. */
  checkAvailable?: (userHabitId: number, slotId: SlotId, day: string) => boolean
  /** Adds the button that checks off the habit. */
  withActions?: boolean
}

type Reminder = { habit: UserHabit; texts: Partial<PlannedNotification>; slotId: SlotId; moment: Date }

/** Plans the reminders of each habit on its days. Habits with the same catalogue record share reminders. */
export function getNotificationHabits(state: AppState, now: Date, options: Options): PlannedNotification[] {
  const { type, getTimes, checkAvailable = () => true, withActions } = options
  // Habits without times are dropped before the days are collected. They would never use up their
  // count of days and would keep the search going after the others had finished.
  const habits = selectNotDeletedUserHabits(state)
    .filter(habit => habit.type === type)
    .map(habit => ({ habit, times: getTimes(habit), texts: getTexts(state, habit) }))
    .filter(({ times }) => times.length)
  // The count of days and the device's limit apply to single reminders here, before any are
  // merged.
  const reminders = collectDays(now, getPlannedDays(state), habits, ({ habit, times, texts }, day): Reminder[] => {
    if (!isDayOfHabit(habit, day)) return []
    const date = formatDate(day)
    // The moment must lie ahead, so a slot at 08:00 planned at 09:00 starts on the next fitting
    // day. The option is asked with the habit's own day, not with today.
    return times
      .map(({ id, seconds }) => ({ habit, texts, slotId: id, moment: momentOn(day, seconds) }))
      .filter(({ slotId, moment }) => moment > now && checkAvailable(habit.id, slotId, date))
  })
  const shared = { type, category: withActions ? ('userAction' as const) : undefined, number: 1 as const }
  // The members of a group have the same moment, so the first one can supply it along with the
  // texts. The ids pass through a set because one habit may have two slots at the same time.
  return groupNotifications(reminders).map(group => ({
    ...writeMoment(group[0].moment),
    ...group[0].texts,
    ...shared,
    habits: [...new Set(group.map(({ habit }) => habit.id))],
    idTimes: Object.fromEntries(group.map(({ habit, slotId }) => [habit.id, slotId])),
  }))
}

function groupNotifications(reminders: Reminder[]): Reminder[][] {
  const groups = new Map<string, Reminder[]>()
  for (const reminder of reminders) {
    const { id, habit_id, is_custom } = reminder.habit
    // Two habits with `habit_id` 7 at the same moment both get a key ending in "/p7" and become
    // one notification. Custom habits use their own `id`, so they are never merged with another
    // habit, and the letters keep a custom 7 apart from a catalogue 7.
    const key = `${reminder.moment.getTime()}/${is_custom ? `c${id}` : `p${habit_id}`}`
    const group = groups.get(key)
    if (group) group.push(reminder)
    else groups.set(key, [reminder])
  }
  // Within a day the reminders arrive habit by habit, so 20:00 of the first can precede 08:00 of
  // the second. Sorting puts the earliest first.
  return [...groups.values()].sort(([a], [b]) => a.moment.getTime() - b.moment.getTime())
}

function getTexts(state: AppState, { id, type }: UserHabit) {
  // Looked up even for deleted habits, and undefined if the habit is unknown. Only the type
  // "habit" gets the icon.
  const icon = selectUserHabitEvenDeleted(state, { userHabitId: id })?.icon_active
  return {
    userName: selectUserNameWithoutDefault(state),
    habitName: getHabitNameInLowerCase(state, id),
    largeIcon: type === 'habit' ? icon : undefined,
  }
}

/** The slots with an active reminder. */
export const getTimesHabit = ({ times }: UserHabit) =>
  times
    .filter(({ has_notify, reminder }) => has_notify && reminder)
    .map(({ id, reminder }) => ({ id, seconds: timeStr2Seconds(reminder) }))

/**
 * A journal has at most one slot, with a fixed id instead of a number. An empty list takes the
 * habit out of the plan.
 */
export const getTimesReflection = ({ has_reflection_notify, reflection_reminder_time }: UserHabit) =>
  has_reflection_notify && reflection_reminder_time
    ? [{ id: 'journal' as const, seconds: timeStr2Seconds(reflection_reminder_time) }]
    : []

/** Slots that are done need no reminder. */
export const getCheckCompleteHabit =
  (state: AppState): Options['checkAvailable'] =>
  (userHabitId, slotId, date) => {
    // A day without an entry counts as open. Another slot's completion doesn't matter, unlike that
    // of the whole habit.
    const entry = getDailyHabitItem(state, { date, userHabitId })
    return !entry?.is_completed && !entry?.times.some(({ id, is_completed }) => id === slotId && is_completed)
  }
