import { useState } from 'react'
import type { AccessibilityActionEvent } from 'react-native'
import { IS_IOS } from '@/platform/device/os'
import type { Snapping, SnappingOptions } from './snap-list-types'

const ROW_DECELERATION = IS_IOS ? 0.97 : 0.9

/** On phones React Native's list supports snapping and reports the end of a movement. */
export function useSnapping(options: SnappingOptions): Snapping {
  const { size, isVertical, oneByOne, startIndex, adjustable, motion, step } = options
  // Only the first value, because a change of `contentOffset` makes the list jump.
  const [start] = useState(startIndex * size)
  return {
    snapToInterval: size,
    // Without this, Android lets a parent that scrolls in the same direction take the gesture.
    nestedScrollEnabled: true,
    disableIntervalMomentum: oneByOne,
    decelerationRate: isVertical ? 'normal' : ROW_DECELERATION,
    // Items in a row may be larger than their place.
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
