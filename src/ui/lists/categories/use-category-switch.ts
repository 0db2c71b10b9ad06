import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { WINDOW } from '@/ui/theme/dimensions'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { getDuration } from './swipe-duration'

const SLIDE_MS = 350

type Options = {
  /** The category that the parent has chosen. */
  wanted: number
  width: number
}

/**
 * Slides from one category to another. Each slide changes `place` by 1, however far the categories are apart, and the
 * position is never reset, so that the new list does not have to move again afterwards.
 */
export function useCategorySwitch({ wanted, width }: Options) {
  const controller = useAnimationController()
  const [shown, setShown] = useState({ index: wanted, place: 0 })
  /** The duration of the running slide, or null. */
  const [slideMs, setSlideMs] = useState<number | null>(null)
  const [position] = useState(() => new Animated.Value(0))
  const target = useRef(wanted)
  const running = useRef<Promise<unknown>>(undefined)

  const moveTo = (index: number, duration: number) => {
    const place = shown.place + Math.sign(index - shown.index)
    return controller.start(timing(position, { toValue: -place * width, duration, easing: Easing.out(Easing.quad) }))
  }

  const slideTo = useLatestCallback((index: number, travelled: number = 0) => {
    if (index === target.current) return running.current
    target.current = index
    const longest = isMotionReduced() ? 0 : SLIDE_MS
    const duration = getDuration({ duration: longest, fullPath: WINDOW.width, progress: travelled })
    setSlideMs(duration)
    running.current = moveTo(index, duration)
    return running.current
  })

  useEffect(() => {
    let isWanted = true
    void Promise.resolve(slideTo(wanted)).then(() => {
      if (!isWanted) return
      setSlideMs(null)
      setShown(before =>
        before.index === wanted ? before : { index: wanted, place: before.place + Math.sign(wanted - before.index) },
      )
    })
    return () => {
      isWanted = false
    }
  }, [wanted, slideTo])

  const getWanted = useLatestCallback(() => wanted)
  /** Called after a swipe. If the parent does not choose that category too, the lists slide back. */
  const swipeTo = async (index: number, travelled: number) => {
    await slideTo(index, travelled)
    if (getWanted() === index) return
    await slideTo(getWanted())
    setSlideMs(null)
  }
  const returnToRest = () => void moveTo(shown.index, SLIDE_MS)

  return { shown, position, restAt: -shown.place * width, slideMs, swipeTo, returnToRest }
}
