import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Options = {
  /** Keeps the controls visible, for example while the video is paused. */
  isHeld: boolean
  duration: number
  onVisibleChange?: (isVisible: boolean) => void
}

const HIDE_AFTER = 4000

/**
 * For controls above a video: `value` is 1 while they are visible, and fades to 0 some seconds after the last touch.
 */
export function useHidingControls({ isHeld, duration, onVisibleChange }: Options) {
  const controller = useAnimationController()
  const [value] = useState(() => new Animated.Value(1))
  const isVisible = useRef(true)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const fade = useLatestCallback((next: boolean) => {
    if (isVisible.current === next) return
    isVisible.current = next
    onVisibleChange?.(next)
    void controller.start(timing(value, { toValue: next ? 1 : 0, duration, easing: Easing.ease }))
  })
  /** Call it at every action of the person, to restart the time. */
  const stay = useLatestCallback(() => {
    clearTimeout(timer.current)
    if (!isHeld) timer.current = setTimeout(() => fade(false), HIDE_AFTER)
  })
  useEffect(() => {
    if (isHeld) fade(true)
    stay()
    return () => clearTimeout(timer.current)
  }, [isHeld, fade, stay])

  return {
    value,
    stay,
    toggle() {
      if (isVisible.current) return fade(false)
      fade(true)
      stay()
    },
  }
}
