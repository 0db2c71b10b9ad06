/*
 * Runs the whole onboarding against a test store, with requests answered by the tests and with
 * navigation and analytics replaced by spies. A test opens the flow at a chosen step, presses
 * buttons by their visible names, and then checks the stored step, the routes that were opened or
 * the reported events. Time is faked, so each press also moves the clock to let animations and
 * requests settle.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import type { AppState } from '@/app/store/state'
import * as tracking from '@/core/analytics/track-event'
import { setIsConnectedAC } from '@/core/app-status/actions'
import { navigationService } from '@/core/navigation/navigation-service'
import { setAppTasks, type AppTasks } from '@/core/store/app-tasks'
import { setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { OnboardingIntro } from './OnboardingIntro'

jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

/**
 * With initial metrics the provider renders its children at once; otherwise it would wait for a
 * native measurement that never comes here.
 */
const NO_INSETS = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const NOT_STARTED = 'We could not get you started. Please try again.'
/**
 * The replaced implementations last for the whole file, because clearing mocks between tests drops
 * only the recorded calls.
 */
const leaveFor = jest.spyOn(navigationService, 'resetAndNavigateToRoute').mockImplementation(() => {})
const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {})
const track = jest.spyOn(tracking, 'trackEvent').mockImplementation(() => {})

/**
 * The async variant also lets promises settle between timers, and `act` applies the state updates
 * they cause.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(600))
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }))
  await wait()
}
/**
 * Joins the event name with the parameter values and drops their keys: `gender_success` with `{
 * user_gender: 'other' }` becomes "gender_success other".
 */
const events = () =>
  track.mock.calls
    .filter(([category]) => category === 'onb_v3')
    .map(([, event, params]) => [event, ...Object.values(params ?? {})].join(' '))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  // Starting the app's data load does nothing here, so only the flow itself is tested.
  setAppTasks({ initAppData: () => async () => {} } as unknown as AppTasks)
})

afterEach(() => jest.useRealTimers())

type Given = { remoteConfig?: Partial<AppState['remoteConfig']>; onboarding?: Partial<AppState['onboarding']> }

/**
 * Leaving out the token gives a signed-in person. To have none, pass null, since undefined would
 * bring the default back.
 */
async function open({
  remoteConfig = {},
  onboarding = {},
  accessToken = 'token',
}: Given & { accessToken?: string | null }) {
  const store = createTestStore({
    onboarding: { isCompleted: false, ...onboarding },
    user: { accessToken },
    remoteConfig,
  })
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={NO_INSETS}>
        <OnboardingIntro />
      </SafeAreaProvider>
      <BannerHost />
    </Provider>,
  )
  await wait()
  return store
}

it('leads through the steps and keeps the present one', async () => {
  answerRequests({ 'PUT profile': () => ({}) })
  // Hiding these steps leaves the welcome, name, gender, birth year and habit steps.
  const onboardingHiddenScreens = ['SUPPORT', 'QUESTIONS', 'PROGRAM', 'MAGIC', 'LANDING']
  const { getState, dispatch } = await open({ remoteConfig: { onboardingHiddenScreens } })
  await press('Start!')
  expect(getState().onboarding).toMatchObject({ lastStep: 'ADD_NAME', isShowOnboardingSplash: false })
  await press('Skip')
  // Offline, the answer doesn't open the next step; the same press works once the connection is
  // back.
  act(() => void dispatch(setIsConnectedAC(false)))
  await press('Other')
  expect(getState().onboarding.lastStep).toBe('GENDER')
  act(() => void dispatch(setIsConnectedAC(true)))
  await press('Other')
  await press('Continue')
  await press("Let's Do It!")
  expect(getState().onboarding.isCompleted).toBe(true)
  expect(leaveFor.mock.calls).toEqual([['BOTTOM_TAB_NAVIGATOR']])
  // The list is exact, so "Other", pressed twice, must be reported once: the offline press leaves
  // no event. The year 1997 is reported without anybody choosing one.
  expect(events()).toEqual([
    'welcome_list_open',
    'welcome_list_show old',
    'welcome_list_success',
    'name_open',
    'name_skip',
    'gender_open',
    'gender_success other',
    'birth_year_open',
    'birth_year_success 1997',
    'habit_transition_open',
    'habit_transition_success',
    'onboarding_finished',
  ])
})

