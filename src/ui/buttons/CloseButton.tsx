/*
 * Draws a `SignButton` with a cross in the wanted colour and falls back to the navigation service
 * when no handler is given.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { ICON_COLOR_NAMES, type IconColorName } from '@/ui/theme/icon-colors'
import { SignButton, type SignButtonProps } from './SignButton'

type Props = Omit<SignButtonProps, 'iconStyle'> & { color?: IconColorName }

const ICONS = {
  GREEN: IMAGES.ICON_CLOSE_GREEN,
  BROWN: IMAGES.ICON_CLOSE_BROWN,
  BLACK: IMAGES.ICON_CLOSE_BLACK,
  WHITE: IMAGES.ICON_CLOSE_WHITE,
}

/**
 * A colour name without a cross of its own gets the brown one, so the result is never undefined.
 */
const getIcon = (color: IconColorName) => ICONS[color] ?? ICONS.BROWN

/** Goes back one screen unless `onPress` says otherwise. */
function CloseButtonView({ color = ICON_COLOR_NAMES.BROWN, onPress, style, ...rest }: Props) {
  return (
    <SignButton
      {...rest}
      icon={getIcon(color)}
      accessibilityLabel={t('CONTROLS.CLOSE')}
      onPress={onPress ?? navigationService.goBack}
      style={[styles.body, style]}
      iconStyle={styles.icon}
    />
  )
}

/**
 * `memo` returns a new component object without the statics of the inner function, so `getIcon` is
 * attached afterwards. Other code can use it to draw the same picture.
 */
export const CloseButton = Object.assign(memo(CloseButtonView), { getIcon })

const styles = StyleSheet.create({
  body: { alignSelf: 'flex-start', width: dw(28), height: dw(28), marginRight: dw(5) },
  icon: { width: dw(28), height: dw(28) },
})
