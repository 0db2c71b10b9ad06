import { reminderSettingsChanged } from '@/features/account/state/announcements'
import {
  rescheduleNotificationsCourseDelay,
  rescheduleNotificationsCourseRemind,
  rescheduleNotificationsDailyReflection,
  rescheduleNotificationsNewInsight,
} from './reschedule'
import { getNotificationLists } from './slice'

const RESCHEDULE = {
  back_to_course: rescheduleNotificationsCourseRemind,
  daily_reflection: rescheduleNotificationsDailyReflection,
  new_insight: rescheduleNotificationsNewInsight,
}

reminderSettingsChanged.react(({ type, isSwitchedOn }) => async (dispatch, getState) => {
  const { course_delay } = getNotificationLists(getState())
  await dispatch(RESCHEDULE[type]())
  // Both call people back to their course, so they are switched on together, once there has been a delay.
  if (type === 'back_to_course' && isSwitchedOn && course_delay) await dispatch(rescheduleNotificationsCourseDelay())
})
