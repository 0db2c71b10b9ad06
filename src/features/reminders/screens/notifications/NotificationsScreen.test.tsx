/*
 * Plays one visit to the screen against a real store, with only the phone's permission replaced.
 * The steps build on each other: a refused request opens the explanation, the way to the settings
 * and back brings the permission, and the last press turns the reminder off. The tracked events
 * are compared at the end as one list, so their order matters too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { createTestStore } from '../../../../../testing/store'
import { registerTracker } from '@/core/analytics/hub'
import { setAppState } from '@/core/app-status/actions'
import { NotificationsScreen } from './NotificationsScreen'

/**
 * Both replaced functions read this object when they are called and return a copy, so a step can
 * change the phone's answer later without altering an answer already given. Jest lifts `jest.mock`
 * above the imports and accepts an outside variable in it only if its name starts with "mock".
 */
const mockPhone = { alert: false }
jest.mock('@/platform/notifications/permissions', () => ({
  getNotificationPermissions: async () => ({ ...mockPhone }),
  askForNotifications: async () => ({ ...mockPhone }),
}))

const told: string[] = []
registerTracker('test', { trackEvent: (_, event) => void told.push(event) })

// In steps, because React renders a step's changes at its end.
async function wait() {
  for (let step = 0; step < 10; step++) await act(() => jest.advanceTimersByTimeAsync(100))
}
const press = async (button: HTMLElement) => {
  fireEvent.click(button)
  await wait()
}
/**
 * The cards come in a fixed order, and the journal's is the second, so its index is 1.
 */
const switchOfJournal = () => screen.getAllByRole('switch')[1]
const isOn = () => switchOfJournal().getAttribute('aria-checked') === 'true'

it('shows what will come, leads to the settings of the phone, and switches off without a question', async () => {
  jest.useFakeTimers()
  const store = createTestStore({ user: { has_daily_reflection_notify: true } })
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <Provider store={store}>
        <NotificationsScreen route={{}} />
      </Provider>
    </SafeAreaInsetsContext>,
  )
  await wait()
  // The stored flag is true, but the phone doesn't allow notifications, so the switch must appear
  // off.
  expect(isOn()).toBe(false)

  await press(switchOfJournal())
  await press(screen.getByText('Open phone settings'))
  // The round trip through the background makes the screen read the permission again once it is in
  // front.
  act(() => void store.dispatch(setAppState('background')))
  mockPhone.alert = true
  act(() => void store.dispatch(setAppState('active')))
  await wait()
  expect(isOn()).toBe(true)

  // With the permission gone again, a request would fail and leave the flag true. It becomes false
  // only because switching off skips the request.
  mockPhone.alert = false
  await press(switchOfJournal())
  expect(store.getState().user.has_daily_reflection_notify).toBe(false)
  expect(told).toEqual([
    'settings_open',
    'permission_deny',
    'tutorial_open',
    'tutorial_success',
    'settings_enable',
    'settings_disable',
  ])
})
