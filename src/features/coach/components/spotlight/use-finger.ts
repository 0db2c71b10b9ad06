import { useState } from 'react'

/** In a browser the press comes a moment after the finger has gone, on whatever lies there then. */
const PRESS_MS = 50

/** Follows the finger on a view that gets `touches`. */
export function useFinger() {
  const [finger] = useState(() => {
    let isDown = false
    let tell = () => undefined as void
    const lift = () => {
      isDown = false
      setTimeout(tell, PRESS_MS)
    }
    const touches = { onTouchStart: () => void (isDown = true), onTouchEnd: lift, onTouchCancel: lift }
    const lifted = () => (isDown ? new Promise<void>(resolve => (tell = resolve)) : undefined)
    return { touches, lifted }
  })
  return finger
}
