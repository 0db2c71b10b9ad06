/*
 * Renders the profile button and picks its destination from the store at the time of rendering.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { OwnPicture } from '@/ui/pictures/OwnPicture'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

/** Opens the profile; guests first get a suggestion to create an account, once. */
export const ProfileButtonComponent = memo(function ProfileButtonComponent() {
  // True for everyone with an account, and for guests whose suggestion was already shown. A guest
  // with secureYourDataShown false gets false and is sent to SECURE_YOUR_DATA. This button doesn't
  // set the flag itself, it just reads it.
  const secureYourDataShown = useAppSelector(({ auth, user }) => auth.secureYourDataShown || !user.is_guest_user)
  const open = () => navigationService.navigate(secureYourDataShown ? ROUTES.PROFILE : ROUTES.SECURE_YOUR_DATA)
  return (
    <TouchableComponent onPress={open} hitSlop={HIT_SLOP_10} aria-label={t('CONTROLS.PROFILE')}>
      <OwnPicture source={require('./icon-user.png')} style={styles.icon} />
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({ icon: { width: dw(21), height: dw(21) } })
