import { memo } from 'react'
import { Image, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { t } from '@/core/texts'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { ICON_COLOR_NAMES, type IconColorName } from '@/ui/theme/icon-colors'
import { roundBackground } from './round-background'
import { TouchableComponent } from './TouchableComponent'

type Props = {
  color?: IconColorName
  hasBg?: boolean
  /** Goes back one screen when left out. */
  onPress?: (() => unknown) | null
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
}

const ICONS: Partial<Record<IconColorName, Picture>> = {
  GREEN: IMAGES.ICON_BACK_GREEN,
  BROWN: IMAGES.ICON_BACK_BROWN,
  BLACK: IMAGES.ICON_BACK_BLACK,
}

const getIcon = (color: IconColorName) => ICONS[color] ?? IMAGES.ICON_BACK_BROWN

function PrevButtonView({ color = ICON_COLOR_NAMES.BROWN, hasBg = false, onPress, disabled, style, iconStyle }: Props) {
  return (
    <TouchableComponent
      onPress={() => (onPress ? onPress() : navigationService.goBack())}
      disabled={disabled}
      hitSlop={HIT_SLOP_10}
      accessibilityLabel={t('CONTROLS.BACK')}
      style={[styles.body, hasBg && roundBackground, style]}
    >
      <Image source={getIcon(color)} style={[styles.icon, iconStyle]} />
    </TouchableComponent>
  )
}

export const PrevButton = Object.assign(memo(PrevButtonView), { getIcon })

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    width: dw(28),
    height: dw(28),
    marginLeft: dw(5),
  },
  icon: { width: dw(18), height: dw(18), resizeMode: 'contain' },
})
