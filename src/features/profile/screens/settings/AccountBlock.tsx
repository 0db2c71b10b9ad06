/*
 * Shows the account actions at the end of the settings: signing up or in for guests, signing out
 * for others, and deleting the account for both. The choice is made once on mounting and doesn't
 * follow the store afterwards. Signing up and in happen on other screens, while signing out runs
 * here and deleting is left to a modal.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackEventLogout } from '@/core/analytics/area-events'
import { AE, AP } from '@/core/analytics/names'
import { showFailure } from '@/core/backend/show-failure'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { DeleteAccountModal } from '@/features/account/components/DeleteAccountModal'
import { logoutProfile } from '@/features/account/state/sign-out'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { Button } from '@/ui/buttons/Button'
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

/**
 * Goes along to both the sign-up and the sign-in screen, naming the settings as the place they
 * were opened from.
 */
const screenFrom = AP.SIGN_IN_UP.screen.screenFrom.settings

/** Guests can sign up or in, others can sign out. All can delete the account, as guests have one too. */
export function AccountBlock() {
  const isGuest = useAppSelector(state => state.user.is_guest_user)
  // Kept as it was at first: after signing out the device has a new guest before this screen has faded out.
  const [wasGuest] = useState(isGuest)
  // Decided by wasGuest and not by isGuest, so a change of the account shows only after this
  // component has been mounted anew. Reading the live value would swap the sign-out button for the
  // guest buttons during the fade.
  return (
    <>
      {wasGuest ? <GuestBlock /> : <SignOutButton />}
      <DeleteAccount />
    </>
  )
}

/**
 * The trailing space in the question is the only distance to the link, since the row has no gap.
 */
const GuestBlock = () => (
  <>
    <Button
      title={t('SETTINGS.SIGN_UP')}
      onPress={() => navigationService.navigate(ROUTES.SIGN_UP, { screenFrom })}
      style={[styles.button, styles.signUp]}
      styleTitle={[styles.buttonTitle, styles.white]}
    />
    <View style={styles.line}>
      <TextComponent>{`${t('SETTINGS.HAVE_ACCOUNT')} `}</TextComponent>
      <TouchableTextComponent
        text={t('SETTINGS.LOGIN')}
        textStyle={styles.link}
        hitSlop={HIT_SLOP_10}
        onPress={() => navigationService.navigate(ROUTES.SIGN_IN, { screenFrom })}
      />
    </View>
  </>
)

function SignOutButton() {
  const dispatch = useAppDispatch()
  // run guards against a second sign-out while one is under way, and isLong swaps the title for
  // the loader. The accessibility label stays, so the button keeps its name while the title is
  // empty.
  const { isLong, run } = useOneAtATime()
  const signOut = () =>
    run(() => {
      // The start is reported before the request, so failed attempts are counted too. The promise
      // has to be returned for run to know when the work is over. Because a rejection is handed to
      // showFailure, it ends here as a message.
      trackEventLogout(AE.SIGN_OUT.process.start)
      return dispatch(logoutProfile()).catch(showFailure)
    })
  return (
    <Button
      title={isLong ? '' : t('SETTINGS.SIGN_OUT')}
      accessibilityLabel={t('SETTINGS.SIGN_OUT')}
      InnerComponent={isLong ? <DoubleBounceLoader size={dw(20)} color={COLORS.COCOA} /> : undefined}
      onPress={signOut}
      disableOnPromise
      style={[styles.button, styles.signOut]}
      styleTitle={[styles.buttonTitle, styles.black]}
    />
  )
}

/**
 * A press only opens the modal; the flag is reset when the modal reports that it has been hidden,
 * so the next press can open it again.
 */
function DeleteAccount() {
  const [isDeleteShown, setIsDeleteShown] = useState(false)
  return (
    <>
      <TouchableTextComponent
        text={t('SETTINGS.DELETE_ACCOUNT')}
        textStyle={styles.delete}
        hitSlop={HIT_SLOP_10}
        onPress={() => setIsDeleteShown(true)}
        style={styles.line}
      />
      <DeleteAccountModal visible={isDeleteShown} onModalHide={() => setIsDeleteShown(false)} />
    </>
  )
}

/**
 * The minimum width keeps the sign-out button from shrinking when its title gives way to the
 * loader, and still lets long translations widen it. The line style serves both the sign-in row
 * and the delete link.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', height: dh(45), minWidth: dw(170), marginTop: dh(22) },
  buttonTitle: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18) },
  signUp: { backgroundColor: COLORS.SPRUCE },
  white: { color: COLORS.WHITE },
  signOut: { backgroundColor: COLORS.WHITE },
  black: { color: COLORS.BLACK },
  line: { flexDirection: 'row', alignSelf: 'center', justifyContent: 'center', marginTop: dh(20) },
  link: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.SPRUCE, textDecorationLine: 'underline' },
  delete: { color: COLORS.COCOA },
})
