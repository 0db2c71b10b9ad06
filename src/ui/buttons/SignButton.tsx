import { Image, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10, type HitSlop } from '@/ui/theme/hit-slops'
import { TouchableComponent } from './TouchableComponent'

export type SignButtonProps = {
  /** Adds a pale circle behind the icon, so that it stays visible on pictures. */
  hasBg?: boolean
  onPress?: (() => unknown) | null
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
}

type Props = SignButtonProps & { icon: Picture; accessibilityLabel: string; hitSlop?: HitSlop }

/** A small icon button: the base of the buttons to close, go back and share. */
export function SignButton({ icon, hasBg = false, onPress, style, iconStyle, hitSlop = HIT_SLOP_10, ...rest }: Props) {
  return (
    <TouchableComponent
      {...rest}
      onPress={() => onPress?.()}
      hitSlop={hitSlop}
      style={[styles.body, hasBg && styles.disc, style]}
    >
      <Image source={icon} style={[styles.icon, iconStyle]} />
    </TouchableComponent>
  )
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: dw(28),
    height: dw(28),
    borderRadius: dw(14),
    backgroundColor: getColorAlpha(COLORS.WHITE, 0.5),
  },
  icon: { width: dw(18), height: dw(18), resizeMode: 'contain' },
})
