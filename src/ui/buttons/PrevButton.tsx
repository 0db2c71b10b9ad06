import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { t } from '@/core/texts'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { ICON_COLOR_NAMES, type IconColorName } from '@/ui/theme/icon-colors'
import { SignButton, type SignButtonProps } from './SignButton'

type Props = SignButtonProps & { color?: IconColorName }

const ICONS: Partial<Record<IconColorName, Picture>> = {
  GREEN: IMAGES.ICON_BACK_GREEN,
  BROWN: IMAGES.ICON_BACK_BROWN,
  BLACK: IMAGES.ICON_BACK_BLACK,
}

const getIcon = (color: IconColorName) => ICONS[color] ?? IMAGES.ICON_BACK_BROWN

/** Goes back one screen unless `onPress` says otherwise. */
function PrevButtonView({ color = ICON_COLOR_NAMES.BROWN, onPress, style, ...rest }: Props) {
  return (
    <SignButton
      {...rest}
      icon={getIcon(color)}
      accessibilityLabel={t('CONTROLS.BACK')}
      onPress={onPress ?? navigationService.goBack}
      style={[styles.body, style]}
    />
  )
}

export const PrevButton = Object.assign(memo(PrevButtonView), { getIcon })

const styles = StyleSheet.create({
  body: { alignSelf: 'flex-start', width: dw(28), height: dw(28), marginLeft: dw(10) },
})
