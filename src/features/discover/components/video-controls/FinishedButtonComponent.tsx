/*
 * Draws a touchable column with an icon on a disc and a text underneath. `isBig` enlarges the disc
 * and the icon, but the text keeps its size. The spoken label is the visible text unless the
 * caller gives another.
 */
import { memo } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { TEXT_SHADOW } from '@/ui/theme/shadow'

type Props = {
  icon: Picture
  text: string
  /** Accessibility label, if the text below isn't clear enough. */
  label?: string
  onPress: () => void
  isBig?: boolean
  style?: StyleProp<ViewStyle>
}

/** A round button with its name below. */
export const FinishedButtonComponent = memo(function FinishedButtonComponent(props: Props) {
  // `text` has to stand before `label` in this list, because the default of `label` reads it. The
  // default applies only if `label` is undefined, so an empty string is kept.
  const { icon, text, label = text, onPress, isBig = false, style } = props
  return (
    <TouchableComponent
      onPress={onPress}
      hitSlop={HIT_SLOP_10}
      accessibilityLabel={label}
      style={[styles.column, style]}
    >
      <View style={[styles.disc, isBig && styles.discBig]}>
        <Image source={icon} resizeMode="contain" style={isBig ? styles.iconBig : styles.icon} />
      </View>
      <TextComponent style={styles.text}>{text}</TextComponent>
    </TouchableComponent>
  )
})

/**
 * `discBig` is applied on top of `disc` and replaces just the size and the radius, which stays
 * half the side: 27.5 of 55 and 40 of 80. `alignSelf` keeps the column as wide as its content
 * instead of stretching it across the parent.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'center', alignItems: 'center' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(55),
    height: dw(55),
    borderRadius: dw(27.5),
    backgroundColor: getColorAlpha(COLORS.PINKISH_GREY, 0.8),
  },
  discBig: { width: dw(80), height: dw(80), borderRadius: dw(40) },
  icon: { width: dw(24), height: dw(24) },
  iconBig: { width: dw(40), height: dw(40) },
  text: { ...TEXT_SHADOW, marginTop: dh(6), color: COLORS.WHITE },
})
