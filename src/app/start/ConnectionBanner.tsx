import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { setIsConnectedAC } from '@/core/app-status/actions'
import { getIsConnected, getLoadingCompleted } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { watchConnection } from '@/platform/network/connection'
import { hideLastingNotification, showNotificationError } from '@/ui/dialogs/banner'
import { IMAGES } from '@/ui/pictures/images'
import { refreshApplication } from './start-application'

/** Shows a banner while the connection is lost. When it is back, loads what was missed. */
export function ConnectionBanner() {
  const dispatch = useAppDispatch()
  const isConnected = useAppSelector(getIsConnected)
  const loadingCompleted = useAppSelector(getLoadingCompleted)
  const [isShown, setIsShown] = useState(false)

  useEffect(() => watchConnection(isNowConnected => void dispatch(setIsConnectedAC(isNowConnected))), [dispatch])

  useEffect(() => {
    if (isConnected && isShown) {
      hideLastingNotification()
      setIsShown(false)
      void dispatch(refreshApplication(true))
    } else if (!isConnected && !isShown && loadingCompleted) {
      showNotificationError({
        title: 'Connection lost',
        text: 'Please, check your Internet connection and restart the app',
        isUseAutoHide: false,
      })
      setIsShown(true)
    }
  }, [dispatch, isConnected, isShown, loadingCompleted])

  // Loads the banner's icon while there still is a connection.
  return loadingCompleted && <Image source={IMAGES.ICON_ALERT} style={{ display: 'none' }} />
}
