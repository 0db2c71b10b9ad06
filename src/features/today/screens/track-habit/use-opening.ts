import type { NavigationProp } from '@react-navigation/native'
import { startTransition, useEffect, useState } from 'react'

type Navigation = Pick<NavigationProp<Record<string, object>>, 'addListener'>

/**
 * Lets the sheet come in parts, so that it sets off at once: first its head, which is seen first, then the days, and
 * what nobody can reach before once it stands.
 */
export function useOpening(navigation: Navigation) {
  const [isComing, setIsComing] = useState(false)
  const [isReady, setIsReady] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsComing(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  useEffect(
    () => navigation.addListener('transitionEnd' as 'focus', () => startTransition(() => setIsReady(true))),
    [navigation],
  )
  return { isComing, isReady }
}
