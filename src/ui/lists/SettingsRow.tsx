/*
 * Builds the icon, the texts and the value once as `content`, then puts them into one of two
 * frames. With `isOn` set, the row is a plain view with a switch at its end; without it, the whole
 * row is pressable and ends with `right`. The choice depends on `isOn` alone, so the handlers of
 * the other frame are ignored.
 */
import { memo, type ReactNode } from 'react'
import { Image, StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { SwitcherButton } from '@/ui/buttons/SwitcherButton'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  title: string
  /**
   * Longer titles are cut off after this many lines; 1 by default.
   */
  titleLines?: number
  icon?: Picture
  /** A short text before the right end, such as "1/3". */
  value?: string | null
  /** More lines below the title. */
  children?: ReactNode
  /** Adds a switch at the end of the row. Then only the switch can be pressed. */
  isOn?: boolean
  /**
   * Used only together with `isOn`.
   */
  onSwitch?: (isOn: boolean) => unknown
  /**
   * Has no effect in a row with a switch, and neither has `onLongPress`.
   */
  onPress?: () => unknown
  onLongPress?: () => unknown
  /** Replaces the arrow at the right end; null for nothing. */
  right?: ReactNode
  /**
   * Dims the whole row if it is pressable; in a row with a switch it is just passed on to the
   * switch.
   */
  disabled?: boolean
  /**
   * Applied last, so it can override the look of the row, even the dimming.
   */
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  iconStyle?: StyleProp<ImageStyle>
}

/** One row of a screen with settings: it opens something, or switches something on and off. */
export const SettingsRow = memo(function SettingsRow(props: Props) {
  // `memo` compares the props shallowly, so a handler or an element created anew by the parent
  // renders the row again.
  const { title, titleLines = 1, icon, value, children, isOn, onSwitch, onPress, onLongPress } = props
  // The default replaces only undefined, which is why null leaves the end of the row empty.
  const { right = <Image source={IMAGES.ICON_NEXT_BLACK} style={styles.arrow} />, disabled } = props
  const { style, titleStyle, iconStyle } = props
  // The title is hidden from screen readers beside a switch, because the switch carries it as its
  // label and it would be read twice. An empty `value` takes no space.
  const content = (
    <>
      {icon !== undefined && <Image source={icon} resizeMode="contain" style={[styles.icon, iconStyle]} />}
      <View style={styles.texts}>
        <TextComponent aria-hidden={isOn !== undefined} numberOfLines={titleLines} style={[styles.title, titleStyle]}>
          {title}
        </TextComponent>
        {children}
      </View>
      {value ? <TextComponent style={styles.value}>{value}</TextComponent> : null}
    </>
  )
  // Compares with undefined because false is a valid state: a switch that is off.
  if (isOn !== undefined) {
    return (
      <View style={[styles.row, style]}>
        {content}
        <SwitcherButton isOn={isOn} onPress={onSwitch} disabled={disabled} accessibilityLabel={title} />
      </View>
    )
  }
  return (
    <TouchableComponent
      onPress={onPress}
      onLongPress={onLongPress}
      disabled={disabled}
      style={[styles.row, disabled && styles.disabled, style]}
    >
      {content}
      {right}
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: dw(55),
    paddingVertical: dw(8),
    paddingHorizontal: dw(20),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.TE_PAPA_GREEN, opacity: 0.1, radius: 3, offset: 3 }),
  },
  disabled: { opacity: 0.7 },
  icon: { width: dw(22), height: dw(22), marginRight: dw(15) },
  texts: { flex: 1, marginRight: dw(10) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
  value: { marginRight: dw(8), color: COLORS.SPRUCE, letterSpacing: dw(-0.36) },
  arrow: { width: dw(9), height: dw(16.2) },
})
