/*
 * Counts the rounds of a repeated animation while a fake navigation object reports that its screen
 * loses and regains the focus.
 */
import { NavigationContext } from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import { delay, sequence } from './combinators'
import { useRepeatedAnimation } from './use-repeated-animation'

// Makes sure that the real hook runs, even if the test setup replaces it.
jest.unmock('./use-repeated-animation')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('rests while another screen covers its own', async () => {
  const round = jest.fn((onEnd?: (end: { finished: boolean }) => void) => onEnd?.({ finished: true }))
  const Glow = () => {
    useRepeatedAnimation(() => sequence([delay(100), { start: round, stop() {} }]), [])
    return null
  }
  // Keeps the listener for each event, so the test can send blur and focus itself.
  const tell: Record<string, () => void> = {}
  const navigation = {
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      tell[event] = listener
      return () => undefined
    },
  }
  render(
    <NavigationContext value={navigation as never}>
      <Glow />
    </NavigationContext>,
  )
  const roundsIn = async (ms: number) => {
    // Counts each period separately. A round takes 100 ms, so 350 ms give three, also after the
    // focus returns, because the animation then starts anew.
    round.mockClear()
    await act(() => jest.advanceTimersByTimeAsync(ms))
    return round.mock.calls.length
  }
  expect(await roundsIn(350)).toBe(3)
  act(() => tell.blur())
  expect(await roundsIn(500)).toBe(0)
  act(() => tell.focus())
  expect(await roundsIn(350)).toBe(3)
})
