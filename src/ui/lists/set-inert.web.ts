import type { View } from 'react-native'
import { afterTransitions } from '@/platform/app-life/transitions'

/** Makes a view outside the window inert. If it got the focus by the Tab key, the browser would scroll to it. */
export function setInert(view: View | null, isOut: boolean) {
  const element = view as unknown as HTMLElement | null
  if (element) element.inert = isOut
}

/** How often any screen has been covered. */
let timesCovered = 0

/**
 * Does the same for a whole screen, until the returned function is called, which also restores the focus. `inert` is
 * set only when somebody presses Tab, because setting it is slow and would disturb the transition to the next screen.
 */
export function keepKeyboardFocusOut(view: View | null) {
  const screen = view as unknown as HTMLElement | null
  let focused: HTMLElement | null = null
  // Chrome goes on reading a covered screen aloud as long as the focus is in it. A tap moves it there after the press.
  const dropFocus = () => {
    if (!screen?.contains(document.activeElement)) return
    focused = document.activeElement as HTMLElement
    focused.blur()
  }
  dropFocus()
  timesCovered++
  screen?.addEventListener('focusin', dropFocus)
  const press = ({ key }: KeyboardEvent) => key === 'Tab' && setInert(view, true)
  addEventListener('keydown', press, true)
  return () => {
    removeEventListener('keydown', press, true)
    screen?.removeEventListener('focusin', dropFocus)
    setInert(view, false)
    const before = timesCovered
    afterTransitions(() => {
      // If the screen is covered again, the focus belongs to the new one.
      if (timesCovered !== before || screen?.contains(document.activeElement)) return
      // The card of a habit that has been checked off meanwhile holds its button.
      const button = focused?.matches('[role=presentation]') && focused.querySelector<HTMLElement>('[tabindex="0"]')
      ;(button || focused)?.focus({ preventScroll: true })
    })
  }
}
