import { useEffect, useMemo, useRef } from 'react'
import type { Animated } from 'react-native'
import { between } from '@/ui/animations/between'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { HEADER_WAY, HEADER_SMALL_HEIGHT } from '@/ui/headers/header-heights'
import { dh } from '@/ui/theme/dimensions'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Options = {
  /** The scroll offset of the current list. */
  scroll: Animated.Value
  /** Height of the header above the category names. */
  headerHeight: number
  /** The duration of the running slide to another category, or null. */
  slideMs: number | null
}

/** Moves the category names with the header, which collapses while a list is scrolled. */
export function useHeaderMovement({ scroll, headerHeight, slideMs }: Options) {
  const controller = useAnimationController()
  const scrolled = useRef(0)
  const onScrolled = useLatestCallback((offset: number) => {
    scrolled.current = offset
  })

  // The next list starts at its top, so the header expands again during the transition.
  const expand = useLatestCallback((duration: number) => {
    scroll.setValue(Math.min(scrolled.current, headerHeight))
    scrolled.current = 0
    void controller.start(timing(scroll, { toValue: 0, duration }))
  })
  useEffect(() => {
    // A little shorter than the slide, so that the header is at rest when the lists are replaced.
    if (slideMs !== null) expand(slideMs * 0.8)
  }, [slideMs, expand])

  const moves = useMemo(() => {
    const moveUp = (scrollDistance: number, distance: number) =>
      between(scroll, 0, Math.max(1, scrollDistance), 0, -distance)
    const namesDistance = Math.max(0, headerHeight - HEADER_SMALL_HEIGHT)
    return {
      /** The neighbouring lists are shifted as if they were scrolled far enough to collapse the header. */
      sideList: moveUp(headerHeight, headerHeight),
      names: { transform: [{ translateY: moveUp(HEADER_WAY, namesDistance) }] },
      namesBackground: { opacity: between(scroll, 0, dh(15)) },
      /** Compensates the movement of the names, so that the picture behind them does not move. */
      picture: { transform: [{ translateY: moveUp(HEADER_WAY, -namesDistance) }] },
    }
  }, [scroll, headerHeight])
  return { moves, onScrolled }
}
