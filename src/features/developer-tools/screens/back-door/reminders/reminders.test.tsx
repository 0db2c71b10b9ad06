/*
 * Follows notifications from the device to the screen: the mocked platform call returns two of
 * them, the thunk groups them in the store, and the component draws the table.
 */
import { render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../../../../testing/store'
import { getScheduledNotifications } from '@/platform/notifications/notifications'
import { readSystemNotifications } from '../read-system-notifications'
import { SystemNotifications } from './SystemNotifications'

jest.mock('@/platform/notifications/notifications', () => ({ getScheduledNotifications: jest.fn() }))

it('shows reminders of habits that are gone, and what a server has sent', async () => {
  const reminder = { date: '2024-03-05 10:00', dateUnix: 0, habits: [9] }
  const store = createTestStore()
  // The first has an invalid date and no type, so it gets an empty time and falls under
  // 'remote_push'.
  jest.mocked(getScheduledNotifications).mockResolvedValue([
    { id: '1', date: new Date(NaN), title: 'News', text: 'From far', payload: {} },
    { id: '2', date: new Date(), title: 'Walk', text: 'Go', payload: { type: 'habit_remind', data: reminder } },
  ])
  await store.dispatch(readSystemNotifications())
  render(
    <Provider store={store}>
      <SystemNotifications />
    </Provider>,
  )
  // getByText throws if a text is missing or found twice, so it needs no expect.
  for (const text of ['remote push', 'From far', 'habit remind', '• (9)']) screen.getByText(text)
  expect(screen.getByText(/2024/).textContent).toBe('2024\n03\n05\n10:00')
})
