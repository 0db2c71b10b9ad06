import { render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../../../testing/store'
import { Buttons } from './Buttons'

/** Computes the inherited `pointer-events` like a browser. */
function takesTouches(element: Element | null): boolean {
  if (!element) return true
  const own = getComputedStyle(element).pointerEvents
  return own ? own !== 'none' : takesTouches(element.parentElement)
}

test('a page can be scrolled under a button that waits for its end', () => {
  const button = { type: 'big', name: 'Read', skip: true, skip_name: 'Later' } as const
  const store = createTestStore()
  const draw = (disabled: boolean) => (
    <Provider store={store}>
      <Buttons button={button} disabled={disabled} />
    </Provider>
  )
  const { rerender } = render(draw(true))
  const touches = () => ['Read', 'Later'].map(text => takesTouches(screen.getByText(text)))
  expect(touches()).toEqual([false, false])
  rerender(draw(false))
  expect(touches()).toEqual([true, true])
})
