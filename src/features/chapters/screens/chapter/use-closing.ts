import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'

/** Removes the chapter from the stack, only once, and even if another screen was opened on top of it. */
export function useClosing() {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isDone = useRef(false)
  useEffect(() => {
    isDone.current = false
    return () => void (isDone.current = true)
  }, [])

  const isClosed = useCallback(() => isDone.current, [])
  const close = useCallback(() => {
    isDone.current = true
    navigation.dispatch(state => ({ ...StackActions.pop(), source: key, target: state.key }))
  }, [navigation, key])
  return { isClosed, close }
}
