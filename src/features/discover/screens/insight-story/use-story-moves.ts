import { useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState, type Ref } from 'react'
import { Animated } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import { NATIVE_DRIVER } from '@/platform/device/os'
import { parallel, timing, type AnimationHandle } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { swallowClick } from '@/ui/lists/swallow-click'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { WINDOW } from '@/ui/theme/dimensions'

const { width: W, height: H } = WINDOW

/** Whole stories slide in and out. */
export type StoryMoves = { next: () => void; prev: () => void }

export type MoveOptions = {
  ref: Ref<StoryMoves>
  /** The place of the shown story in the row. */
  index: number
  isFirstStory: boolean
  isLastStory: boolean
  enabledSwipes: boolean
  /** Something is moving already. */
  isOpeningStory: boolean
  /** Further stories can be loaded behind the last one. */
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

/** So fast, in units a second, a short swipe counts as well. */
const FAST = 300
const SLIDE_MS = 300
/** So far a finger has to go before its direction is certain. */
const SURE = 4
/** How much of its way a story follows where there is nothing to swipe to. */
const RELUCTANCE = 0.4

/** None yet while a drag has only begun. Upwards nothing moves. */
function findAxis(x: number, y: number): Axis | null {
  if (Math.hypot(x, y) < SURE) return null
  if (Math.abs(x) > Math.abs(y)) return 'x'
  return y > 0 ? 'y' : 'none'
}

/** Moves the row of stories, by a finger or by itself, and the shown one down when it is pulled away. */
export function useStoryMoves(options: MoveOptions) {
  const { ref, index, isFirstStory, isLastStory, enabledSwipes, isOpeningStory, isLoading } = options
  const { setOpeningStory } = options
  const [x] = useState(() => new Animated.Value(-index * W))
  const [y] = useState(() => new Animated.Value(0))
  const animations = useAnimationController()
  const axis = useRef<Axis | null>(null)
  const isWaiting = useRef(false)

  // Where a story has arrived this changes nothing; it counts when another one is shown without a way to it.
  useLayoutEffect(() => x.setValue(-index * W), [x, index])

  const animate = useLatestCallback(async (animation: AnimationHandle) => {
    setOpeningStory(true)
    const { finished } = await animations.start(animation)
    // Also when it was interrupted, or no story could be opened any more.
    setOpeningStory(false)
    return finished
  })
  const spring = (value: Animated.Value, toValue: number, velocity = 0) =>
    Animated.spring(value, { toValue, velocity, overshootClamping: true, useNativeDriver: NATIVE_DRIVER })
  const slide = (toValue: number) => timing(x, { toValue, duration: SLIDE_MS })

  const close = useLatestCallback(() => {
    setOpeningStory(false)
    options.onClose()
  })
  const loadMore = () => {
    if (!options.canLoadMore) return close()
    isWaiting.current = true
    if (!isLoading) options.loadMore().catch(close)
  }
  const toNext = useLatestCallback<[AnimationHandle?], unknown>(
    async (animation: AnimationHandle = slide(-(index + 1) * W)) => {
      if (isLastStory) return loadMore()
      if (await animate(animation)) options.onNextStory()
    },
  )
  const toPrev = useLatestCallback<[AnimationHandle?], unknown>(
    async (animation: AnimationHandle = slide(-(index - 1) * W)) => {
      if (isFirstStory) return close()
      if (await animate(animation)) options.onPrevStory()
    },
  )
  useImperativeHandle(ref, () => ({ next: () => void toNext(), prev: () => void toPrev() }), [toNext, toPrev])

  useEffect(() => {
    if (isLoading || !isWaiting.current) return
    isWaiting.current = false
    if (isLastStory) close()
    else void toNext()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the end of a load moves on
  }, [isLoading])

  const begin = useLatestCallback(() => {
    axis.current = null
    options.onLongPress()
  })
  const follow = useLatestCallback(({ translationX, translationY }: Drag) => {
    // The touched picture has just lost its finger and would let the time run on.
    options.onLongPress()
    axis.current ??= findAxis(translationX, translationY)
    if (axis.current === 'y') y.setValue(Math.max(0, translationY))
    if (axis.current !== 'x') return
    const isEnd = translationX > 0 ? isFirstStory : isLastStory
    x.setValue(-index * W + translationX * (isEnd ? RELUCTANCE : 1))
  })
  const release = useLatestCallback(async ({ translationX, translationY, velocityX, velocityY }: Drag) => {
    swallowClick()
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
