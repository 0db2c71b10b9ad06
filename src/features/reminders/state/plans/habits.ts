import type { AppState } from '@/app/store/state'
import { formatDate } from '@/core/dates/date'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import type { HabitType, UserHabit } from '@/features/habits/state/records'
import { selectCurrentUserHabitFromAllHabits, selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import type { PlannedNotification, SlotId } from '../records'
import { collectDays, getPlannedDays, isDayOfHabit, momentOn, timeStr2Seconds, writeMoment } from './days'
import { getHabitNameInLowerCase } from './habit-name'

type Options = {
  type: HabitType
  getTimes: (habit: UserHabit) => { id: SlotId; seconds: number }[]
  /** Whether the slot still wants a reminder on that day. */
  checkAvailable?: (userHabitId: number, slotId: SlotId, day: string) => boolean
  /** With the button that checks the habit off. */
  withActions?: boolean
}

/** Reminders for each habit on its days. Habits that were made from the same catalogue record share theirs. */
export function getNotificationHabits(state: AppState, now: Date, options: Options): PlannedNotification[] {
  const count = getPlannedDays(state)
  const shared = { type: options.type, category: options.withActions ? ('userAction' as const) : undefined }
  const groups = new Map<string, PlannedNotification>()

  for (const habit of selectNotDeletedUserHabits(state)) {
    if (habit.type !== options.type) continue
    const words = getWords(state, habit)
    for (const { slotId, ...moment } of planSlots(habit, now, count, options)) {
      const key = `${moment.dateUnix}/${habit.is_custom ? `c${habit.id}` : `p${habit.habit_id}`}`
      const group = groups.get(key) ?? { ...moment, ...words, ...shared, number: 1, habits: [], idTimes: {} }
      const habits = group.habits?.includes(habit.id) ? group.habits : [...(group.habits ?? []), habit.id]
      groups.set(key, { ...group, habits, idTimes: { ...group.idTimes, [habit.id]: slotId } })
    }
  }
  return [...groups.values()].sort((a, b) => a.dateUnix - b.dateUnix)
}

function getWords(state: AppState, { id, type }: UserHabit) {
  const icon = selectCurrentUserHabitFromAllHabits(state, { userHabitId: id })?.icon_active
  return {
    userName: selectUserNameWithoutDefault(state),
    habitName: getHabitNameInLowerCase(state, id),
    largeIcon: type === 'habit' ? icon : undefined,
  }
}

function planSlots(habit: UserHabit, now: Date, count: number, { getTimes, checkAvailable = () => true }: Options) {
  const times = getTimes(habit)
  if (!times.length) return []
  return collectDays(count, daysAhead => {
    const midnight = momentOn(now, daysAhead, 0)
    if (!isDayOfHabit(habit, midnight)) return []
    const day = formatDate(midnight)
    return times.flatMap(({ id: slotId, seconds }) => {
      const moment = momentOn(now, daysAhead, seconds)
      return moment > now && checkAvailable(habit.id, slotId, day) ? [{ slotId, ...writeMoment(moment) }] : []
    })
  })
}

/** The slots whose reminder is on. */
export const getTimesHabit = ({ times }: UserHabit) =>
  times
    .filter(({ has_notify, reminder }) => has_notify && reminder)
    .map(({ id, reminder }) => ({ id, seconds: timeStr2Seconds(reminder) }))

export const getTimesReflection = ({ has_reflection_notify, reflection_reminder_time }: UserHabit) =>
  has_reflection_notify && reflection_reminder_time
    ? [{ id: 'journal' as const, seconds: timeStr2Seconds(reflection_reminder_time) }]
    : []

/** What is done needs no reminder. */
export const getCheckCompleteHabit =
  (state: AppState): Options['checkAvailable'] =>
  (userHabitId, slotId, date) => {
    const entry = getDailyHabitItem(state, { date, userHabitId })
    return !entry?.is_completed && !entry?.times.some(({ id, is_completed }) => id === slotId && is_completed)
  }
