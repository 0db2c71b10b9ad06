/*
 * Finds the answer with which a settings page of a course opens, taken from what the habit or the
 * user has already set. prefill hands its arguments to findSetting, which picks a helper by page
 * type. Most helpers also compare the chapter type and the setting type, so a page is filled only
 * in the chapter it belongs to. Helpers may return any falsy value for "nothing set", and prefill
 * turns all of these into null.
 */
import { DAYS_NAMES_LIST_MUTABLE } from '@/core/dates/constants'
import { timeSubtraction } from '@/core/dates/time'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { TYPES_CHAPTER, TYPES_PICKER, TYPES_SETTINGS, type TypeChapter } from './constants'
import type { CoursePage, PageOf } from './page-records'
import type { PageDraftContent } from './records'

const USUAL_TIME = '10:00'
const REMIND_BEFORE = '0:05'

type ReminderTimes = {
  back_to_course_reminder_time?: string | null
  daily_reflection_reminder_time?: string | null
}

/**
 * The falsy members let the helpers return the result of an && chain directly.
 */
type Setting = PageDraftContent | null | undefined | false | ''

/**
 * A missing or empty text is returned as it is and ends up as null.
 */
const selectorAnswer = (text: string | null | undefined, { content }: PageOf<'selector'>): Setting =>
  text && {
    text,
    title: content.title,
    use_for_photo: content.use_for_photo ?? false,
    use_for_result: content.use_for_result ?? false,
    isSelectorAnswer: true,
  }

function ofSelector(page: PageOf<'selector'>, chapterType: TypeChapter | undefined, habit: UserHabitMerged): Setting {
  const { HABIT_HOOK, REWARD, INTENTION_LOCATION } = TYPES_SETTINGS
  const setting = page.setting_type
  if (chapterType === TYPES_CHAPTER.HABIT_HOOK && setting === HABIT_HOOK)
    return selectorAnswer(habit.habit_hook_text, page)
  if (chapterType === TYPES_CHAPTER.REWARD && setting === REWARD) return selectorAnswer(habit.reward_key, page)
  // Only the first place of the habit is offered, even if it has several.
  if (chapterType === TYPES_CHAPTER.INTENTION && setting === INTENTION_LOCATION)
    return selectorAnswer(habit.places?.[0], page)
}

function ofPicker(page: PageOf<'picker'>, chapterType: TypeChapter | undefined, habit: UserHabitMerged): Setting {
  const { picker_type } = page.content
  const isSteps = picker_type === TYPES_PICKER.UNITS && page.setting_type === TYPES_SETTINGS.SMALL_STEPS
  const { small_steps_value: value, small_steps_unit: unit } = habit
  // Compared with null, because 0 is a valid value: 0 with a unit gives { value: 0, unit }. A
  // missing unit leaves the page empty.
  if (chapterType === TYPES_CHAPTER.SMALL_STEPS && isSteps) return unit && value != null && { value, unit }

  const isTime = picker_type === TYPES_PICKER.TIME && page.setting_type === TYPES_SETTINGS.INTENTION_TIME
  const slot = habit.times?.[0]
  // A slot without a time gives 10:00 together with the id of the slot. Without any slot there is
  // no answer.
  if (chapterType === TYPES_CHAPTER.INTENTION && isTime) return slot && { time: slot.time || USUAL_TIME, id: slot.id }
}

function ofHabitReminder({ times }: UserHabitMerged): Setting {
  const slot = times?.[0]
  if (!slot) return
  // Used only if the slot has no reminder of its own. A slot without a time falls back to 10:00
  // itself, with nothing subtracted.
  const beforeStart = slot.time ? timeSubtraction(REMIND_BEFORE, slot.time) : USUAL_TIME
  return { has_notify: slot.has_notify, time: slot.reminder || beforeStart, id: slot.id }
}

/**
 * Looks the time up by notification type. A type that isn't listed, or habit_reflection without a
 * habit, gives no answer.
 */
function ofReminder(page: PageOf<'reminder'>, user: ReminderTimes, habit: UserHabitMerged | null): Setting {
  const time = {
    back_to_course: user.back_to_course_reminder_time,
    daily_reflection: user.daily_reflection_reminder_time,
    habit_reflection: habit?.reflection_reminder_time,
  }[page.content.notification_type]
  return time && { time }
}

function findSetting(
  page: CoursePage,
  chapterType: TypeChapter | undefined,
  habit: UserHabitMerged | null,
  user: ReminderTimes,
): Setting {
  // Must come before the check for a habit, because two of the reminders belong to the user and
  // work without one.
  if (page.type === 'reminder') return ofReminder(page, user, habit)
  if (!habit) return
  if (page.type === 'selector') return ofSelector(page, chapterType, habit)
  if (page.type === 'picker') return ofPicker(page, chapterType, habit)
  if (page.type === 'habit_reminder') return ofHabitReminder(habit)
  const isDays = page.type === 'week_days' && page.setting_type === TYPES_SETTINGS.INTENTION_DAYS
  // No chosen days means the full constant list. Either array is passed on without a copy, so the
  // receiver must not change it in place.
  if (chapterType === TYPES_CHAPTER.INTENTION && isDays)
    return { days: habit.repeat_days.length ? habit.repeat_days : DAYS_NAMES_LIST_MUTABLE }
}

/** The initial answer of a settings page: the habit's current setting, or null. */
export const prefill = (...args: Parameters<typeof findSetting>): PageDraftContent | null =>
  findSetting(...args) || null
