import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { getUUID, getUUIDFromAdjustDeepLink } from '@/core/analytics/web-user'
import { navigationService } from '@/core/navigation/navigation-service'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { relogin } from '@/features/account/state/login'
import { getUuidFromWeb } from '@/features/account/state/user-slice'
import { forgetLinkParameter, watchLinks } from '@/platform/links/links'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { ExitModal } from '@/ui/dialogs/ExitModal'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { initAppData } from './initial-data'

/** A link from our website can open the account that was bought there. A person who is signed in is asked first. */
export function ReloginerComponent() {
  const dispatch = useAppDispatch()
  const loadingCompleted = useAppSelector(getLoadingCompleted)
  const hasSession = useAppSelector(state => state.user.accessToken !== null)
  const currentUuid = useAppSelector(getUuidFromWeb)
  const [proposedUuid, setProposedUuid] = useState<string | null>(null)
  const [isOpening, setIsOpening] = useState(false)

  /** A failed request has shown its own message and changed nothing. */
  const openWebAccount = async (uuid: string) => {
    setIsOpening(true)
    const account = await dispatch(relogin(uuid, null)).catch(() => null)
    if (account) {
      navigationService.goToSplash()
      await dispatch(initAppData()).catch(() => undefined)
    }
    setIsOpening(false)
  }

  const followLink = useLatestCallback((uuid: string | null, isLaunchLink = false) => {
    if (!uuid || uuid === currentUuid) return
    if (hasSession) setProposedUuid(uuid)
    // `signInAndLoad` has already tried the link that opened the app.
    else if (!isLaunchLink) void openWebAccount(uuid)
  })
  useEffect(() => {
    if (!loadingCompleted) return
    void getUUID().then(({ uuid }) => followLink(uuid, true))
    return watchLinks(link => followLink(getUUIDFromAdjustDeepLink(link)))
  }, [followLink, loadingCompleted])

  const open = () => {
    if (proposedUuid) void openWebAccount(proposedUuid)
    setProposedUuid(null)
  }
  const stay = () => {
    forgetLinkParameter('uuid')
    setProposedUuid(null)
  }
  return (
    <>
      {isOpening && (
        <View role="progressbar" aria-label={t('CONTROLS.LOADING')} style={styles.cover}>
          <DoubleBounceLoader size={dw(40)} color={COLORS.MUSHROOM} />
        </View>
      )}
      <ExitModal
        visible={proposedUuid !== null}
        title="MODALS.WEB_ACCOUNT.TITLE"
        message="MODALS.WEB_ACCOUNT.MESSAGE"
        btnConfirmText="MODALS.WEB_ACCOUNT.OK"
        btnCancelText="MODALS.WEB_ACCOUNT.CANCEL"
        onAccept={open}
        onCancel={stay}
      />
    </>
  )
}

const styles = StyleSheet.create({
  // Hides the screens while the data of one account is replaced by that of the other.
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
  },
})
