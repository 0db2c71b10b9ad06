import { weakMapMemoize } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate, parseDate, today, weekdayOf } from '@/core/dates/date'
import { formatTime } from '@/core/dates/time'
import { getHabitHookMessageTimeoutHideMinutes, getHabitHookReminderTime } from '@/core/remote-config/selectors'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { withoutEmoji } from '@/core/texts/text-helpers'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import {
  getDailyHabitItemInToday,
  selectDailyHabitItemInPrevExecutionDay,
  selectHasCompletedDailyHabitsInToday,
  selectIsMissPrevCompletion,
  selectLastCompletedDate,
} from '@/features/courses/state/daily-selectors'
import type { DailyHabitTime } from '@/features/courses/state/records'
import { getAction } from '@/features/habits/state/description-texts'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { DEFAULT_TIME_ID, type MentalCoachMessageType } from './constants'
import type { CoachMessage, CoachMessageItem } from './records'

type Texts = Pick<CoachMessage, 'title' | 'message' | 'btnText'>

type TimedKind = {
  /** The stored item if it still applies, or a new one, which is stored when it begins. Null if there is no reason. */
  findItem: (state: AppState, habit: UserHabitMerged) => CoachMessageItem | null
  /** Null if there is nothing to say, although it is the time for it. */
  getTexts: (state: AppState, habit: UserHabitMerged) => Texts | null
  /** Whether the person has done what an open message asks for. */
  isSettled?: (state: AppState, habit: UserHabitMerged) => boolean
}

const QUESTION_MINUTES = 60
const REWARD_MINUTES = 30
const HOOK_MINUTES_WITHOUT_SLOT = 30
const HOOK_LEAD_SECONDS = 3600

/** When each timed message is due, and what it says. */
export const TIMED_KINDS: Record<MentalCoachMessageType, TimedKind> = {
  /** Before today's next slot: reminds of the hook, the daily action after which the habit is done. */
  habitHook: {
    findItem(state, habit) {
      if (!isPlannedToday(habit)) return null
      const slots = getDailyHabitItemInToday(state, { userHabitId: habit.id })?.times
      const slot = slots?.find(({ is_completed, time }) => time && !is_completed)
      const moment = `${today()} ${slot?.time ?? getHabitHookReminderTime(state)}`
      const item = createHookItem(habit, slot?.id, moment, getHabitHookMessageTimeoutHideMinutes(state))
      const stored = state.coach.habitHook[habit.id]
      if (item && stored?.timeId === item.timeId && stored.dateEnd === item.dateEnd) return stored
      return item && !isOver(item) ? item : null
    },
    getTexts(state, habit) {
      const hook = withoutEmoji(habit.habit_hook_text)
      if (!hook || selectHasCompletedDailyHabitsInToday(state, { userHabitId: habit.id })) return null
      const name = selectNameForTitle(state)
      const texts = 'NOTIFICATIONS_TEXTS.HABIT_HOOK'
      const [title] = t<string[]>(name ? `${texts}.TITLES_WITH_NAME` : `${texts}.TITLES`, { user_name: name })
      const [message] = t<string[]>(`${texts}.DESCRIPTIONS`, { habit: habit.name, habit_hook: hook })
      return { title, message, btnText: t('COACH.MESSAGES.HABIT_HOOK.BTN') }
    },
  },

  /** After a check: the reward that the person has promised themselves. Once for each slot and day. */
  reward: {
    findItem(state, habit) {
      const slot = selectLastCompletedDate(state, { userHabitId: habit.id })
      const completedAt = habit.reward_key && slot && getCompletionTime(slot)
      if (!completedAt) return null
      const item = createItem(habit.id, REWARD_MINUTES, parseDate(completedAt), slot.id)
      const stored = state.coach.reward[habit.id]
      if (stored?.timeId !== slot.id) return item
      return isFromToday(stored) || stored.dateStart === item.dateStart ? stored : item
    },
    getTexts: (state, habit) => fillTexts(state, 'REWARD', { reward: withoutEmoji(habit.reward_key) }),
  },

  /** After a missed day: asks what got in the way. Once a day. */
  reflection: {
    findItem(state, habit) {
      if (!selectIsMissPrevCompletion(state, { userHabitId: habit.id })) return null
      const stored = state.coach.reflection[habit.id]
      if (stored && isFromToday(stored)) return stored
      const earlier = getTimedTexts(state, habit, 'habitHook') ?? getTimedTexts(state, habit, 'reward')
      return earlier ? null : createItem(habit.id, QUESTION_MINUTES)
    },
    getTexts: state => fillTexts(state, 'REFLECTION'),
    isSettled: (state, { id }) =>
      selectDailyHabitItemInPrevExecutionDay(state, { userHabitId: id })?.is_completed === true,
  },

  /** After that day's reflection: when and where the habit will be done today. */
  intention: {
    findItem(state, habit) {
      const isDone = getDailyHabitItemInToday(state, { userHabitId: habit.id })?.is_completed
      if (isDone || !isPlannedToday(habit) || !getPlace(habit) || !getTime(habit)) return null
      const stored = state.coach.intention[habit.id]
      if (stored && (!stored.isFinish || isFromToday(stored))) return stored
      const reflection = state.coach.reflection[habit.id]
      return reflection?.isFinish && isFromToday(reflection) ? createItem(habit.id, QUESTION_MINUTES) : null
    },
    getTexts: (state, habit) =>
      fillTexts(state, 'INTENTION', {
        habit_name: getAction(habit),
        habit_time: formatTime(getTime(habit) ?? ''),
        habit_place: getPlace(habit),
      }),
  },
}

