/*
 * Decides what becomes of an account identifier that arrives by link. One effect asks `getUUID`
 * whenever loading is complete and the connection is there, the other takes links that come in
 * later; both pass the identifier to `followLink`. Without a user the account is opened directly,
 * otherwise `proposedUuid` keeps the question on the screen until it is answered. Either way the
 * change itself is made by `openWebAccount`, under a cover.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getIsConnected, getLoadingCompleted } from '@/core/app-status/selectors'
import { forgetWebUser, getUUID, getUUIDFromAdjustDeepLink } from '@/core/analytics/web-user'
import { showFailure } from '@/core/backend/show-failure'
import { navigationService } from '@/core/navigation/navigation-service'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { AnotherAccountModal } from '@/features/account/components/AnotherAccountModal'
import { relogin } from '@/features/account/state/login'
import { getHasUser, getUuidFromWeb } from '@/features/account/state/user-slice'
import { watchLinks } from '@/platform/links/links'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { initAppData } from './initial-data'

/** A link from our website can open the account that was bought there. A person who is signed in is asked first. */
export function ReloginerComponent() {
  const dispatch = useAppDispatch()
  const loadingCompleted = useAppSelector(getLoadingCompleted)
  const isConnected = useAppSelector(getIsConnected)
  const hasUser = useAppSelector(getHasUser)
  const currentUuid = useAppSelector(getUuidFromWeb)
  const [proposedUuid, setProposedUuid] = useState<string | null>(null)
  // Shows the cover and also makes `followLink` ignore links that arrive during the change.
  const [isOpening, setIsOpening] = useState(false)

  const openWebAccount = async (uuid: string) => {
    setIsOpening(true)
    // A failed login is reported here and leaves the screens where they are. Only an account leads
    // on to the splash route and the new data.
    const account = await dispatch(relogin(uuid, null)).catch(showFailure)
    if (account) {
      navigationService.goToSplash()
      // `initAppData` rejects if the server does not know the session. Without the catch the cover
      // would then stay for good.
      await dispatch(initAppData()).catch(() => undefined)
    }
    setIsOpening(false)
  }

  const followLink = useLatestCallback((uuid: string | null) => {
    if (!uuid || isOpening) return
    // With "web-1" already open, a link to "web-1" neither asks nor signs in again.
    if (uuid === currentUuid) forgetWebUser()
    else if (hasUser) setProposedUuid(uuid)
    else void openWebAccount(uuid)
  })
  // The start has already tried the link that opened the app. If no answer came, it is tried again.
  useEffect(() => {
    if (loadingCompleted && isConnected) void getUUID().then(({ uuid }) => followLink(uuid))
  }, [followLink, isConnected, loadingCompleted])
  // Links are watched only after loading, so that none changes the account while the start is
  // still filling the store.
  useEffect(
    () => (loadingCompleted ? watchLinks(link => followLink(getUUIDFromAdjustDeepLink(link))) : undefined),
    [followLink, loadingCompleted],
  )

  const open = () => {
    // Uses the value of this drawing, so clearing the state on the next line closes the dialog
    // without losing the identifier.
    if (proposedUuid) void openWebAccount(proposedUuid)
    setProposedUuid(null)
  }
  const stay = () => {
    // If only the proposal were cleared, the next reconnection could ask the same question again.
    forgetWebUser()
    setProposedUuid(null)
  }
  return (
    <>
      {isOpening && (
        <View style={styles.cover}>
          <DoubleBounceLoader size={dw(40)} color={COLORS.MUSHROOM} />
        </View>
      )}
      <AnotherAccountModal visible={proposedUuid !== null} onAccept={open} onCancel={stay} />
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
