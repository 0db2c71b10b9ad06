import type { AppState } from '@/app/store/state'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { addDays, formatDate, parseDate, today, weekdayOf } from '@/core/dates/date'
import { getHabitHookMessageTimeoutHideMinutes, getHabitHookReminderTime } from '@/core/remote-config/selectors'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { getDailyHabitItemInToday, selectLastCompletedDate } from '@/features/courses/state/daily-selectors'
import type { DailyHabitTime } from '@/features/courses/state/records'
import { getDay } from '@/features/courses/state/slice'
import { getUserHabitId } from '@/features/habits/state/getters'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { selectCurrentUserHabit } from '@/features/habits/state/selectors'
import { DEFAULT_TIME_ID } from './constants'
import type { CoachMessageItem } from './records'
import { getRewardItem } from './selectors'

type OfUserHabit = Parameters<typeof getUserHabitId>[1]

/** The period in which a message may be shown, and its slot. Both dates are strings that sort by time. */
export type MessageWindow = Pick<CoachMessageItem, 'timeId' | 'dateStart' | 'dateEnd'>

const REWARD_MINUTES = 30
const HOOK_MINUTES_WITHOUT_SLOT = 30
const HOOK_LEAD_SECONDS = 3600

export function createWindow(timeId: number, start: Date, minutes: number): MessageWindow {
  const end = new Date(start.getTime() + minutes * 60_000)
  return {
    timeId,
    dateStart: formatDate(start, DATE_TIME_FULL_FORMAT),
    dateEnd: formatDate(end, DATE_TIME_FULL_FORMAT),
  }
}

export const isOver = ({ dateEnd }: Pick<MessageWindow, 'dateEnd'>) => parseDate(dateEnd) < new Date()
export const isNow = (window: MessageWindow) => parseDate(window.dateStart) <= new Date() && !isOver(window)
/** Checks the time too, because a message that ran out while the app was closed is only ended after the first render. */
export const isStillOpen = (item: CoachMessageItem | null) => item !== null && !item.isFinish && !isOver(item)
export const isFromToday = (item: CoachMessageItem | null) => item?.dateStart.startsWith(today()) ?? false

/** The intention message is about today, so the habit must be planned for today. */
export const isPlannedToday = (habit: Pick<UserHabitMerged, 'repeat_days'>) =>
  habit.repeat_days.includes(weekdayOf(today()))

/** Whether past days are loaded, so that a missed day can be detected. Also true if loading has failed. */
export const selectIsPastKnown = (state: AppState) =>
  getDay(state, addDays(today(), -1)) !== undefined || getLoadingCompleted(state)

/** The next slot of today that has a time and is not done. */
const selectTimeForCoachByHabitHook = (state: AppState, of: OfUserHabit) =>
  getDailyHabitItemInToday(state, of)?.times.find(({ is_completed, time }) => time && !is_completed) ?? null

/** The window before today's next slot. For a habit without times, it starts at the time of hook reminders. */
export const selectHabitHookWindow = createSelectorByKey(
  getUserHabitId,
  selectCurrentUserHabit,
  selectTimeForCoachByHabitHook,
  getHabitHookReminderTime,
  getHabitHookMessageTimeoutHideMinutes,
  () => today(),
  (habit, slot, reminderTime, minutesLonger, day) => {
    if (!habit || !isPlannedToday(habit)) return null
    const lead = slot ? (habit.habit_hook_remind_before_seconds || HOOK_LEAD_SECONDS) / 60 : 0
    const moment = parseDate(`${day} ${slot?.time ?? reminderTime}`)
    const start = new Date(moment.getTime() - lead * 60_000)
    if (habit.mCreationDatetime >= start) return null
    const minutes = slot ? lead : HOOK_MINUTES_WITHOUT_SLOT
    return createWindow(slot?.id ?? DEFAULT_TIME_ID, start, minutes + minutesLonger)
  },
)

/** A routine's slot is completed when its last job is done. */
const getCompletionTime = ({ jobs, last_event_datetime }: DailyHabitTime) =>
  jobs ? jobs.reduce((last, job) => maxText(last, job.last_event_datetime ?? ''), '') : last_event_datetime

const maxText = (one: string, other: string) => (one > other ? one : other)

/** The window after today's latest check, if the person has chosen a reward. */
export const selectRewardWindow = createSelectorByKey(
  getUserHabitId,
  selectCurrentUserHabit,
  selectLastCompletedDate,
  (habit, slot) => {
    const completedAt = habit?.reward_key && slot && getCompletionTime(slot)
    return completedAt ? createWindow(slot.id, parseDate(completedAt), REWARD_MINUTES) : null
  },
)

/** One reward per slot and day: after it was closed, another check of the slot shows none. */
export function selectCanShowCoachReward(state: AppState, of: { timeId: number; userHabitId: number }) {
  const item = getRewardItem(state, of)
  if (!item) return true
  return item.isFinish ? !isFromToday(item) : !isOver(item)
}
