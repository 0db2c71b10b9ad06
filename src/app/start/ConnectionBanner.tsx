import { useEffect, useRef } from 'react'
import { setIsConnectedAC } from '@/core/app-status/actions'
import { getIsConnected, getLoadingCompleted } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { watchConnection } from '@/platform/network/connection'
import { hideLastingNotification, showNotificationError } from '@/ui/dialogs/banner'
import { refreshApplication } from './start-application'

/** Shows a banner while the connection is lost. When it is back, loads what was missed. */
export function ConnectionBanner() {
  const dispatch = useAppDispatch()
  const isConnected = useAppSelector(getIsConnected)
  const loadingCompleted = useAppSelector(getLoadingCompleted)
  const wasLost = useRef(false)

  useEffect(() => watchConnection(isNowConnected => void dispatch(setIsConnectedAC(isNowConnected))), [dispatch])

  useEffect(() => {
    if (!isConnected) wasLost.current = true
    // What was lost while the app was still loading is made up for afterwards.
    if (!loadingCompleted || !wasLost.current) return
    if (isConnected) {
      wasLost.current = false
      hideLastingNotification()
      void dispatch(refreshApplication(true))
    } else {
      showNotificationError({ title: t('CONNECTION.LOST'), text: t('CONNECTION.CHECK'), isUseAutoHide: false })
    }
  }, [dispatch, isConnected, loadingCompleted])

  return null
}
