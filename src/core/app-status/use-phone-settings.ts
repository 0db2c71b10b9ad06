import { useEffect, useRef } from 'react'
import { openSettings } from '@/platform/links/links'
import { useAppSelector } from '../store/hooks'
import { APP_STATES } from './constants'
import { getAppState } from './selectors'

/** Opens the app's page in the phone's settings. `onReturn` is called once the person comes back from there. */
export function usePhoneSettings(onReturn: () => void) {
  const appState = useAppSelector(getAppState)
  const isAway = useRef(false)
  const latest = useRef(onReturn)
  useEffect(() => {
    latest.current = onReturn
  })
  useEffect(() => {
    if (appState !== APP_STATES.ACTIVE || !isAway.current) return
    isAway.current = false
    latest.current()
  }, [appState])

  return () => {
    isAway.current = true
    void openSettings()
  }
}
