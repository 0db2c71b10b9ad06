import { useState } from 'react'

/** Browsers fire the click shortly after the touch has ended, on whatever view is there by then. */
const PRESS_MS = 50

/** Tracks touches on a view that gets the `touches` handlers. `lifted` resolves when the current touch has ended. */
export function useTouchTracking() {
  const [finger] = useState(() => {
    let isDown = false
    let resolveLifted = () => undefined as void
    const lift = () => {
      isDown = false
      setTimeout(resolveLifted, PRESS_MS)
    }
    const touches = { onTouchStart: () => void (isDown = true), onTouchEnd: lift, onTouchCancel: lift }
    const lifted = () => (isDown ? new Promise<void>(resolve => (resolveLifted = resolve)) : undefined)
    return { touches, lifted }
  })
  return finger
}
