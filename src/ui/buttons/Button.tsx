/*
 * Draws a pill with a title, a small message and an icon or custom content, and filters its
 * presses. `press` applies the throttle and hands the result of `onPress` to `TouchableComponent`,
 * which reports through `setIsBusy` when it disables itself for a promise. That state returns here
 * as the busy colours and `aria-busy`.
 */
import { memo, useRef, useState, type ReactNode } from 'react'
import { Image, StyleSheet, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import type { HapticType } from './haptics'
import { TouchableComponent } from './TouchableComponent'

const SIZE = { NORMAL: 'normal', LARGE: 'large' } as const

export type ButtonProps = {
  /**
   * Without a title no text element is rendered, so a button with only an icon needs an
   * `accessibilityLabel`.
   */
  title?: string
  /** A second, small line. */
  message?: string | null
  onPress?: () => unknown
  size?: (typeof SIZE)[keyof typeof SIZE]
  disabled?: boolean
  /** Disable the button and show it as busy until the promise returned by `onPress` has settled. */
  disableOnPromise?: boolean
  /** Ignore further presses for this many milliseconds. */
  throttleWait?: number
  vibration?: boolean | HapticType
  icon?: Picture | null
  imageStyle?: StyleProp<ImageStyle>
  /** Rendered instead of the icon. */
  InnerComponent?: ReactNode
  style?: StyleProp<ViewStyle>
  styleTitle?: StyleProp<TextStyle>
  styleMessage?: StyleProp<TextStyle>
  accessibilityLabel?: string
  testID?: string
}

function ButtonView({
  title = '',
  message,
  onPress,
  size = SIZE.NORMAL,
  disabled = false,
  disableOnPromise = false,
  throttleWait = 0,
  vibration = true,
  icon,
  imageStyle,
  InnerComponent,
  style,
  styleTitle,
  styleMessage,
  accessibilityLabel,
  testID,
}: ButtonProps) {
  const [isBusy, setIsBusy] = useState(false)
  // Starts at minus infinity so that the first press passes whatever the clock shows. It is a ref
  // because a press alone needs no new render.
  const lastPress = useRef(-Infinity)
  // With a `throttleWait` of 500, presses at 100, 400 and 700 ms give accepted, dropped, accepted:
  // the dropped one leaves `lastPress` at 100, so 700 is 600 ms later. The default of 0 drops
  // nothing.
  const press = () => {
    const now = performance.now()
    if (now - lastPress.current < throttleWait) return undefined
    lastPress.current = now
    // The result has to be returned, since `disableOnPromise` depends on the touchable seeing the
    // promise.
    return onPress?.()
  }
  // A button disabled from outside also gets the busy colours if it uses `disableOnPromise`, so a
  // parent that sets `disabled` during the work causes no change of colour. `aria-busy` follows
  // `isBusy` alone.
  const looksBusy = isBusy || (disabled && disableOnPromise)
  const isLarge = size === SIZE.LARGE

  return (
    <TouchableComponent
      onPress={press}
      disabled={disabled}
      disableOnPromise={disableOnPromise}
      onChangeDisabledOnPromise={setIsBusy}
      vibration={vibration}
      accessibilityLabel={accessibilityLabel}
      aria-busy={isBusy}
      testID={testID}
      style={[styles.body, looksBusy && styles.bodyBusy, isLarge && styles.bodyLarge, style]}
    >
      {title ? (
        <TextComponent style={[styles.title, looksBusy && styles.titleBusy, isLarge && styles.titleLarge, styleTitle]}>
          {title}
        </TextComponent>
      ) : null}
      {message ? <TextComponent style={[styles.message, styleMessage]}>{message}</TextComponent> : null}
      {InnerComponent ?? (icon ? <Image source={icon} style={[styles.icon, imageStyle]} /> : null)}
    </TouchableComponent>
  )
}

/** The button of dialogs and forms. */
export const Button = Object.assign(memo(ButtonView), { SIZE })

/**
 * Each radius is half of the minimum height, 22.5 of 45 and 27.5 of 55, so the ends are half
 * circles until the content makes the button taller. The large variants come after the normal ones
 * in the style arrays and override them; the caller's styles come last.
 */
const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: dw(245),
    minHeight: dw(45),
    marginHorizontal: dw(45),
    paddingHorizontal: dw(10),
    // Keeps a title of two lines off the edge.
    paddingVertical: dw(5),
    borderRadius: dw(22.5),
    backgroundColor: COLORS.BLUE_GREEN,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.25, radius: 3, offset: 3 }),
  },
  bodyBusy: { backgroundColor: COLORS.DUSTY_ORANGE },
  bodyLarge: { minWidth: dw(285), minHeight: dw(55), borderRadius: dw(27.5) },
  title: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(18), letterSpacing: dw(-0.46), textAlign: 'center' },
  titleBusy: { opacity: 0.8 },
  titleLarge: { fontSize: dw(22), letterSpacing: dw(-0.57) },
  icon: { marginVertical: dw(4) },
  message: { color: COLORS.WHITE, fontSize: dw(12), letterSpacing: dw(-0.31), textAlign: 'center' },
})
