import { createTestStore } from '../../../../testing/store'
import { editCourseRemindNotification, editDailyReflectionRemindNotification } from '@/features/account/state/profile'
import { habitChecked } from '@/features/habits/state/announcements'
import './reactions'

const mockPlanned: string[] = []
jest.mock('./reschedule', () => ({
  rescheduleNotifications:
    (...types: string[]) =>
    async () =>
      void mockPlanned.push(...types),
}))

const switchOn = editCourseRemindNotification({ has_back_to_course_notify: true })
const setTime = editCourseRemindNotification({ back_to_course_reminder_time: '09:15' })
const check = habitChecked.announce({ userHabitId: 7, type: 'routine', day: '2026-03-23', isCompleted: true })

it.each([
  ['course, switched on after a delay,', switchOn, { course_delay: [] }, ['back_to_course', 'course_delay']],
  ['course, switched on without one,', switchOn, {}, ['back_to_course']],
  ['course, set to another time,', setTime, { course_delay: [] }, ['back_to_course']],
  ['journal', editDailyReflectionRemindNotification({}), { course_delay: [] }, ['daily_reflection']],
  ['routine that is checked off', check, {}, ['habit_remind', 'routine_remind', 'habit_hook']],
])('reminders of the %s are planned anew', async (_, happens, lists, planned) => {
  mockPlanned.length = 0
  createTestStore({ messaging: { lists } }).dispatch(happens)
  await new Promise(resolve => setTimeout(resolve))
  expect(mockPlanned).toEqual(planned)
})
