import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect, useState } from 'react'
import { afterOpening } from '@/ui/screens/after-opening'

type Navigation = Pick<StackNavigationProp<Record<string, object | undefined>>, 'addListener' | 'isFocused'>

/** A sheet is usually rendered before it is opened. Swipes and tips start once its transition has ended. */
type Phase = 'prepared' | 'opening' | 'open'

export function useOpening(navigation: Navigation): Phase {
  const [phase, setPhase] = useState<Phase>(() => (navigation.isFocused() ? 'opening' : 'prepared'))
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => setPhase(before => (before === 'prepared' ? 'opening' : before))),
      afterOpening(navigation, () => setPhase('open')),
    ]
    return () => stops.forEach(stop => stop())
  }, [navigation])
  return phase
}
