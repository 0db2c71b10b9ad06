import { memo } from 'react'
import { Image, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

/** "SHADOW" is white with a shadow, for photos. */
export const SHARE_BUTTON_COLORS = { WHITE: 'WHITE', BROWN: 'BROWN', SHADOW: 'SHADOW' } as const

type ShareButtonColor = keyof typeof SHARE_BUTTON_COLORS

const ICONS = { WHITE: IMAGES.ICON_SHARE, BROWN: IMAGES.ICON_SHARE_COLORED, SHADOW: IMAGES.ICON_SHARE_SHADOW }

const getIcon = (color: ShareButtonColor) => ICONS[color] ?? ICONS.BROWN

type Props = {
  color?: ShareButtonColor
  hasBg?: boolean
  iconStyle?: StyleProp<ImageStyle>
  onPress?: () => unknown
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

function ShareButtonView({
  color = SHARE_BUTTON_COLORS.BROWN,
  hasBg = false,
  iconStyle,
  onPress,
  disabled,
  style,
}: Props) {
  return (
    <TouchableComponent
      onPress={() => onPress?.()}
      disabled={disabled}
      hitSlop={HIT_SLOP_10}
      accessibilityLabel={t('CONTROLS.SHARE')}
      style={[styles.body, hasBg && styles.background, style]}
    >
      <Image source={getIcon(color)} style={[styles.icon, iconStyle]} />
    </TouchableComponent>
  )
}

export const ShareButton = Object.assign(memo(ShareButtonView), { getIcon })

const styles = StyleSheet.create({
  body: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: dw(30),
    height: dh(30),
    marginTop: dh(20),
    marginRight: dw(10),
  },
  background: {
    alignItems: 'center',
    width: dw(28),
    height: dw(28),
    borderRadius: dw(16),
    backgroundColor: getColorAlpha(COLORS.WHITE, 0.5),
  },
  icon: { width: dw(17), height: dw(17), resizeMode: 'contain' },
})
