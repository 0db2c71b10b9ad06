/*
 * Presses a real `Button` inside a test store and checks its throttling, its disabled state during
 * a promise and its haptic tick. `setUp` renders the button and returns helpers that look it up by
 * its title. Time is faked, so each test moves the clock itself between presses.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { tick } from '@/platform/haptics/haptics'
import { createTestStore } from '../../../testing/store'
import { Button, type ButtonProps } from './Button'

jest.mock('@/platform/haptics/haptics', () => ({ tick: jest.fn() }))

// Calls of the mocked `tick` would otherwise add up over the tests and spoil the count in the last
// one.
beforeEach(() => {
  jest.useFakeTimers()
  jest.mocked(tick).mockClear()
})
afterEach(() => jest.useRealTimers())

function setUp(props: ButtonProps, isVibrationOff = false) {
  const store = createTestStore({ settings: { isVibrationOff } })
  const draw = (changed: ButtonProps = {}) => (
    <Provider store={store}>
      <Button title="Go" {...props} {...changed} />
    </Provider>
  )
  const view = render(draw())
  return {
    press: () => fireEvent.click(screen.getByRole('button', { name: 'Go' })),
    change: (changed: ButtonProps) => view.rerender(draw(changed)),
    isDisabled: () => screen.getByRole('button', { name: 'Go' }).getAttribute('aria-disabled') === 'true',
    leave: view.unmount,
  }
}

// The presses fall at 0, 300 and 1100 ms. The second is within 1000 ms of the first and is
// dropped; the third counts and must reach the handler set in between.
it('counts one of several quick presses and calls the newest handler', () => {
  const [first, second] = [jest.fn(), jest.fn()]
  const button = setUp({ onPress: first, throttleWait: 1000 })
  button.press()
  button.change({ onPress: second })
  act(() => jest.advanceTimersByTime(300))
  button.press()
  act(() => jest.advanceTimersByTime(800))
  button.press()
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1])
})

// A rejected promise frees the button just like a resolved one, here after 300 ms. A promise that
// never settles holds it for about 5000 ms: still disabled at 4990, free again at 5010.
it.each([
  ['a failure', () => new Promise((_, reject) => setTimeout(reject, 300)), 300],
  ['work without an end', () => new Promise(() => {}), 5000],
])('takes no press until %s is over', async (_, work, ms) => {
  const onPress = jest.fn(work)
  const button = setUp({ onPress, disableOnPromise: true })
  button.press()
  await act(() => jest.advanceTimersByTimeAsync(ms - 10))
  expect(button.isDisabled()).toBe(true)
  button.press()
  await act(() => jest.advanceTimersByTimeAsync(20))
  expect([button.isDisabled(), onPress.mock.calls.length]).toEqual([false, 1])
})

it('ticks under the finger unless the person has switched that off', () => {
  const button = setUp({})
  button.press()
  // Two mounted buttons with the same name would make `getByRole` throw.
  button.leave()
  setUp({}, true).press()
  expect(tick).toHaveBeenCalledTimes(1)
})
