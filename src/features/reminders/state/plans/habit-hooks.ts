/*
 * Plans one reminder per habit and day, ahead of the habit's first timed slot or at a default time
 * if it has none. Time and texts are worked out once per habit, then each day in the planned range
 * is checked against the clock, the habit's weekdays and what is already done.
 */
import type { AppState } from '@/app/store/state'
import { formatDate } from '@/core/dates/date'
import { getHabitHookReminderTime } from '@/core/remote-config/selectors'
import { withoutEmoji } from '@/core/texts/text-helpers'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import type { UserHabit } from '@/features/habits/state/records'
import { selectUserHabitsWithHook } from '@/features/habits/state/selectors'
import type { PlannedNotification } from '../records'
import { collectDays, getPlannedDays, isDayOfHabit, momentOn, timeStr2Seconds, writeMoment } from './days'
import { getHabitNameInLowerCase } from './habit-name'

const HOUR = 3600

/** In seconds from the start of the day. Negative values are on the previous evening. */
function getReturnTimeForHabit(habit: UserHabit, defaultTime: string) {
  // Only the first slot with a time counts, even if a later entry in the list is earlier in the
  // day.
  const slot = habit.times.find(({ time }) => time)
  // Zero or a missing value means one hour. A slot at 00:30 then gives 1800 - 3600 = -1800, which
  // is 23:30 on the evening before. The default time is used as it is, with nothing subtracted.
  return slot
    ? timeStr2Seconds(slot.time) - (habit.habit_hook_remind_before_seconds || HOUR)
    : timeStr2Seconds(defaultTime)
}

/** Plans the reminders before a habit's hook, the daily action after which the habit is done. */
export function getNotificationsHabitHook(state: AppState, now: Date): PlannedNotification[] {
  const defaultTime = getHabitHookReminderTime(state)
  const habits = selectUserHabitsWithHook(state)
    // Null means that the reminder is off.
    .filter(habit => habit.habit_hook_remind_before_seconds !== null)
    .map(habit => ({
      habit,
      seconds: getReturnTimeForHabit(habit, defaultTime),
      texts: getTexts(state, habit),
    }))
  return collectDays(now, getPlannedDays(state), habits, ({ habit, seconds, texts }, day) => {
    // `day` is the habit's day, even if the moment falls on the evening before. An unreadable time
    // gives NaN and an invalid date, which is never later than `now`, so no reminder results.
    const moment = momentOn(day, seconds)
    const isWanted = moment > now && isDayOfHabit(habit, day) && !hasBegun(state, habit, day)
    return isWanted ? [{ ...writeMoment(moment), ...texts }] : []
  })
}

function hasBegun(state: AppState, { id: userHabitId }: UserHabit, day: Date) {
  // One completed slot is enough to drop the reminder. A day without an entry counts as not begun.
  const entry = getDailyHabitItem(state, { date: formatDate(day), userHabitId })
  return entry?.is_completed || entry?.times.some(time => time.is_completed)
}

const getTexts = (state: AppState, { id, habit_hook_text }: UserHabit) => ({
  userName: selectUserNameWithoutDefault(state),
  habitName: getHabitNameInLowerCase(state, id),
  habits: [id],
  habit_hook_text: withoutEmoji(habit_hook_text),
})
