import type { AccessibilityActionEvent } from 'react-native'
import type { Snapping, SnappingOptions } from './snap-list-types'

/** The phone stops on items itself and tells when a movement has ended. */
export function useSnapping(options: SnappingOptions): Snapping {
  const { size, isVertical, oneByOne, startIndex, adjustable, motion, step } = options
  return {
    snapToInterval: size,
    disableIntervalMomentum: oneByOne,
    decelerationRate: isVertical ? 'normal' : 'fast',
    contentOffset: isVertical ? { x: 0, y: startIndex * size } : { x: startIndex * size, y: 0 },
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
