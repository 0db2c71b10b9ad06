import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { afterTransitions } from '@/platform/app-life/transitions'
import { IS_ANDROID } from '@/platform/device/os'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Android still draws when it says that its screen has arrived. */
const ANDROID_SETTLES = 350

/** Whether the screen is the open one, and whether it has come to rest since: tips point at places that must not move. */
export function useSettledFocus(onFocus: () => void, onBlur: () => void) {
  const [isFocus, setIsFocus] = useState(false)
  const [isReady, setIsReady] = useState(false)
  const focus = useLatestCallback(onFocus)
  const blur = useLatestCallback(onBlur)

  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout> | undefined
      focus()
      setIsFocus(true)
      const cancel = afterTransitions(() => {
        if (IS_ANDROID) timer = setTimeout(setIsReady, ANDROID_SETTLES, true)
        else setIsReady(true)
      })
      return () => {
        cancel()
        clearTimeout(timer)
        blur()
        setIsFocus(false)
        setIsReady(false)
      }
    }, [focus, blur]),
  )
  return { isFocus, isReady }
}
