import { useRef } from 'react'
import { dh } from '@/ui/theme/dimensions'

/** Scroll offset, visible height and content height. */
export type ScrollSizes = { offset: number; viewport: number; content: number }

/** Between the last line and the button. */
const FREE_SPACE = dh(20)

/**
 * Whether the given fraction of the way to the end is scrolled. With a fraction of the content instead, the button would
 * lie on the last words of an article that is slightly longer than the screen.
 */
const isScrolledToEnd = ({ offset, viewport, content }: ScrollSizes, share = 0.9) =>
  offset + FREE_SPACE >= (content - viewport) * share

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
