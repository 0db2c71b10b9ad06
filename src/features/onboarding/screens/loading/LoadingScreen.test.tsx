/*
 * Checks when the loading screen leaves, and for which route, from different stored states. Each
 * test opens the screen over a test store, then dispatches actions or presses the button, and
 * reads the recorded calls of `resetAndNavigateToRoute`. That method is replaced, so nothing
 * really navigates and the screen stays mounted after it has left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { setLoadingCompleted } from '@/core/app-status/actions'
import { ready } from '@/core/app-status/readiness'
import { addDays, today } from '@/core/dates/date'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { LoadingScreen } from './LoadingScreen'

// Jest moves this call above the imports, so the screen already gets the replaced `ready`.
jest.mock('@/core/app-status/readiness', () => ({ ready: jest.fn() }))
/**
 * `SafeAreaProvider` renders its children only once it knows the insets, and nothing measures them
 * in a test.
 */
const NO_INSETS = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const leaveFor = jest.spyOn(navigationService, 'resetAndNavigateToRoute').mockImplementation(() => {})
const getRootState = jest.spyOn(navigationRef, 'getRootState')

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so `leaveFor` still does nothing. The
  // return values are set anew because one test changes the root state.
  jest.clearAllMocks()
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  getRootState.mockReturnValue({ routes: [{ name: 'LOADING' }] } as never)
})

const newPerson = { onboarding: { isCompleted: false }, user: { name: null, accessToken: null } }

/**
 * Dispatching inside an async `act` lets effects and settled promises finish before the next
 * check.
 */
async function open(given: Parameters<typeof createTestStore>[0]) {
  const store = createTestStore(given)
  const change = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action))
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={NO_INSETS}>
        <LoadingScreen />
      </SafeAreaProvider>
      <BannerHost />
    </Provider>,
  )
  // Flushes what the first render has set off.
  await act(async () => {})
  return { store, change }
}
/**
 * Throws unless there is exactly one such button, so every press also checks that it is shown.
 */
const button = () => screen.getByRole('button', { name: 'Get Started!' })
const press = () => act(async () => void fireEvent.click(button()))

it('greets a new person, who can go on once the start has ended', async () => {
  const { change } = await open(newPerson)
  // Too early: this press has no effect, and it is not made up for when the start ends, as the
  // check after the dispatch shows.
  await press()
  expect(ready).not.toHaveBeenCalled()
  await change(setLoadingCompleted())
  expect(leaveFor).not.toHaveBeenCalled()
  await press()
  // A second press must not leave or report `ready` again.
  await press()
  expect(leaveFor.mock.calls).toEqual([['ONBOARDING']])
  expect(ready).toHaveBeenCalledTimes(1)
})

it.each([
  ['has finished the onboarding', { isCompleted: true, isShowOnboardingSplash: true }, 'BOTTOM_TAB_NAVIGATOR'],
  ['is in the middle of it', { isCompleted: false, isShowOnboardingSplash: false }, 'ONBOARDING'],
])('keeps nobody waiting who %s', async (_, onboarding, route) => {
  const { store, change } = await open({ onboarding })
  expect(store.getState().onboarding.isShowOnboardingSplash).toBe(false)
  expect(leaveFor).not.toHaveBeenCalled()
  await change(setLoadingCompleted())
  expect(leaveFor.mock.calls).toEqual([[route]])
  expect(screen.queryByRole('button')).toBeNull()
})

it('lets a known person begin before everything is loaded', async () => {
  const known = { app: { isFirstLoad: false }, 'firstSession[FLOW]': { isStarted: true, isFinished: true } }
  // Habits are stored by date, and yesterday's are not enough to begin with.
  await open({ ...known, courses: { dailyHabits: { [addDays(today(), -1)]: {} } } })
  expect(leaveFor).not.toHaveBeenCalled()
  // The first screen is still mounted and the calls are not cleared in between, so the single call
  // also shows that the first one stayed put.
  await open({ ...known, courses: { dailyHabits: { [today()]: {} } } })
  expect(leaveFor.mock.calls).toEqual([['BOTTOM_TAB_NAVIGATOR']])
})

it('stays out of the way when the start has led somebody elsewhere', async () => {
  const { change } = await open({})
  // Somebody else has changed the root route before loading ends, so the screen must not navigate
  // over it.
  getRootState.mockReturnValue({ routes: [{ name: 'ONBOARDING' }] } as never)
  await change(setLoadingCompleted())
  expect(leaveFor).not.toHaveBeenCalled()
})

it('lets somebody in whose device turns out to have an account', async () => {
  const { change } = await open(newPerson)
  // The onboarding becomes completed while the greeting is shown, so the end of loading leads on
  // without a press.
  await change(setOnboardingCompletedAC(true))
  await change(setLoadingCompleted())
  expect(leaveFor.mock.calls).toEqual([['BOTTOM_TAB_NAVIGATOR']])
})

it('opens a guest account where signing up comes first, and lets people try again', async () => {
  // With no answer the first attempt fails. The object is changed in place further down, so the
  // second attempt finds one.
  const answers = { 'POST auth/register-by-device': undefined as undefined | (() => object) }
  answerRequests(answers)
  await open({ ...newPerson, app: { loadingCompleted: true }, remoteConfig: { authPlaceInOnboarding: 'before' } })
  await press()
  await screen.findByText('We could not get you started. Please try again.')
  expect(leaveFor).not.toHaveBeenCalled()

  answers['POST auth/register-by-device'] = () => ({ id: 5, access_token: 'new', is_guest_user: true })
  await press()
  // Gives the request and the steps after it real time to finish inside `act`.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(leaveFor.mock.calls).toEqual([['ONBOARDING_AUTH']])
})
