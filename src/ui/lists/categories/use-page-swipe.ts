import { GestureHandlerRefContext } from '@react-navigation/stack'
import { useContext, useMemo, useRef } from 'react'
import type { Animated } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import { WINDOW } from '@/ui/theme/dimensions'
import { ignoreNextClick, preventFling } from '../ignore-click'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** The finger has to move sideways this far before the page follows. Until then the gesture may still scroll. */
const ACTIVATION_DISTANCE = 12

type Options = {
  isEnabled: boolean
  /** Moved by the finger, starting at `restAt`. */
  position: Animated.Value
  restAt: number
  canNext: boolean
  canPrev: boolean
  /** At this speed, in units per second, a short swipe turns the page too. */
  fling?: number
  /** 1 for the next page, -1 for the previous one. `travelled` is the distance that the finger has moved. */
  onTurned: (direction: 1 | -1, travelled: number) => void
  onReturned: (travelled: number) => void
}

/** Turns pages by horizontal swipes. Without a neighbour the page returns. */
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

  const begin = useLatestCallback((distance: number) => {
    preventFling()
    from.current = distance
  })
  const follow = useLatestCallback((distance: number) => position.setValue(restAt + distance - from.current))
  const release = useLatestCallback((distance: number, speed: number) => {
    ignoreNextClick()
    const travelled = distance - from.current
    const direction = travelled < 0 ? 1 : -1
    const isMeant = Math.abs(travelled) > WINDOW.width / 3 || (Math.abs(speed) > fling && speed * travelled > 0)
    if (isMeant && (direction === 1 ? canNext : canPrev)) onTurned(direction, travelled)
    else onReturned(travelled)
  })

  return useMemo(() => {
    const pan = Gesture.Pan()
      .runOnJS(true)
      .enabled(isEnabled)
      .activeOffsetX([-ACTIVATION_DISTANCE, ACTIVATION_DISTANCE])
      .failOffsetY([-ACTIVATION_DISTANCE, ACTIVATION_DISTANCE])
      .onStart(event => begin(event.translationX))
      .onUpdate(event => follow(event.translationX))
      .onEnd(event => release(event.translationX, event.velocityX))
    // The navigator's gesture to go back, which starts at the screen's edge, has priority.
    return backSwipe && 'current' in backSwipe ? pan.requireExternalGestureToFail(backSwipe) : pan
  }, [isEnabled, backSwipe, begin, follow, release])
}
