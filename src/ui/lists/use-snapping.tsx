import { useState } from 'react'
import type { AccessibilityActionEvent } from 'react-native'
import { IS_IOS } from '@/platform/device/os'
import type { Snapping, SnappingOptions } from './snap-list-types'

const ROW_DECELERATION = IS_IOS ? 0.97 : 0.9

/** The phone stops on items itself and tells when a movement has ended. */
export function useSnapping(options: SnappingOptions): Snapping {
  const { size, isVertical, oneByOne, startIndex, adjustable, motion, step } = options
  // A later change would make the list jump instead of turn.
  const [start] = useState(startIndex * size)
  return {
    snapToInterval: size,
    // Else Android gives the finger to a page that scrolls the same way.
    nestedScrollEnabled: true,
    disableIntervalMomentum: oneByOne,
    decelerationRate: isVertical ? 'normal' : ROW_DECELERATION,
    // What reaches beyond its place in a row is still to be seen.
    removeClippedSubviews: isVertical ? undefined : false,
    contentOffset: isVertical ? { x: 0, y: start } : { x: start, y: 0 },
    onScrollBeginDrag: motion.hold,
    onScrollEndDrag: motion.release,
    onMomentumScrollEnd: motion.rest,
    ...(adjustable && {
      accessible: true,
      accessibilityRole: 'adjustable',
      accessibilityLabel: adjustable.label,
      accessibilityValue: { text: adjustable.text },
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
        step(nativeEvent.actionName === 'increment' ? 1 : -1),
    }),
  }
}
