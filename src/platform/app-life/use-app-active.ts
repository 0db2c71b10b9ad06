import { useEffect, useState } from 'react'
import { isAppActive, watchAppState } from './app-state'

/** Whether the app is in front; also false while a call or the system's own windows lie above it. */
export function useAppActive(): boolean {
  const [isActive, setIsActive] = useState(isAppActive)
  useEffect(() => watchAppState(state => setIsActive(state === 'active')), [])
  return isActive
}
