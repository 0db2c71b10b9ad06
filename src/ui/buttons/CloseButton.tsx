import { memo } from 'react'
import { Image, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { ICON_COLOR_NAMES, type IconColorName } from '@/ui/theme/icon-colors'
import { roundBackground } from './round-background'
import { TouchableComponent } from './TouchableComponent'

type Props = {
  color?: IconColorName
  hasBg?: boolean
  /** Goes back one screen when left out. */
  onPress?: () => unknown
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

const ICONS = {
  GREEN: IMAGES.ICON_CLOSE_GREEN,
  BROWN: IMAGES.ICON_CLOSE_BROWN,
  BLACK: IMAGES.ICON_CLOSE_BLACK,
  WHITE: IMAGES.ICON_CLOSE_WHITE,
}

const getIcon = (color: IconColorName) => ICONS[color] ?? ICONS.BROWN

function CloseButtonView({ color = ICON_COLOR_NAMES.BROWN, hasBg = false, onPress, disabled, style }: Props) {
  return (
    <TouchableComponent
      onPress={() => (onPress ? onPress() : navigationService.goBack())}
      disabled={disabled}
      hitSlop={HIT_SLOP_10}
      accessibilityLabel={t('CONTROLS.CLOSE')}
      style={[styles.body, hasBg && roundBackground, style]}
    >
      <Image source={getIcon(color)} style={styles.icon} />
    </TouchableComponent>
  )
}

export const CloseButton = Object.assign(memo(CloseButtonView), { getIcon })

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    width: dw(28),
    height: dw(28),
    marginRight: dw(5),
  },
  icon: { width: dw(28), height: dw(28), resizeMode: 'contain' },
})
