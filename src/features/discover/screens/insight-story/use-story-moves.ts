import { useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState, type Ref } from 'react'
import { Animated } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import { NATIVE_DRIVER } from '@/platform/device/os'
import { parallel, timing, type AnimationHandle } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { ignoreNextClick, preventFling } from '@/ui/lists/ignore-click'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { WINDOW } from '@/ui/theme/dimensions'

const { width: W, height: H } = WINDOW

/** Slides to the next or previous story. */
export type StoryMoves = { next: () => void; prev: () => void }

export type MoveOptions = {
  ref: Ref<StoryMoves>
  /** Index of the shown story. */
  index: number
  isFirstStory: boolean
  isLastStory: boolean
  enabledSwipes: boolean
  /** A transition is running already. */
  isOpeningStory: boolean
  /** More stories can be loaded after the last one. */
  canLoadMore: boolean
  isLoading: boolean
  loadMore: () => Promise<unknown>
  setOpeningStory: (isOpening: boolean) => void
  onNextStory: () => void
  onPrevStory: () => void
  onLongPress: () => void
  onLongPressOut: () => void
  onClose: () => void
}

type Axis = 'x' | 'y' | 'none'
type Drag = { translationX: number; translationY: number; velocityX: number; velocityY: number }

/** The velocity from which a short swipe counts too. */
const FAST = 300
const SLIDE_MS = 300
/** The distance from which the direction of a drag is determined. */
const DIRECTION_DISTANCE = 4
/** How much a story follows the finger if there is none on that side. */
const RESISTANCE = 0.4

/** Null until the direction is clear. Upward drags have no effect. */
function findAxis(x: number, y: number): Axis | null {
  if (Math.hypot(x, y) < DIRECTION_DISTANCE) return null
  if (Math.abs(x) > Math.abs(y)) return 'x'
  return y > 0 ? 'y' : 'none'
}

/** Animates the row of stories, by swipes or programmatically, and pulling down to close. */
export function useStoryMoves(options: MoveOptions) {
  const { ref, index, isFirstStory, isLastStory, enabledSwipes, isOpeningStory, isLoading } = options
  const { setOpeningStory } = options
  const [x] = useState(() => new Animated.Value(-index * W))
  const [y] = useState(() => new Animated.Value(0))
  const animations = useAnimationController()
  const axis = useRef<Axis | null>(null)
  const isWaiting = useRef(false)

  // After a transition this changes nothing; it matters when another story is shown without one.
  useLayoutEffect(() => x.setValue(-index * W), [x, index])

  const animate = async (animation: AnimationHandle) => {
    setOpeningStory(true)
    const { finished } = await animations.start(animation)
    // Also after an interruption, otherwise no story could be opened any more.
    setOpeningStory(false)
    return finished
  }
  const spring = (value: Animated.Value, toValue: number, velocity = 0) =>
    Animated.spring(value, { toValue, velocity, overshootClamping: true, useNativeDriver: NATIVE_DRIVER })
  const slide = (toValue: number) => timing(x, { toValue, duration: SLIDE_MS })

  const close = () => {
    setOpeningStory(false)
    options.onClose()
  }
  const loadMore = () => {
    if (!options.canLoadMore) return close()
    isWaiting.current = true
    if (!isLoading) options.loadMore().catch(close)
  }
  const toNext = async (animation: AnimationHandle = slide(-(index + 1) * W)) => {
    if (isLastStory) return loadMore()
    if (await animate(animation)) options.onNextStory()
  }
  const toPrev = async (animation: AnimationHandle = slide(-(index - 1) * W)) => {
    if (isFirstStory) return close()
    if (await animate(animation)) options.onPrevStory()
  }
  useImperativeHandle(ref, () => ({ next: () => void toNext(), prev: () => void toPrev() }))

  useEffect(() => {
    if (isLoading || !isWaiting.current) return
    isWaiting.current = false
    if (isLastStory) close()
    else void toNext()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the end of loading may trigger it
  }, [isLoading])

  const begin = useLatestCallback(() => {
    preventFling()
    axis.current = null
    options.onLongPress()
  })
  const follow = useLatestCallback(({ translationX, translationY }: Drag) => {
    // Keeps the timer paused: the pan gesture has just ended the long press of the picture.
    options.onLongPress()
    axis.current ??= findAxis(translationX, translationY)
    if (axis.current === 'y') y.setValue(Math.max(0, translationY))
    if (axis.current !== 'x') return
    const isEnd = translationX > 0 ? isFirstStory : isLastStory
    x.setValue(-index * W + translationX * (isEnd ? RESISTANCE : 1))
  })
  const release = useLatestCallback(async ({ translationX, translationY, velocityX, velocityY }: Drag) => {
    ignoreNextClick()
    const isX = axis.current === 'x'
    axis.current = null
    if (isX && (velocityX > FAST || translationX > W / 5)) return toPrev(spring(x, -(index - 1) * W, velocityX))
    if (isX && (velocityX < -FAST || translationX < -W / 5)) return toNext(spring(x, -(index + 1) * W, velocityX))
    if (!isX && translationY > 0 && (velocityY > FAST || translationY > H / 5)) return close()
    await animate(parallel([spring(x, -index * W, isX ? velocityX : 0), spring(y, 0)]))
    options.onLongPressOut()
  })
  const canSwipe = enabledSwipes && !isOpeningStory
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .enabled(canSwipe)
        .minDistance(10)
        .onStart(begin)
        .onUpdate(follow)
        .onEnd(event => void release(event)),
    [canSwipe, begin, follow, release],
  )
  return { x, y, pan }
}
