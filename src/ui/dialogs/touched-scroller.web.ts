import type { GestureResponderEvent } from 'react-native'

/** Whether the touch began in something that scrolls up and down: that swipe belongs to it. */
export function isInsideScroller(event: GestureResponderEvent): boolean {
  let element = event.target as unknown as Element | null
  for (; element; element = element.parentElement) {
    const isTaller = element.scrollHeight > element.clientHeight + 1
    if (isTaller && /auto|scroll/.test(getComputedStyle(element).overflowY)) return true
  }
  return false
}
