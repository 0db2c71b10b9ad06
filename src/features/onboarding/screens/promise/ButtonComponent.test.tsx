/*
 * Tests how the hold button turns browser touches and clicks into press-in and press-out calls.
 * Each test renders the button in a store provider, fires DOM events by hand and compares the log
 * of calls. Time is faked, so long holds pass at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../../../testing/store'
import { ButtonComponent } from './ButtonComponent'

// Press handling depends on timers, such as the one for a long press, so the tests have to move
// the clock themselves.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * `said` records the calls in order, so a missing, doubled or early call fails the comparison.
 * `finger` is the touch list that both touch events need.
 */
function open() {
  const said: string[] = []
  render(
    <Provider store={createTestStore()}>
      <ButtonComponent onPressIn={() => said.push('in')} onPressOut={() => said.push('out')} />
    </Provider>,
  )
  const target = screen.getByText('Hold here to pledge')
  return { said, target, finger: [{ identifier: 1, target, pageX: 0, pageY: 0, clientX: 0, clientY: 0 }] }
}

it('stays held when a phone browser wants to open its menu', () => {
  const { said, target, finger } = open()
  fireEvent.touchStart(target, { touches: finger, changedTouches: finger })
  act(() => jest.advanceTimersByTime(600))
  fireEvent.contextMenu(target)
  act(() => jest.advanceTimersByTime(600))
  // No `out` yet: neither the long hold nor the menu event has ended the press.
  expect(said).toEqual(['in'])
  fireEvent.touchEnd(target, { touches: [], changedTouches: finger })
  act(() => jest.advanceTimersByTime(600))
  expect(said).toEqual(['in', 'out'])
})

it('stays held for screen readers, which can only click, but not after a short touch', () => {
  const { said, target, finger } = open()
  fireEvent.touchStart(target, { touches: finger, changedTouches: finger })
  fireEvent.touchEnd(target, { touches: [], changedTouches: finger })
  // Browsers send a click after a touch. It must not start a second hold, so the log stays at one
  // `in` and one `out`.
  fireEvent.click(target)
  act(() => jest.advanceTimersByTime(600))
  expect(said).toEqual(['in', 'out'])
  // This click has no touch before it, as from a screen reader. It adds an `in` with no `out`
  // after it.
  fireEvent.click(target)
  act(() => jest.advanceTimersByTime(600))
  expect(said).toEqual(['in', 'out', 'in'])
})
