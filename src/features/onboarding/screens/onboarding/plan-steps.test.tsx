import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { setIsConnectedAC } from '@/core/app-status/actions'
import { LandingComponent } from './landing/LandingComponent'
import { MagicComponent } from './magic/MagicComponent'
import { Years } from './Years'

jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

const NO_INSETS = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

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
  screen.getByText('0')
  act(() => void dispatch(setIsConnectedAC(false)))
  await wait(300) // in tests animations end at once
  screen.getByText('100')
  expect(onNext).not.toHaveBeenCalled()
  act(() => void dispatch(setIsConnectedAC(true)))
  expect(onNext).toHaveBeenCalledTimes(1)
})

it('goes on with the year of birth, also when the account cannot take it', async () => {
  const requests = answerRequests({})
  const onNext = jest.fn()
  open(<Years onNext={onNext} />)
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }))
  await wait(100)
  expect(onNext.mock.calls).toEqual([[{ eventParams: { user_birth_year: 1997 } }]])
  expect(requests[0].body).toMatchObject({ birth_year: 1997 })
})

it('presents the plan without a name that nobody gave, and shows the way on once it is scrolled', async () => {
  const onboarding = { category: 'PHYSICAL' as const, goals: ['WEIGHT' as const] }
  open(<LandingComponent onNext={jest.fn()} />, { user: { name: 'Rirerov' }, onboarding })
  await wait(100)
  screen.getByText('Your Habit Plan is Ready!')
  screen.getByText(/Weight/)
  const next = screen.getByRole('button', { name: 'Continue' })
  expect(next.getAttribute('aria-disabled')).toBe('true')
  fireEvent.scroll(screen.getByText('Your Habit Plan is Ready!').parentElement!.parentElement!)
  await wait(100)
  expect(next.getAttribute('aria-disabled')).not.toBe('true')
})
