import type { AppState } from '@/app/store/state'
import { selectHabitForNavigateToCourse } from '@/features/courses/state/all-courses-selectors'
import { selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import type { PlannedNotification } from '../records'
import { getNotificationLists } from '../slice'
import { getPlannedDays, planDaily } from './days'

/** Plans the daily reminder to continue the course, at the chosen time, while there is one to continue. */
export function getNotificationsCourseRemind(state: AppState, now: Date): PlannedNotification[] {
  const { has_back_to_course_notify, back_to_course_reminder_time } = state.user
  const isWanted = has_back_to_course_notify && selectHabitForNavigateToCourse(state)
  return isWanted ? planDaily(now, getPlannedDays(state), back_to_course_reminder_time) : []
}

export function getNotificationsDailyReflectionRemind(state: AppState, now: Date): PlannedNotification[] {
  const { has_daily_reflection_notify, daily_reflection_reminder_time } = state.user
  return has_daily_reflection_notify ? planDaily(now, getPlannedDays(state), daily_reflection_reminder_time) : []
}

/**
 * Plans reminders for people who have never completed a chapter, at the time of day when they added their first habit.
 */
export function getNotificationsCourseDelay(state: AppState, now: Date): PlannedNotification[] {
  const modules = Object.values(state.courses.modules).flatMap(versions => Object.values(versions).flat())
  // If no modules are loaded, progress is unknown and the stored reminders stay.
  if (!modules.length) return getNotificationLists(state).course_delay ?? []
  const hasDoneChapter = modules.some(module => Object.keys(module.chapter_completions).length)
  const [firstHabit] = selectNotDeletedUserHabits(state)
  if (hasDoneChapter || !firstHabit) return []
  return planDaily(now, getPlannedDays(state), firstHabit.creation_datetime.slice('YYYY-MM-DD '.length))
}
