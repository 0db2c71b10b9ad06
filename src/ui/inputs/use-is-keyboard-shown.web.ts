import { useEffect, useState } from 'react'

/** A press takes the focus before it is over. What moved at once would slip away under the finger. */
const END_OF_PRESS = 100

const isInField = () => document.activeElement?.matches('input, textarea') ?? false

/** No browser tells of the keyboard. It is there while somebody is in a field. */
export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let isPressed = false
    const look = () => {
      clearTimeout(timer)
      if (isInField()) setIsShown(true)
      else if (!isPressed) timer = setTimeout(() => setIsShown(isInField()), END_OF_PRESS)
    }
    const press = () => {
      isPressed = true
    }
    const release = () => {
      isPressed = false
      look()
    }
    const listeners = { focusin: look, focusout: look, pointerdown: press, pointerup: release, pointercancel: release }
    const all = Object.entries(listeners)
    all.forEach(([event, listener]) => addEventListener(event, listener, true))
    return () => {
      clearTimeout(timer)
      all.forEach(([event, listener]) => removeEventListener(event, listener, true))
    }
  }, [])
  return isShown
}
