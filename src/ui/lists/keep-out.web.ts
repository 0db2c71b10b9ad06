import type { View } from 'react-native'
import { afterTransitions } from '@/platform/app-life/transitions'

/** What lies beside the window must not be reached with the Tab key: the browser would pull it into sight. */
export function keepOut(view: View | null, isOut: boolean) {
  const element = view as unknown as HTMLElement | null
  if (element) element.inert = isOut
}

/**
 * The same for a whole screen, until the answer is called; then keys go on where they were. The browser would look at all
 * that is on the screen while the next one comes in, so it is told only when somebody presses Tab.
 */
export function keepKeysOut(view: View | null) {
  const screen = view as unknown as HTMLElement | null
  const focused = document.activeElement as HTMLElement | null
  const press = ({ key }: KeyboardEvent) => key === 'Tab' && keepOut(view, true)
  addEventListener('keydown', press, true)
  return () => {
    removeEventListener('keydown', press, true)
    keepOut(view, false)
    afterTransitions(() => {
      const isElsewhere = !screen?.contains(document.activeElement)
      if (isElsewhere && screen?.contains(focused)) focused?.focus({ preventScroll: true })
    })
  }
}
