/*
 * Draws a centred row of round-the-clock equal icon buttons, one for each sign-in provider that is
 * offered, and leaves the signing in to the handlers it is given.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { isOffered } from '@/features/account/state/provider-sign-in'
import { IconButton } from '@/ui/buttons/IconButton'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  appleOnPress: () => void
  fbOnPress: () => void
  googleOnPress: () => void
  /**
   * Applies to all the buttons at once: they stop reacting and fade to half opacity.
   */
  disabled?: boolean
}

/** Buttons for the sign-in providers that this device offers. */
export function SocialBlockComp({ appleOnPress, fbOnPress, googleOnPress, disabled = false }: Props) {
  // A plain function that returns an element, not a component. `label` is the last part of a text
  // key: "FB" gives ONBOARDING.SIGN_UP.SOCIAL.FB, which names the button for screen readers, as it
  // has no visible title.
  const button = (icon: number, label: string, onPress: () => void) => (
    <IconButton
      icon={icon}
      iconStyle={[styles.icon, icon === IMAGES.ICON_APPLE && styles.apple]}
      accessibilityLabel={t(`ONBOARDING.SIGN_UP.SOCIAL.${label}`)}
      onPress={onPress}
      disabled={disabled}
      style={[styles.button, disabled && styles.disabled]}
    />
  )
  // A provider that isn't offered yields false, which draws nothing, and the gap applies just
  // between buttons that exist.
  return (
    <View style={styles.row}>
      {isOffered('apple') && button(IMAGES.ICON_APPLE, 'APPLE', appleOnPress)}
      {isOffered('facebook') && button(IMAGES.ICON_FB, 'FB', fbOnPress)}
      {isOffered('google') && button(IMAGES.ICON_GOOGLE, 'GOOGLE', googleOnPress)}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: dw(20), marginTop: dh(24) },
  button: {
    width: dw(55),
    height: dw(55),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.25, radius: 3, offset: 3 }),
  },
  icon: { width: dw(24), height: dw(24) },
  // The icon is white, because it is made for black buttons.
  apple: { tintColor: COLORS.PROPER_BLACK },
  disabled: { opacity: 0.5 },
})
