import { useEffect, useState } from 'react'

/**
 * A press moves the focus before it ends. If the layout changed at once, the button would move away from the finger.
 */
const END_OF_PRESS = 100

const isInField = () => document.activeElement?.matches('input, textarea') ?? false

/** Browsers have no event for the keyboard. It is open while a text field has the focus. */
export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let isPressed = false
    const update = () => {
      clearTimeout(timer)
      if (isInField()) setIsShown(true)
      else if (!isPressed) timer = setTimeout(() => setIsShown(isInField()), END_OF_PRESS)
    }
    const press = () => {
      isPressed = true
    }
    const release = () => {
      isPressed = false
      update()
    }
    const listeners = {
      focusin: update,
      focusout: update,
      pointerdown: press,
      pointerup: release,
      pointercancel: release,
    }
    const all = Object.entries(listeners)
    all.forEach(([event, listener]) => addEventListener(event, listener, true))
    return () => {
      clearTimeout(timer)
      all.forEach(([event, listener]) => removeEventListener(event, listener, true))
    }
  }, [])
  return isShown
}
