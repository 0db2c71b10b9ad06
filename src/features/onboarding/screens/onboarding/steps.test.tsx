/*
 * Tests single steps of the onboarding on their own, each rendered with a fresh store and a mocked
 * `onNext`. What counts is when a step goes on, how often, and with which outcome, also when the
 * connection, a request or a permission gets in the way. Timers are fake, so animations, requests
 * and delays advance only through `wait`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { setIsConnectedAC } from '@/core/app-status/actions'
import * as tracking from '@/core/analytics/track-event'
import * as permissions from '@/platform/notifications/permissions'
import { connectBackend } from '@/core/backend/connection'
import { LandingComponent } from './landing/LandingComponent'
import { MagicComponent } from './magic/MagicComponent'
import { Notification } from './notification/Notification'
import { Years } from './Years'
import { AddNameScreen } from './AddNameScreen'

// Replaces the vector animation by a component that renders nothing.
jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

const askForNotifications = jest.spyOn(permissions, 'askForNotifications')
const UNDECIDED = { authorizationStatus: 0, alert: false }
// Steps that look up the permission find it undecided, so there is still something to ask for.
jest.spyOn(permissions, 'getNotificationPermissions').mockResolvedValue(UNDECIDED)

const NO_INSETS = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Runs promise callbacks as well as timers, so answers to requests arrive within the given time.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

/**
 * Returns the store, so that a test can change the connection or read what a step has saved.
 */
function open(step: ReactNode, state: Parameters<typeof createTestStore>[0] = {}) {
  const store = createTestStore(state)
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={NO_INSETS}>{step}</SafeAreaProvider>
    </Provider>,
  )
  return store
}

it('builds the plan and goes on by itself, as soon as there is a connection', async () => {
  const onNext = jest.fn()
  const { dispatch } = open(<MagicComponent onNext={onNext} />)
  // `getByText` throws when nothing matches, so this line is a check by itself: the count starts
  // at 0.
  screen.getByText('0')
  // The connection goes before the count ends, so reaching 100 alone must not call `onNext`.
  act(() => void dispatch(setIsConnectedAC(false)))
  await wait(300) // in tests animations end at once
  screen.getByText('100')
  expect(onNext).not.toHaveBeenCalled()
  act(() => void dispatch(setIsConnectedAC(true)))
  // No time passes after the connection returns, so the step has to react to that change itself.
  expect(onNext).toHaveBeenCalledTimes(1)
})

it('goes on with the year of birth, also when the account cannot take it', async () => {
  // No request has an answer here, so saving the year cannot succeed.
  const requests = answerRequests({})
  const onNext = jest.fn()
  open(<Years onNext={onNext} />)
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }))
  await wait(100)
  // Compares the whole call list, which proves a single call as well as its outcome. Nobody
  // touched the picker, so 1997 is the year it starts with.
  expect(onNext.mock.calls).toEqual([[{ eventParams: { user_birth_year: 1997 } }]])
  expect(requests[0].body).toMatchObject({ birth_year: 1997 })
})

it('presents the plan without a name that nobody gave, and shows the way on once it is scrolled', async () => {
  const onboarding = { category: 'PHYSICAL' as const, goals: ['WEIGHT' as const] }
  // The state holds a name, yet the expected title leaves it out.
  open(<LandingComponent onNext={jest.fn()} />, { user: { name: 'Rirerov' }, onboarding })
  await wait(100)
  screen.getByText('Your Habit Plan is Ready!')
  screen.getByText(/Weight/)
  const next = screen.getByRole('button', { name: 'Continue' })
  expect(next.getAttribute('aria-disabled')).toBe('true')
  // The event has to hit the scrolling element itself, two levels above the title, so this line
  // depends on how the markup is nested.
  fireEvent.scroll(screen.getByText('Your Habit Plan is Ready!').parentElement!.parentElement!)
  await wait(100)
  expect(next.getAttribute('aria-disabled')).not.toBe('true')
})

it('takes a name of three letters, also at a second try', async () => {
  // Changed later in the test, which relies on the answer being looked up at each request.
  const answers = { 'PUT profile': undefined as undefined | (() => object) }
  answerRequests(answers)
  const onNext = jest.fn()
  const store = open(<AddNameScreen onNext={onNext} />)
  const showError = jest.fn()
  // Joins the requests to this store and makes their errors countable through `showError`.
  connectBackend({ ...store, showError, onSessionLost() {} })
  const type = (text: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value: text } })
  const next = () => screen.getByRole('button', { name: 'Continue' })
  // Spaces alone do not make a name, so the button stays disabled.
  type('   ')
  expect(next().getAttribute('aria-disabled')).toBe('true')
  // Three letters remain without the spaces, and the store must hold the trimmed "Max" in the end.
  type(' Max ')
  fireEvent.click(next())
  await wait(100)
  expect(showError).toHaveBeenCalledTimes(1)
  expect(onNext).not.toHaveBeenCalled()

  // From here on the same request succeeds. The second click needs no new typing, so the text must
  // survive the failure.
  answers['PUT profile'] = () => ({})
  fireEvent.click(next())
  await wait(100)
  expect(onNext).toHaveBeenCalledTimes(1)
  expect(store.getState().user.name).toBe('Max')
})

it('asks for notifications once more, and goes on once whatever the answer', async () => {
  const track = jest.spyOn(tracking, 'trackEvent')
  const onNext = jest.fn()
  let answer!: (permissions: typeof UNDECIDED) => void
  // Leaves the permission question open until the test calls `answer`. The promise runs its
  // callback at once, so `answer` is set before the step is rendered.
  askForNotifications.mockReturnValue(new Promise(resolve => (answer = resolve)))
  open(<Notification onNext={onNext} />, { user: { name: 'Rirerov' } })
  // The first refusal does not leave the step but opens a popup that asks again.
  fireEvent.click(screen.getByText('No, I’ll do this on my own'))
  await wait(100)
  screen.getByText('Hey!')
  fireEvent.click(screen.getByRole('button', { name: 'OK, Remind Me' }))
  // Refuses while the permission question is still open. This tap must neither call `onNext` nor
  // track an event of its own.
  fireEvent.click(screen.getByText('No, thanks'))
  await wait(100)
  expect(onNext).not.toHaveBeenCalled()
  answer({ authorizationStatus: 1, alert: false })
  await wait(1000)
  expect(onNext).toHaveBeenCalledTimes(1)
  // Keeps the events whose names begin with "push", as the spy records whatever else is tracked
  // too.
  const events = track.mock.calls.map(([, event]) => event).filter(event => event.startsWith('push'))
  expect(events).toEqual(['push_screen_deny', 'push_popup_open', 'push_popup_success'])
})
