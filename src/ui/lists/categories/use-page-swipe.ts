import { GestureHandlerRefContext } from '@react-navigation/stack'
import { useContext, useMemo, useRef } from 'react'
import type { Animated } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import { WINDOW } from '@/ui/theme/dimensions'
import { swallowClick } from '../swallow-click'
import { useLatestCallback } from '../use-latest-callback'

/** A finger that goes more sideways than this turns the page; before, it may still want to scroll. */
const SIDEWAYS = 12

type Options = {
  isEnabled: boolean
  /** Follows the finger from `restAt` on. */
  position: Animated.Value
  restAt: number
  canNext: boolean
  canPrev: boolean
  /** From this speed on a short swipe turns the page as well; in units a second. */
  fling?: number
  /** 1 for the next page, -1 for the one before; `travelled` is the way that the finger has already gone. */
  onTurned: (direction: 1 | -1, travelled: number) => void
  onReturned: (travelled: number) => void
}

/** Turns pages by a swipe to the side; where there is no neighbour the page only gives a little. */
export function usePageSwipe({
  isEnabled,
  position,
  restAt,
  canNext,
  canPrev,
  fling = 500,
  onTurned,
  onReturned,
}: Options) {
  const backSwipe = useContext(GestureHandlerRefContext)
  const from = useRef(0)

  const begin = useLatestCallback((way: number) => {
    from.current = way
  })
  const follow = useLatestCallback((way: number) => position.setValue(restAt + way - from.current))
  const release = useLatestCallback((way: number, speed: number) => {
    swallowClick()
    const travelled = way - from.current
    const direction = travelled < 0 ? 1 : -1
    const isMeant = Math.abs(travelled) > WINDOW.width / 3 || (Math.abs(speed) > fling && speed * travelled > 0)
    if (isMeant && (direction === 1 ? canNext : canPrev)) onTurned(direction, travelled)
    else onReturned(travelled)
  })

  return useMemo(() => {
    const pan = Gesture.Pan()
      .runOnJS(true)
      .enabled(isEnabled)
      .activeOffsetX([-SIDEWAYS, SIDEWAYS])
      .failOffsetY([-SIDEWAYS, SIDEWAYS])
      .onStart(event => begin(event.translationX))
      .onUpdate(event => follow(event.translationX))
      .onEnd(event => release(event.translationX, event.velocityX))
    // The swipe from the screen's edge that leads back comes first.
    return backSwipe && 'current' in backSwipe ? pan.requireExternalGestureToFail(backSwipe) : pan
  }, [isEnabled, backSwipe, begin, follow, release])
}
