import { useEffect } from 'react'
import type { AppThunk } from '@/app/store/state'
import { persistor } from '@/app/store/store'
import { setAppState } from '@/core/app-status/actions'
import { APP_STATES, type AppForegroundState } from '@/core/app-status/constants'
import { watchDay } from '@/core/dates/watch-day'
import { useAppDispatch } from '@/core/store/hooks'
import { synchronizeTodayDate } from '@/features/habits/state/calendar-actions'
import { watchAppState } from '@/platform/app-life/app-state'
import { hasTimeZoneChanged } from '@/platform/device/time-zone'
import { setBadge } from '@/platform/notifications/notifications'
import { restart } from './restart'
import { refreshApplication } from './start-application'

/** Coming back to the app: a new day may have begun, and other devices may have changed something. */
export function AppStateListener() {
  const dispatch = useAppDispatch()

  useEffect(() => {
    let wasAway = false
    return watchAppState(state => {
      dispatch(setAppState(state as AppForegroundState))
      if (state !== APP_STATES.ACTIVE) {
        // An iPhone is "inactive" whenever something of the system lies above the app: nobody has left then.
        wasAway ||= state === APP_STATES.BACKGROUND
        return void persistor.flush()
      }
      if (hasTimeZoneChanged()) return void restart()
      setBadge(0)
      dispatch(synchronizeTodayDate())
      if (wasAway) void dispatch(refreshApplication())
      wasAway = false
    })
  }, [dispatch])

  useEffect(() => watchDay(() => dispatch(beginDay())), [dispatch])

  return null
}

const beginDay = (): AppThunk => dispatch => {
  // Who comes back after midnight has already been brought here.
  if (dispatch(synchronizeTodayDate())) void dispatch(refreshApplication())
}
