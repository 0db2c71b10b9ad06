import { useRef } from 'react'
import type { GestureResponderEvent, PressableProps } from 'react-native'
import { isWithoutTouch } from './press-by-keys'

type Handlers = Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onPressMove'>

/** Ends a press when the finger slides away, as on phones. React Native Web ends it only when the finger is lifted. */
export function usePressEnd({ onPressIn, onPressOut, onPressMove }: Handlers): Handlers {
  const hasEnded = useRef(false)
  const end = (event: GestureResponderEvent) => {
    if (!hasEnded.current) onPressOut?.(event)
    hasEnded.current = true
  }
  return {
    onPressIn(event) {
      hasEnded.current = false
      onPressIn?.(event)
    },
    onPressMove(event) {
      if (isAway(event)) end(event)
      onPressMove?.(event)
    },
    onPressOut: end,
  }
}

/** Uses the tolerances of React Native on phones. */
function isAway({ currentTarget, nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  const { left, right, top, bottom } = (currentTarget as unknown as HTMLElement).getBoundingClientRect()
  return pageX < left - 20 || pageX > right + 20 || pageY < top - 20 || pageY > bottom + 30
}

/**
 * Whether the mouse was released elsewhere. Around gestures the pressed element then gets the click nevertheless,
 * because the gesture handler captures the mouse.
 */
export function isReleasedOutside(event: GestureResponderEvent) {
  if (isWithoutTouch(event)) return false
  const { clientX, clientY } = event.nativeEvent as unknown as MouseEvent
  return !(event.currentTarget as unknown as Element).contains(document.elementFromPoint(clientX, clientY))
}
