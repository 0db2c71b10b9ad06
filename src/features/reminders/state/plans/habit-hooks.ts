import type { AppState } from '@/app/store/state'
import { formatDate } from '@/core/dates/date'
import { getHabitHookReminderTime } from '@/core/remote-config/selectors'
import { removeEmoji } from '@/core/texts/text-helpers'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import type { UserHabit } from '@/features/habits/state/records'
import { selectUserHabitsWithHook } from '@/features/habits/state/selectors'
import type { PlannedNotification } from '../records'
import { collectDays, getPlannedDays, isDayOfHabit, momentOn, timeStr2Seconds, writeMoment } from './days'
import { getHabitNameInLowerCase } from './habit-name'

const HOUR = 3600

/** In seconds from the midnight at which the day begins. Below zero it is the evening before. */
export function getReturnTimeForHabit(habit: UserHabit, defaultTime: string) {
  const slot = habit.times.find(({ time }) => time)
  return slot
    ? timeStr2Seconds(slot.time) - (habit.habit_hook_remind_before_seconds || HOUR)
    : timeStr2Seconds(defaultTime)
}

/** Shortly before the everyday action after which a habit is done. */
export const getNotificationsHabitHook = (state: AppState, now: Date): PlannedNotification[] =>
  selectUserHabitsWithHook(state)
    // Null: the person wants no such reminder.
    .filter(habit => habit.habit_hook_remind_before_seconds !== null)
    .flatMap(habit => planHook(state, now, habit))

function planHook(state: AppState, now: Date, habit: UserHabit): PlannedNotification[] {
  const { id, habit_hook_text } = habit
  const seconds = getReturnTimeForHabit(habit, getHabitHookReminderTime(state))
  const entry = getDailyHabitItem(state, { date: formatDate(now), userHabitId: id })
  const hasBegun = entry?.is_completed || entry?.times.some(time => time.is_completed)
  const words = {
    userName: selectUserNameWithoutDefault(state),
    habitName: getHabitNameInLowerCase(state, id),
    habits: [id],
    habit_hook_text: removeEmoji(habit_hook_text ?? '').trim(),
  }
  return collectDays(getPlannedDays(state), daysAhead => {
    const moment = momentOn(now, daysAhead, seconds)
    const isWanted = isDayOfHabit(habit, momentOn(now, daysAhead, 0)) && !(daysAhead === 0 && hasBegun)
    return isWanted && moment > now ? [{ ...writeMoment(moment), ...words }] : []
  })
}
