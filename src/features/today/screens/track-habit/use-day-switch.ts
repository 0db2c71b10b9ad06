import { useState } from 'react'
import { Animated, Easing } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { addDays, daysBetween, today } from '@/core/dates/date'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { getDuration } from '@/ui/lists/categories/swipe-duration'
import { usePageSwipe } from '@/ui/lists/categories/use-page-swipe'
import { useSwipeInterpolate } from '@/ui/lists/categories/use-swipe-interpolate'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { WINDOW } from '@/ui/theme/dimensions'

const SWITCH_MS = 250

type Options = {
  /** The day that is shown first. All days are "YYYY-MM-DD". */
  startDay: string
  /** The earliest day that can be shown. */
  firstDay: string
  /** False while swiping is disabled. */
  isReady: boolean
  onSwitched: (day: string) => void
}

/**
 * Switches between days. Each day has a fixed offset in an endless row, so that views keep their position when a switch
 * ends and nothing jumps.
 */
export function useDaySwitch({ startDay, firstDay, isReady, onSwitched }: Options) {
  const controller = useAnimationController()
  const [day, setDay] = useState(startDay)
  const [isSwitching, setIsSwitching] = useState(false)
  const [{ position, textOpacity, listOpacity }] = useState(() => ({
    position: new Animated.Value(0),
    textOpacity: new Animated.Value(1),
    listOpacity: new Animated.Value(1),
  }))
  const placeOf = (other: string) => daysBetween(startDay, other) * WINDOW.width
  const restAt = -placeOf(day)
  /** Whether the day can be shown. */
  const exists = (other: string) => other >= firstDay && (other <= today() || other <= startDay)
  const canPrev = day > firstDay
  const canNext = day < today()

  // Each value has its own name, because a new switch may begin while the list or the text still fades in.
  const fadeText = (toValue: number) =>
    controller.start(timing(textOpacity, { toValue, duration: SWITCH_MS, easing: Easing.ease }), 'text')
  const fadeList = (toValue: number) =>
    controller.start(timing(listOpacity, { toValue, duration: SWITCH_MS, easing: Easing.ease }), 'list')
  const slide = (toValue: number, progress: number) => {
    const duration = getDuration({ duration: SWITCH_MS, fullPath: WINDOW.width, progress })
    return controller.start(timing(position, { toValue, duration, easing: Easing.out(Easing.quad) }), 'slide')
  }
  const arriveAt = (newDay: string) => {
    position.setValue(-placeOf(newDay))
    setDay(newDay)
    setIsSwitching(false)
    onSwitched(newDay)
  }

  const switchDay = useLatestCallback(async (direction: 1 | -1, travelled: number = 0) => {
    const newDay = addDays(day, direction)
    setIsSwitching(true)
    trackEvent(AC.TRACKER, AE.TRACKER.calendar.click)
    await Promise.all([slide(-placeOf(newDay), travelled), fadeText(0)])
    arriveAt(newDay)
    void fadeText(1)
  })
  const onArrowPress = useLatestCallback((isPrev: boolean) => {
    if (!isSwitching && (isPrev ? canPrev : canNext)) void switchDay(isPrev ? -1 : 1)
  })
  const onTodayPress = useLatestCallback(async () => {
    if (isSwitching) return
    setIsSwitching(true)
    trackEvent(AC.TRACKER, AE.TRACKER.today.click)
    await Promise.all([fadeList(0), fadeText(0)])
    arriveAt(today())
    void fadeList(1)
    void fadeText(1)
  })
  const swipe = usePageSwipe({
    isEnabled: isReady && !isSwitching,
    position,
    restAt,
    canPrev,
    canNext,
    fling: 200,
    onTurned: (direction, travelled) => void switchDay(direction, travelled),
    onReturned: travelled => void slide(restAt, WINDOW.width - Math.abs(travelled)),
  })
  const translateX = useSwipeInterpolate({ animValue: position, restAt, canPrev, canNext })

  return {
    day,
    canPrev,
    canNext,
    isSwitching,
    textOpacity,
    listOpacity,
    translateX,
    placeOf,
    exists,
    swipe,
    onArrowPress,
    onTodayPress,
  }
}
