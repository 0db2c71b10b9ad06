import { memo, useLayoutEffect, type CSSProperties } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { letMousePull } from './mouse-pull'
import { isCovered, whenShown } from './Scroller'
import type { Snapping, SnappingOptions } from './snap-list-types'

/** The least `delta` of a mouse wheel. Smaller ones come from touchpads, which the browser handles. */
const WHEEL_NOTCH = 40

/** React Native Web supports neither snapping nor events for the end of a movement, so this uses the browser's own. */
export function useSnapping(options: SnappingOptions): Snapping {
  const { list, count, size, pad, isVertical, oneByOne, startIndex, adjustable, motion, follow, step } = options

  const side = isVertical ? 'scrollTop' : 'scrollLeft'

  useLayoutEffect(() => {
    const node = list.current?.getScrollableNode() as HTMLElement | undefined
    // Setting the offset forces a layout, so it is skipped for the first item.
    if (!node || !startIndex) return
    node[side] = startIndex * size
    if (node[side] || !isCovered(node)) return
    // Created on a covered screen, the list cannot scroll before it is seen.
    return whenShown(node, () => {
      node[side] = startIndex * size
    })
    // `startIndex` is only the initial position.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [list, size, side])

  useLayoutEffect(() => {
    const node = list.current?.getScrollableNode() as HTMLElement | undefined
    if (!node) return

    const rest = () => {
      if (node[side] || !isCovered(node)) follow(node[side])
      motion.rest()
    }
    const turn = (event: WheelEvent) => {
      motion.startByHand()
      const by = isVertical ? event.deltaY : event.deltaX
      if (!event.cancelable || Math.abs(by) < WHEEL_NOTCH) return
      event.preventDefault()
      step(Math.sign(by) * (oneByOne ? 1 : Math.max(1, Math.round(Math.abs(by) / 120))))
    }
    const press = (event: KeyboardEvent) => {
      const by = stepOfKey(event.key, isVertical, count)
      if (!by || event.target instanceof HTMLInputElement) return
      event.preventDefault()
      step(by)
    }
    const endMousePull = letMousePull(node, { size, isVertical, oneByOne, motion })
    node.addEventListener('scrollend', rest)
    node.addEventListener('wheel', turn, { passive: false })
    node.addEventListener('keydown', press)
    node.addEventListener('touchstart', motion.hold, { passive: true })
    node.addEventListener('touchend', motion.release)
    node.addEventListener('touchcancel', motion.release)
    return () => {
      endMousePull()
      node.removeEventListener('scrollend', rest)
      node.removeEventListener('wheel', turn)
      node.removeEventListener('keydown', press)
      node.removeEventListener('touchstart', motion.hold)
      node.removeEventListener('touchend', motion.release)
      node.removeEventListener('touchcancel', motion.release)
    }
  }, [list, count, size, side, isVertical, oneByOne, motion, follow, step])

  return {
    style: [
      styles.list,
      {
        scrollSnapType: isVertical ? 'y mandatory' : 'x mandatory',
        scrollPadding: isVertical ? `${pad}px 0` : `0 ${pad}px`,
        // Overrides a parent that allows only vertical scrolling.
        touchAction: isVertical ? undefined : 'pan-x pan-y',
      } as ViewStyle,
    ],
    ListHeaderComponent: <SnapPoints count={count} size={size} isVertical={isVertical} oneByOne={oneByOne} />,
    ...(adjustable && {
      role: 'slider',
      tabIndex: 0,
      'aria-label': adjustable.label,
      'aria-valuemin': 0,
      'aria-valuemax': count - 1,
      'aria-valuenow': adjustable.index,
      'aria-valuetext': adjustable.text,
      'aria-orientation': isVertical ? 'vertical' : 'horizontal',
    }),
  } as Snapping
}

function stepOfKey(key: string, isVertical: boolean, count: number) {
  if (key === (isVertical ? 'ArrowDown' : 'ArrowRight')) return 1
  if (key === (isVertical ? 'ArrowUp' : 'ArrowLeft')) return -1
  if (key === 'PageDown') return 5
  if (key === 'PageUp') return -5
  if (key === 'End') return count
  if (key === 'Home') return -count
  return 0
}

type SnapPointsProps = Pick<SnappingOptions, 'count' | 'size' | 'isVertical' | 'oneByOne'>

/**
 * The snap points, one empty element for each item. The items cannot be snap points themselves: only the visible ones
 * are rendered, and the browser would always snap back to the last of them.
 */
const SnapPoints = memo(function SnapPoints({ count, size, isVertical, oneByOne }: SnapPointsProps) {
  const length = `${isVertical ? 'height' : 'width'}:${size}px`
  const point = `<div style="flex:none;${length};scroll-snap-align:start;scroll-snap-stop:${oneByOne ? 'always' : 'normal'}"></div>`
  // As HTML, because a list of years has hundreds of them.
  return <div style={isVertical ? COLUMN : ROW} dangerouslySetInnerHTML={{ __html: point.repeat(count) }} />
})

const ROW: CSSProperties = { position: 'absolute', top: 0, left: 0, display: 'flex', pointerEvents: 'none' }
const COLUMN: CSSProperties = { ...ROW, flexDirection: 'column' }

// React Native Web adds the prefix that Safari needs only in style sheets.
const styles = StyleSheet.create({ list: { userSelect: 'none' } })
