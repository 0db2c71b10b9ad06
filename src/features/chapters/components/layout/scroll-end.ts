import { useRef } from 'react'

/** How far the content is scrolled, how much of it is seen, and how high it is. */
export type ScrollSizes = { offset: number; viewport: number; content: number }

const NEAR = 50

/** Whether the lower edge is near the given share of the content, or beyond it. */
export const isScrolledToEnd = ({ offset, viewport, content }: ScrollSizes, share = 0.9) =>
  Math.ceil(offset + viewport + NEAR) >= Math.ceil(content * share)

/**
 * Tells when the end is reached, also where everything fits and nobody has to scroll. Hand it each size as it becomes
 * known; it answers with all of them. It may tell several times.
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
