import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { startTransition, useCallback, useRef, useState } from 'react'
import { afterTransitions } from '@/platform/app-life/transitions'
import { IS_ANDROID } from '@/platform/device/os'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Android still draws when it says that its screen has arrived. */
const ANDROID_SETTLES = 350
/** On a slow phone a screen takes its time to come in. */
const LONGEST_TRANSITION = 1500

/**
 * Whether the screen is the open one, and whether it has come to rest since: tips point at places that must not move.
 * All of Today is drawn again for it, so what comes or goes above it has the first pictures.
 */
export function useSettledFocus(onFocus: () => void, onBlur: () => void) {
  const { isFocused } = useNavigation()
  const [isFocus, setIsFocus] = useState(isFocused)
  const [isSettled, setIsSettled] = useState(false)
  const focus = useLatestCallback(onFocus)
  const blur = useLatestCallback(onBlur)
  const cancelLeaving = useRef(() => {})

  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout> | undefined
      cancelLeaving.current()
      focus()
      startTransition(() => {
        setIsFocus(true)
        setIsSettled(false)
      })
      const cancel = afterTransitions(() => {
        timer = setTimeout(() => startTransition(() => setIsSettled(true)), IS_ANDROID ? ANDROID_SETTLES : 0)
      }, LONGEST_TRANSITION)
      return () => {
        cancel()
        clearTimeout(timer)
        blur()
        const leave = () =>
          startTransition(() => {
            setIsFocus(false)
            setIsSettled(false)
          })
        // The screen that comes has not set off yet.
        const frame = requestAnimationFrame(() => {
          cancelLeaving.current = afterTransitions(leave, LONGEST_TRANSITION)
        })
        cancelLeaving.current = () => cancelAnimationFrame(frame)
      }
    }, [focus, blur]),
  )
  return { isFocus, isSettled }
}
