import type { View } from 'react-native'

/** What lies beside the window must not be reached with the Tab key: the browser would pull it into sight. */
export function keepOut(view: View | null, isOut: boolean) {
  const element = view as unknown as HTMLElement | null
  if (element) element.inert = isOut
}

/**
 * The same for a whole screen, until the answer is called. The browser would look at all that is on the screen while the
 * next one comes in, so it is told only when somebody presses Tab.
 */
export function keepKeysOut(view: View | null) {
  const press = ({ key }: KeyboardEvent) => key === 'Tab' && keepOut(view, true)
  addEventListener('keydown', press, true)
  return () => {
    removeEventListener('keydown', press, true)
    keepOut(view, false)
  }
}
