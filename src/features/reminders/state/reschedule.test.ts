import { configureStore } from '@reduxjs/toolkit'
import type { AppDispatch } from '@/app/store/state'
import { getScheduledNotifications } from '@/platform/notifications/notifications'
import { syncScheduled } from '@/platform/notifications/sync-scheduled'
import { clearNotifications } from './reschedule'
import { messagingReducer, setNotificationLists } from './slice'

it('takes back every reminder still ahead and goes on counting their ids', async () => {
  const date = new Date(Date.now() + 60_000)
  const initialState = messagingReducer(undefined, { type: '' })
  const store = configureStore({
    reducer: { messaging: messagingReducer },
    preloadedState: { messaging: { ...initialState, idNotification: 58 } },
  })
  store.dispatch(setNotificationLists({ habit_remind: [{ id: '57', date: '', dateUnix: date.getTime() / 1000 }] }))
  await syncScheduled([{ id: '57', date, title: 'Drink water', text: '', payload: {} }])
  expect(await getScheduledNotifications()).toHaveLength(1)

  await (store.dispatch as AppDispatch)(clearNotifications())
  expect(await getScheduledNotifications()).toEqual([])
  expect(store.getState().messaging).toEqual({ ...initialState, idNotification: 58 })
})