it('stays at the next question when the name that was skipped is saved late', async () => {
  let save!: (answer: object) => void
  // Keeps the request open until the test calls `save`, so that Skip can overtake it.
  answerRequests({ 'PUT profile': () => new Promise(resolve => (save = resolve)) })
  const remoteConfig = { onboardingHiddenScreens: [] }
  const { getState } = await open({ remoteConfig, onboarding: { lastStep: 'ADD_NAME' } })
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Max' } })
  await press('Continue')
  await press('Skip')
  // Now the name screen's own call to move on arrives late. It may store the name but must not
  // carry the person past the gender question.
  save({})
  await wait()
  expect(getState().user.name).toBe('Max')
  expect(getState().onboarding.lastStep).toBe('GENDER')
})

it('lets nobody into the app without an account', async () => {
  // Starts without an answer so that registering fails. The object is changed further down, and
  // later requests use the new answer.
  const answers = { 'POST auth/register-by-device': undefined as undefined | (() => object) }
  const requests = answerRequests(answers)
  const store = await open({ onboarding: { lastStep: 'MESSAGE' }, accessToken: null })
  await press("Let's Do It!")
  screen.getByText(NOT_STARTED)
  expect(leaveFor).not.toHaveBeenCalled()

  answers['POST auth/register-by-device'] = () => ({ id: 5, access_token: 'new' })
  // Clicks without waiting, so the next press lands while the first is still being handled. The
  // app must still be left only once.
  fireEvent.click(screen.getByRole('button', { name: "Let's Do It!" }))
  await press("Let's Do It!")
  expect(leaveFor.mock.calls).toEqual([['BOTTOM_TAB_NAVIGATOR']])
  expect(store.getState().onboarding.isCompleted).toBe(true)
  expect(requests.filter(({ path }) => path.startsWith('auth'))).toHaveLength(3)
})

it('leads somebody past whose device turns out to have an account', async () => {
  // There is no real navigator in this test, so the current route is supplied, for one call only.
  jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValueOnce({ key: '', name: 'ONBOARDING' })
  const { dispatch } = await open({})
  // Completes the onboarding from outside, with no button pressed, as happens when an account is
  // found late.
  act(() => void dispatch(setOnboardingCompletedAC(true)))
  expect(leaveFor.mock.calls).toEqual([['BOTTOM_TAB_NAVIGATOR']])
})

it('lets people sign up before the plan is built', async () => {
  const { getState } = await open({
    remoteConfig: { authPlaceInOnboarding: 'inside' },
    onboarding: { lastStep: 'PROGRAM' },
  })
  await press('Get My Plan')
  await press('Get My Plan') // come back without an account
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(['ONBOARDING_AUTH', 'ONBOARDING_AUTH'])
  expect(getState().onboarding.lastStep).toBe('PROGRAM')
  // The sign-up screen gets its way back as a parameter. Calling it here stands for a successful
  // sign-up; until then the step stays at the plan, however often the button is pressed.
  const { onNextCallback } = navigate.mock.calls[0][1] as { onNextCallback: () => void }
  await act(async () => onNextCallback())
  screen.getByText("We're creating a plan for you")
})

it('goes to the tabs after signing up at the end', async () => {
  await open({ remoteConfig: { authPlaceInOnboarding: 'after' }, onboarding: { lastStep: 'MESSAGE' } })
  await press("Let's Do It!")
  // At the end, signing up replaces the onboarding by a reset instead of opening on top of it, so
  // both routes are recorded by the same spy.
  const [route, params] = leaveFor.mock.calls[0]
  expect(route).toBe('ONBOARDING_AUTH')
  ;(params as { onNextCallback: () => void }).onNextCallback()
  expect(leaveFor.mock.calls[1]).toEqual(['BOTTOM_TAB_NAVIGATOR'])
})

// Each row gives the welcome type, the place of signing up and the texts expected on screen. An
// unknown type such as "of tomorrow" falls back to the old greeting, and "Sign In" is missing when
// signing up comes before the onboarding.
it.each([
  ['old', 'inside', ['Joyfully', 'Start!', 'Sign In']],
  ['new_text', null, ['Self-belief', 'I’m In!', 'Sign In']],
  ['new_screen', 'before', ['Self-belief', 'I’m In!']],
  ['of tomorrow', 'before', ['Joyfully', 'Start!']],
])('greets in the way "%s", with signing up "%s"', async (welcomeListType, authPlaceInOnboarding, texts) => {
  await open({ remoteConfig: { welcomeListType, authPlaceInOnboarding, onboardingHiddenScreens: [] } })
  const known = ['Joyfully', 'Self-belief', 'Start!', 'I’m In!', 'Sign In']
  // Filtering the known texts also proves that the others are absent. The result keeps the order
  // of `known`, so the rows must list their texts in that order.
  expect(known.filter(text => screen.queryByText(text))).toEqual(texts)
})
