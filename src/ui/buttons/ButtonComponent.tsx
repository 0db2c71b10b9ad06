/*
 * Draws a wide coloured button with a label, an optional icon and an optional sweep of light
 * behind them. The scheme, size and disabled scheme are strings that serve as keys into the style
 * tables at the end. If there is an icon, `withIcon` arranges it around the label; otherwise the
 * label stands alone. Presses go to `TouchableComponent`, which gets the vibration and the pressed
 * opacity.
 */
import { memo } from 'react'
import { Image, StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { HAPTICS, type HapticType } from './haptics'
import { LightningComponent } from './LightningComponent'
import { TouchableComponent } from './TouchableComponent'

/**
 * The values of this and the next two tables are also keys of the style sheets below, so a new
 * value needs an entry there too.
 */
export const SCHEME = { ORANGE: 'orange', GREEN: 'green' } as const
export const SCHEME_DISABLED = { GREY: 'grey', BROWN: 'brown' } as const
export const SIZE = { EXTRA_LARGE: 'extra_large', LARGE: 'large' } as const
export const ICON_POS = { RIGHT: 'right', CENTER: 'center', LEFT: 'left' } as const

/**
 * The union of a table's values, for example `'orange' | 'green'` for `SCHEME`.
 */
type ValueOf<Table> = Table[keyof Table]

type ButtonComponentProps = {
  text?: string
  onPress?: () => unknown
  scheme?: ValueOf<typeof SCHEME>
  schemeDisabled?: ValueOf<typeof SCHEME_DISABLED>
  size?: ValueOf<typeof SIZE>
  disabled?: boolean
  /** A picture of the app or the address of one. */
  icon?: Picture | string | null
  /**
   * Has an effect only together with `icon`.
   */
  iconPos?: ValueOf<typeof ICON_POS>
  hasLightning?: boolean
  /**
   * `false` and `null` both switch the vibration off; leaving it out gives `HAPTICS.SELECTION`.
   */
  vibration?: HapticType | false | null
  activeOpacity?: number
  /**
   * The shadow comes after the scheme and size styles, and `style` after the shadow, so a caller
   * can still change it.
   */
  isUseShadow?: boolean
  style?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
  styleIcon?: StyleProp<ImageStyle>
}

/** The large button of the first session. */
export const ButtonComponent = memo(function ButtonComponent({
  text,
  onPress,
  scheme = SCHEME.GREEN,
  schemeDisabled = SCHEME_DISABLED.GREY,
  size = SIZE.EXTRA_LARGE,
  disabled = false,
  icon,
  iconPos = ICON_POS.RIGHT,
  hasLightning = false,
  vibration = HAPTICS.SELECTION,
  activeOpacity = 0.5,
  isUseShadow = false,
  style,
  styleText,
  styleIcon,
}: ButtonComponentProps) {
  // The key is needed because `withIcon` returns the label as an item of an array.
  const label = (
    <TextComponent key="label" style={[styles.text, disabled && disabledTextStyles[schemeDisabled], styleText]}>
      {text}
    </TextComponent>
  )
  return (
    <TouchableComponent
      onPress={() => onPress?.()}
      disabled={disabled}
      vibration={vibration || false}
      opacityPressed={activeOpacity}
      style={[
        styles.body,
        schemeStyles[scheme],
        sizeStyles[size],
        icon && iconPos !== ICON_POS.CENTER ? styles.spread : null,
        disabled && disabledStyles[schemeDisabled],
        isUseShadow && styles.shadow,
        style,
      ]}
    >
      {hasLightning && <LightningComponent style={styles.lightning} />}
      {icon ? withIcon(icon, iconPos, styleIcon, label) : label}
    </TouchableComponent>
  )
})

/**
 * Returns the children in drawing order from left to right. They are an array, so each item
 * carries a key.
 */
function withIcon(
  icon: Picture | string,
  position: ValueOf<typeof ICON_POS>,
  style: StyleProp<ImageStyle>,
  label: React.ReactElement,
) {
  // A string is loaded as an address; anything else is passed on as a picture of the app.
  const picture = (
    <Image key="icon" source={typeof icon === 'string' ? { uri: icon } : icon} style={[styles.icon, style]} />
  )
  // Here the icon and the label stand together as a pair in the middle, so nothing has to be
  // balanced; the body isn't spread in this case either.
  if (position === ICON_POS.CENTER) return [picture, label]
  // An empty view as wide as the icon keeps the label centred.
  const balance = <View key="balance" style={[styles.icon, style] as StyleProp<ViewStyle>} />
  // In `dw` units, an extra large button has 315 - 2 * 16.5 = 282 inside its padding. The icon and
  // the balance take 21 + 2 * 3.5 = 28 each, which leaves 226 for the label, centred between them.
  return position === ICON_POS.LEFT ? [picture, label, balance] : [balance, label, picture]
}

const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: dw(55),
    paddingHorizontal: dw(16.5),
    paddingVertical: dw(8),
    borderRadius: dw(27.5),
  },
  spread: { justifyContent: 'space-between' },
  shadow: createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.15, radius: 4, offset: 1 }),
  text: {
    ...FONT_STYLE.BOLD,
    flexShrink: 1,
    color: COLORS.WHITE,
    fontSize: dw(22),
    lineHeight: dw(30),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  icon: { width: dw(21), height: dw(21), marginHorizontal: dw(3.5), resizeMode: 'contain' },
  lightning: { borderRadius: 999 },
})

const schemeStyles = StyleSheet.create({
  orange: { backgroundColor: COLORS.FADED_ORANGE },
  green: { backgroundColor: COLORS.BLUE_GREEN },
})
/**
 * The width is fixed while the height in `body` is a minimum, so a long label wraps and makes the
 * button taller.
 */
const sizeStyles = StyleSheet.create({ extra_large: { width: dw(315) }, large: { width: dw(285) } })
/**
 * Applied after the scheme in the style array, so the disabled background replaces the orange or
 * green one.
 */
const disabledStyles = StyleSheet.create({
  grey: { backgroundColor: COLORS.GRAY_LIGHT },
  brown: { backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
})
/**
 * Grey keeps the usual white label; only brown changes the colour of the text.
 */
const disabledTextStyles = StyleSheet.create({ grey: { color: COLORS.WHITE }, brown: { color: COLORS.BISON_HIDE } })
