import { memo } from 'react'
import { Image, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10, HIT_SLOP_15 } from '@/ui/theme/hit-slops'
import { ICON_COLOR_NAMES, type IconColorName } from '@/ui/theme/icon-colors'
import { roundBackground } from './round-background'
import { TouchableComponent } from './TouchableComponent'

type Props = {
  iconColor?: IconColorName
  hasBg?: boolean
  onPress?: () => unknown
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

const ICONS = {
  GREEN: IMAGES.ICON_BACK_GREEN,
  BROWN: IMAGES.ICON_BACK_BROWN,
  BLACK: IMAGES.ICON_BACK_BLACK,
  WHITE: IMAGES.ICON_BACK_WHITE,
}

/** A back arrow at the right end of its parent. Unlike `PrevButton` it goes nowhere by itself. */
export const BackButton = memo(function BackButton({
  iconColor = ICON_COLOR_NAMES.BROWN,
  hasBg = false,
  onPress,
  disabled,
  style,
}: Props) {
  return (
    <TouchableComponent
      onPress={() => onPress?.()}
      disabled={disabled}
      hitSlop={hasBg ? HIT_SLOP_10 : HIT_SLOP_15}
      accessibilityLabel={t('CONTROLS.BACK')}
      style={[styles.body, hasBg && roundBackground, style]}
    >
      <Image source={ICONS[iconColor] ?? ICONS.BROWN} style={styles.icon} />
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center', alignSelf: 'flex-end', marginLeft: dw(10) },
  icon: { width: dw(18), height: dw(18), resizeMode: 'contain' },
})
