import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useHasBeenTrue } from '@/ui/hooks/use-has-been-true'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { setEnterBookmarkTooltipAC, setExitBookmarkTooltipAC } from '../../state/tooltips-slice'

const FADE_MS = 300
const SHOWN_MS = 7000

/** The two one-time tips at the bookmark button: how to open the bookmarks, and how to return. */
export function useTips(isFocus: boolean, isOnlyBookmark: boolean) {
  const dispatch = useAppDispatch()
  const { enterBookmarkTooltip, exitBookmarkTooltip } = useAppSelector(state => state.tooltips)
  const [opacity] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  const isDue = isOnlyBookmark ? !exitBookmarkTooltip : !enterBookmarkTooltip

  const hide = useLatestCallback(async () => {
    if (!isDue) return
    await controller.start(timing(opacity, { toValue: 0, duration: FADE_MS }))
    dispatch(isOnlyBookmark ? setExitBookmarkTooltipAC() : setEnterBookmarkTooltipAC())
  })
  // The timer continues when another screen is opened, because the tip was already seen.
  const hasBegun = useHasBeenTrue(isFocus)
  useEffect(() => {
    if (!hasBegun || !isDue) return
    void controller.start(timing(opacity, { toValue: 1, duration: FADE_MS }))
    const timer = setTimeout(hide, FADE_MS + SHOWN_MS)
    return () => clearTimeout(timer)
  }, [hasBegun, isDue, isOnlyBookmark, controller, opacity, hide])

  return { isDue, opacity, hide, i18nText: isOnlyBookmark ? 'INSIGHT.TIP_BACK' : 'INSIGHT.TIP' }
}
