import { configureStore } from '@reduxjs/toolkit'
import type { AppDispatch } from '@/app/store/state'
import { cancelNotification } from '@/platform/notifications/notifications'
import type { ScheduledNotification } from './records'
import { clearNotifications } from './reschedule'
import { initialMessagingState, messagingReducer, setNotificationLists } from './slice'

jest.mock('@/platform/notifications/notifications', () => ({ cancelNotification: jest.fn(async () => {}) }))

it('takes back every reminder still ahead and goes on counting their ids', async () => {
  const seconds = Math.floor(Date.now() / 1000)
  const reminder = (id: string, fromNow: number): ScheduledNotification => ({
    id,
    date: '',
    dateUnix: seconds + fromNow,
  })
  const store = configureStore({
    reducer: { messaging: messagingReducer },
    preloadedState: { messaging: { ...initialMessagingState, idNotification: 58 } },
  })
  store.dispatch(setNotificationLists({ habit_remind: [reminder('55', -60), reminder('56', 60)] }))
  store.dispatch(setNotificationLists({ back_to_course: [reminder('57', 3600)] }))

  await (store.dispatch as AppDispatch)(clearNotifications())
  expect((cancelNotification as jest.Mock).mock.calls).toEqual([['56'], ['57']])
  expect(store.getState().messaging).toEqual({ ...initialMessagingState, idNotification: 58 })
})
