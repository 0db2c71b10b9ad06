import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { setTodayPhase } from '@/features/coach/state/today-phase'
import { afterTransitions } from '@/platform/app-life/transitions'
import { IS_ANDROID } from '@/platform/device/os'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Android still draws when it says that its screen has arrived. */
const ANDROID_SETTLES = 350
/** On a slow phone a screen takes its time to come in. */
const LONGEST_TRANSITION = 1500

/** Follows Today: whether it is the open screen, and whether it has come to rest since. `isMoving`: something on it is not. */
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
        // Until it is covered, what it celebrates goes on. The screen that comes has not set off yet.
        const frame = requestAnimationFrame(() => {
          cancelLeaving.current = afterTransitions(() => setTodayPhase('covered'), LONGEST_TRANSITION)
        })
        cancelLeaving.current = () => cancelAnimationFrame(frame)
      }
    }, [focus, blur, settle]),
  )
}
