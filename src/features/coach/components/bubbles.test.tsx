/*
 * Checks which callback each control of the two bubbles calls. `press` renders a bubble, clicks
 * whatever it finds of a fixed list of names and returns lines such as "Skip: reject", which the
 * tables below compare with the expected ones. A control that isn't rendered leaves no line, so
 * the tables also check what is absent.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../../testing/store'
import { LargeMessage, type LargeMessageContent } from './LargeMessage'
import { SmallMessage, type SmallMessageContent } from './SmallMessage'

type Content = Partial<LargeMessageContent & SmallMessageContent>
/**
 * The expected lines follow the order of names in `press`, not the order on the screen.
 */
type Case = [message: Content, buttons: string[]]

const store = createTestStore()

/** Presses each control and the text, and returns the callbacks that were called. */
function press(Bubble: typeof SmallMessage | typeof LargeMessage, message: Content) {
  const pressed: string[] = []
  const say = (word: string) => () => void pressed.push(word)
  // `message` is spread last, so a case can replace the default title and text.
  const given = { title: 'Title', message: 'Text', ...message }
  const view = render(
    <Provider store={store}>
      <Bubble message={given} onPressResolve={say('resolve')} onPressReject={say('reject')} />
    </Provider>,
  )
  // The close button shows just a picture, so it is found by its label after the search by text
  // fails.
  const answers = ['Go!', 'Skip', 'Close', 'Text'].flatMap(name => {
    const control = screen.queryByText(name) ?? screen.queryByLabelText(name)
    if (!control) return []
    // Emptied before each click, so that a line holds the calls of that click alone. Two calls
    // would read "resolve,resolve" and fail.
    pressed.length = 0
    fireEvent.click(control)
    return `${name}: ${pressed.join() || 'nothing'}`
  })
  // Removes the bubble, so that the next case doesn't find its controls.
  view.unmount()
  return answers
}

it.each<Case>([
  [{ btnText: 'Go!' }, ['Go!: resolve', 'Text: nothing']],
  [{ btnText: 'Go!', canSkip: true }, ['Go!: resolve', 'Skip: reject', 'Close: reject', 'Text: nothing']],
  [{ btnText: 'Go!', canSkip: true, showSkip: false }, ['Go!: resolve', 'Close: reject', 'Text: nothing']],
])('offers in the large bubble with %j: %j', (message, buttons) => {
  expect(press(LargeMessage, message)).toEqual(buttons)
})

// The first row also proves that a press on the button resolves once, although the text around it
// has the same handler.
it.each<Case>([
  [{ btnText: 'Go!' }, ['Go!: resolve', 'Close: reject', 'Text: resolve']],
  [{ showClose: false }, ['Text: resolve']],
  [{ isCompact: true }, ['Text: resolve']],
  [{ isCompact: true, showClose: true, disabledMessageTouchable: true }, ['Close: reject', 'Text: nothing']],
])('offers in the small bubble with %j: %j', (message, buttons) => {
  expect(press(SmallMessage, message)).toEqual(buttons)
})
