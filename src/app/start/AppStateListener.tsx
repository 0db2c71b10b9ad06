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
import { clearBadge } from '@/platform/notifications/notifications'
import { restart } from './restart'
import { refreshApplication } from './start-application'

/** Updates the app when it returns to the foreground and at midnight: the day or data from other devices may be new. */
export function AppStateListener() {
  const dispatch = useAppDispatch()

  useEffect(() => {
    // The system may have loaded the script long before it shows the app.
    let wasAway = true
    return watchAppState(state => {
      dispatch(setAppState(state as AppForegroundState))
      if (state !== APP_STATES.ACTIVE) {
        // On iOS "inactive" also means that a dialog of the system covers the app: the person has not left it.
        wasAway ||= state === APP_STATES.BACKGROUND
        // After the other listeners: open screens add what they still hold back, such as a check.
        return queueMicrotask(persistor.flush)
      }
      if (hasTimeZoneChanged()) return void restart()
      clearBadge()
      if (!wasAway) return
      wasAway = false
      dispatch(synchronizeTodayDate())
      void dispatch(refreshApplication())
    })
  }, [dispatch])

  useEffect(() => watchDay(() => dispatch(beginDay())), [dispatch])

  return null
}

const beginDay = (): AppThunk => dispatch => {
  // After a return to the app `watchAppState` above has already done this.
  if (dispatch(synchronizeTodayDate())) void dispatch(refreshApplication())
}
