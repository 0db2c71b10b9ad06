import { reminderSettingsChanged, userRenamed } from '@/features/account/state/announcements'
import type { NotificationType } from '@/features/account/state/notification-types'
import { chapterCompleted } from '@/features/courses/state/announcements'
import { feedOpened } from '@/features/discover/state/announcements'
import { habitChanged, habitChecked, habitCreated, habitDeleted } from '@/features/habits/state/announcements'
import { rescheduleNotifications } from './reschedule'
import { getNotificationLists } from './slice'

/** Types that name a habit or depend on the list of habits. */
const ABOUT_HABITS: NotificationType[] = [
  'habit_remind',
  'routine_remind',
  'habit_reflection',
  'routine_reflection',
  'habit_hook',
  'new_insight',
  'course_delay',
  'back_to_course',
]

habitChecked.react(() => rescheduleNotifications('habit_remind', 'routine_remind', 'habit_hook'))
habitCreated.react(() => rescheduleNotifications(...ABOUT_HABITS))
habitChanged.react(() => rescheduleNotifications(...ABOUT_HABITS))
habitDeleted.react(() => rescheduleNotifications(...ABOUT_HABITS))
userRenamed.react(() => rescheduleNotifications(...ABOUT_HABITS))
chapterCompleted.react(() => rescheduleNotifications('course_delay'))
feedOpened.react(() => rescheduleNotifications('new_insight'))

reminderSettingsChanged.react(({ type, isSwitchedOn }) => (dispatch, getState) => {
  const { course_delay } = getNotificationLists(getState())
  // Both remind of the course, so they are rescheduled together if `course_delay` has ever been planned.
  const withDelay = type === 'back_to_course' && isSwitchedOn && course_delay
  return dispatch(withDelay ? rescheduleNotifications(type, 'course_delay') : rescheduleNotifications(type))
})
