import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect, useState } from 'react'

type Navigation = Pick<StackNavigationProp<Record<string, object | undefined>>, 'addListener' | 'isFocused'>

/** Mostly a sheet is drawn before somebody opens it. It takes swipes and shows tips once it has come in. */
type Phase = 'prepared' | 'coming' | 'arrived'

export function useOpening(navigation: Navigation): Phase {
  const [phase, setPhase] = useState<Phase>(() => (navigation.isFocused() ? 'coming' : 'prepared'))
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => setPhase(before => (before === 'prepared' ? 'coming' : before))),
      navigation.addListener('transitionEnd', () => setPhase('arrived')),
    ]
    return () => stops.forEach(stop => stop())
  }, [navigation])
  return phase
}
