/*
 * Draws a play triangle on a half-transparent round disc. Whether `onPress` is given decides
 * between a plain view and a touchable with an accessibility label; both share the same disc style
 * and triangle.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = { onPress?: () => void; disabled?: boolean; style?: StyleProp<ViewStyle> }

/** The play icon on the picture of a video. Without `onPress` it can't be pressed. */
export const PlayButton = memo(function PlayButton({ onPress, disabled = false, style }: Props) {
  const triangle = <View style={styles.triangle} />
  // `disabled` has no effect in this case. In both cases `style` comes after the disc's own style,
  // so a caller can override its size or position.
  if (!onPress) return <View style={[styles.disc, style]}>{triangle}</View>
  return (
    <TouchableComponent
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={t('CONTROLS.PLAY')}
      style={[styles.disc, style]}
    >
      {triangle}
    </TouchableComponent>
  )
})

/**
 * The radius is half the side, 24.5 of 49, which makes the square a circle. A new size needs both
 * values changed.
 */
const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(49),
    height: dw(49),
    borderWidth: 1.4,
    borderColor: COLORS.WHITE,
    borderRadius: dw(24.5),
    backgroundColor: getColorAlpha(COLORS.BLACK, 0.505),
  },
  // A triangle made of borders: two are transparent, the third is visible.
  triangle: {
    marginLeft: dw(4),
    borderTopWidth: dw(8),
    borderBottomWidth: dw(8),
    borderLeftWidth: dw(18),
    borderTopColor: COLORS.TRANSPARENT,
    borderBottomColor: COLORS.TRANSPARENT,
    borderLeftColor: COLORS.WHITE,
  },
})
