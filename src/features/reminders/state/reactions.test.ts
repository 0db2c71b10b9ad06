import { createTestStore } from '../../../../testing/store'
import { editCourseRemindNotification, editDailyReflectionRemindNotification } from '@/features/account/state/profile'
import './reactions'

const mockPlanned: string[] = []
jest.mock('./reschedule', () => {
  const plan = (name: string) => () => async () => void mockPlanned.push(name)
  return {
    rescheduleNotificationsCourseDelay: plan('delay'),
    rescheduleNotificationsCourseRemind: plan('course'),
    rescheduleNotificationsDailyReflection: plan('reflection'),
  }
})

const switchOn = editCourseRemindNotification({ has_back_to_course_notify: true })
const setTime = editCourseRemindNotification({ back_to_course_reminder_time: '09:15' })

it.each([
  ['switched on after a delay', switchOn, { course_delay: [] }, ['course', 'delay']],
  ['switched on without one', switchOn, {}, ['course']],
  ['set to another time', setTime, { course_delay: [] }, ['course']],
  ['of the journal', editDailyReflectionRemindNotification({}), { course_delay: [] }, ['reflection']],
])('a reminder %s is planned anew', async (_, edit, lists, planned) => {
  mockPlanned.length = 0
  createTestStore({ messaging: { lists } }).dispatch(edit)
  await new Promise(resolve => setTimeout(resolve))
  expect(mockPlanned).toEqual(planned)
})
