import type { GestureResponderEvent } from 'react-native'

/** Whether the touch began in an element that scrolls vertically, which then handles the swipe. */
export function isInsideScroller(event: GestureResponderEvent): boolean {
  let element = event.target as unknown as Element | null
  for (; element; element = element.parentElement) {
    const isTaller = element.scrollHeight > element.clientHeight + 1
    if (isTaller && /auto|scroll/.test(getComputedStyle(element).overflowY)) return true
  }
  return false
}
