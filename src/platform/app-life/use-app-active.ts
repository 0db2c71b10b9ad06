import { useEffect, useState } from 'react'
import { isAppActive, watchAppState } from './app-state'

/** Whether the app is in the foreground. Also false while a call or a dialog of the system covers it. */
export function useAppActive(): boolean {
  const [isActive, setIsActive] = useState(isAppActive)
  useEffect(() => watchAppState(state => setIsActive(state === 'active')), [])
  return isActive
}
