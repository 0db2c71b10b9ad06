import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { setTodayPhase } from '@/features/coach/state/today-phase'
import { afterTransitions } from '@/platform/app-life/transitions'
import { IS_ANDROID } from '@/platform/device/os'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Android still renders after it has reported the end of a transition. */
const ANDROID_SETTLES = 350
/** The longest time to wait for a transition on a slow phone. */
const LONGEST_TRANSITION = 1500

/** Publishes whether Today is open, and whether its transition and its own animations (`isMoving`) have ended. */
export function useTodayPhase(onFocus: () => void, onBlur: () => void, isMoving: boolean) {
  const focus = useLatestCallback(onFocus)
  const blur = useLatestCallback(onBlur)
  const isSettled = useRef(false)
  const cancelLeaving = useRef(() => {})
  const settle = useLatestCallback(() => isSettled.current && setTodayPhase(isMoving ? 'open' : 'still'))
  useEffect(() => void settle(), [settle, isMoving])

  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout> | undefined
      cancelLeaving.current()
      focus()
      setTodayPhase('open')
      const cancel = afterTransitions(() => {
        timer = setTimeout(
          () => {
            isSettled.current = true
            settle()
          },
          IS_ANDROID ? ANDROID_SETTLES : 0,
        )
      }, LONGEST_TRANSITION)
      return () => {
        cancel()
        clearTimeout(timer)
        blur()
        isSettled.current = false
        // Celebrations continue until the screen is covered. In this frame the new screen's transition has not started
        // yet.
        const frame = requestAnimationFrame(() => {
          cancelLeaving.current = afterTransitions(() => setTodayPhase('covered'), LONGEST_TRANSITION)
        })
        cancelLeaving.current = () => cancelAnimationFrame(frame)
      }
    }, [focus, blur, settle]),
  )
}
