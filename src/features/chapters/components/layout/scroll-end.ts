import { useRef } from 'react'

/** Scroll offset, visible height and content height. */
export type ScrollSizes = { offset: number; viewport: number; content: number }

const NEAR = 50

/** Whether the visible area reaches the given fraction of the content. */
const isScrolledToEnd = ({ offset, viewport, content }: ScrollSizes, share = 0.9) =>
  Math.ceil(offset + viewport + NEAR) >= Math.ceil(content * share)

/**
 * Calls `onEnd` when the end is reached, even if the content fits without scrolling; possibly several times. Pass each
 * size to the returned function, which returns all known sizes.
 */
export function useScrollEnd(onEnd: (() => void) | null | undefined, share?: number) {
  const sizes = useRef<ScrollSizes>({ offset: 0, viewport: 0, content: 0 })
  return (known: Partial<ScrollSizes>) => {
    Object.assign(sizes.current, known)
    const { viewport, content } = sizes.current
    if (onEnd && viewport > 0 && content > 0 && isScrolledToEnd(sizes.current, share)) onEnd()
    return sizes.current
  }
}