/** Null if it isn't the time for such a message. */
export function getTimedTexts(state: AppState, habit: UserHabitMerged, kind: MentalCoachMessageType) {
  const item = TIMED_KINDS[kind].findItem(state, habit)
  // Checks the time too, because an item that ran out while the app was closed is only ended after the first render.
  const isOpen = item && hasBegun(item) && !item.isFinish && !isOver(item)
  return isOpen ? TIMED_KINDS[kind].getTexts(state, habit) : null
}

const now = () => formatDate(new Date(), DATE_TIME_FULL_FORMAT)
export const hasBegun = ({ dateStart }: CoachMessageItem) => dateStart <= now()
export const isOver = ({ dateEnd }: CoachMessageItem) => dateEnd <= now()
const isFromToday = (item?: CoachMessageItem) => item?.dateStart.startsWith(today()) ?? false

const createItem = (userHabitId: number, minutes: number, start = new Date(), timeId = DEFAULT_TIME_ID) => ({
  userHabitId,
  timeId,
  dateStart: formatDate(start, DATE_TIME_FULL_FORMAT),
  dateEnd: formatDate(new Date(start.getTime() + minutes * 60_000), DATE_TIME_FULL_FORMAT),
  isFinish: false,
})

/** Memoised, because it is needed after every change of the store. Null for a habit that was added too late. */
const createHookItem = weakMapMemoize(
  (habit: UserHabitMerged, slotId: number | undefined, moment: string, minutesLonger: number) => {
    const lead = slotId === undefined ? 0 : (habit.habit_hook_remind_before_seconds || HOOK_LEAD_SECONDS) / 60
    const start = new Date(parseDate(moment).getTime() - lead * 60_000)
    const minutes = (lead || HOOK_MINUTES_WITHOUT_SLOT) + minutesLonger
    return habit.mCreationDatetime >= start ? null : createItem(habit.id, minutes, start, slotId)
  },
)

const isPlannedToday = (habit: UserHabitMerged) => habit.repeat_days.includes(weekdayOf(today()))
const getPlace = (habit: UserHabitMerged) => withoutEmoji(habit.places?.[0])
const getTime = (habit: UserHabitMerged) => habit.times.find(slot => slot.time)?.time

/** A routine's slot is completed when its last job is done. */
const getCompletionTime = ({ jobs, last_event_datetime }: DailyHabitTime) =>
  jobs
    ? jobs
        .map(job => job.last_event_datetime ?? '')
        .sort()
        .at(-1)
    : last_event_datetime

/** The name for a title, unless it is too long to fit. */
function selectNameForTitle(state: AppState) {
  const name = selectUserNameWithoutDefault(state)
  return name && name.length <= TEXT_LIMITS.USER_NAME_IN_BIG_BUBBLE ? name : null
}

function fillTexts(state: AppState, group: string, values?: Parameters<typeof t>[1]): Texts {
  const name = selectNameForTitle(state)
  const texts = `COACH.MESSAGES.${group}`
  return {
    title: t(name ? `${texts}.TITLE` : `${texts}.TITLE_WITHOUT_NAME`, { user_name: name }),
    message: t(`${texts}.MESSAGE`, values),
    btnText: t(`${texts}.BTN`),
  }
}
