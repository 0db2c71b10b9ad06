import { useEffect } from 'react'
import { setAppState } from '@/core/app-status/actions'
import { APP_STATES, type AppForegroundState } from '@/core/app-status/constants'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { synchronizeTodayDate } from '@/features/habits/state/calendar-actions'
import { persistor } from '@/app/store/store'
import { watchAppState } from '@/platform/app-life/app-state'
import { setBadge } from '@/platform/notifications/notifications'
import { updateAppData } from './initial-data'

/** Coming back to the app: a new day may have begun, and other devices may have changed something. */
export function AppStateListener() {
  const dispatch = useAppDispatch()
  const loadingCompleted = useAppSelector(getLoadingCompleted)

  useEffect(() => {
    let wasAway = false
    return watchAppState(state => {
      dispatch(setAppState(state as AppForegroundState))
      if (state === APP_STATES.ACTIVE) {
        void setBadge(0)
        dispatch(synchronizeTodayDate())
        if (wasAway && loadingCompleted) void dispatch(updateAppData())
        wasAway = false
      } else {
        wasAway = true
        void persistor.flush()
      }
    })
  }, [dispatch, loadingCompleted])

  return null
}
