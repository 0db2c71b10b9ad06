import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import type { AppState } from '@/app/store/state'
import { navigationService } from '@/core/navigation/navigation-service'
import { setAppTasks, type AppTasks } from '@/core/store/app-tasks'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { OnboardingIntro } from './OnboardingIntro'

jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

const NO_INSETS = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const leaveFor = jest.spyOn(navigationService, 'resetAndNavigateToRoute').mockImplementation(() => {})

const wait = () => act(() => new Promise(resolve => setTimeout(resolve, 50)))

async function open(remoteConfig: Partial<AppState['remoteConfig']> = {}) {
  const store = createTestStore({ onboarding: { isCompleted: false }, user: { accessToken: null }, remoteConfig })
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

it('gives a guest account, also when the first try fails', async () => {
  setAppTasks({ initAppData: () => async () => {} } as unknown as AppTasks)
  const answers = { 'POST auth/register-by-device': undefined as undefined | (() => object) }
  const requests = answerRequests(answers)
  const store = await open()
  const start = screen.getByRole('button', { name: 'Start!' })
  fireEvent.click(start)
  await wait()
  screen.getByText('We could not get you started. Please try again.')

  answers['POST auth/register-by-device'] = () => ({ id: 5, access_token: 'new' })
  fireEvent.click(start)
  fireEvent.click(start)
  await wait()
  expect(leaveFor.mock.calls).toEqual([['BOTTOM_TAB_NAVIGATOR']])
  expect(store.getState().onboarding.isCompleted).toBe(true)
  expect(requests.filter(({ path }) => path.startsWith('auth'))).toHaveLength(2)
})

it.each([
  ['old', 'inside', ['Joyfully', 'Start!', 'Sign In']],
  ['new_text', null, ['Self-belief', 'I’m In!', 'Sign In']],
  ['new_screen', 'before', ['I’m In!']],
  ['of tomorrow', 'before', ['Joyfully', 'Start!']],
])('greets in the way "%s", with signing up "%s"', async (welcomeListType, authPlaceInOnboarding, texts) => {
  await open({ welcomeListType, authPlaceInOnboarding })
  const known = ['Joyfully', 'Self-belief', 'Start!', 'I’m In!', 'Sign In']
  expect(known.filter(text => screen.queryByText(text))).toEqual(texts)
})
