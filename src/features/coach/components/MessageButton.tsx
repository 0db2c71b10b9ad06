/*
 * Draws the pill-shaped button that both bubbles share. Padding, centring and the white caption
 * are set here, while the caller's `style` brings the size and the background.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

type Props = {
  /**
   * Still handed on while busy, together with the loader.
   */
  text?: string
  onPress?: () => void
  /** The action of the button is still running. */
  isBusy?: boolean
  /**
   * Required, because the base style has neither a height nor a background. It comes later in the
   * array, so it wins over the base.
   */
  style: StyleProp<ViewStyle>
  /**
   * Applied after the caption style, for example to set a smaller font.
   */
  textStyle?: StyleProp<TextStyle>
}

/** The coloured button of both message types. */
export const MessageButton = ({ text, onPress, isBusy = false, style, textStyle }: Props) => (
  <TouchableTextComponent
    text={text}
    TextComp={isBusy ? <DoubleBounceLoader size={dw(18)} /> : undefined}
    aria-busy={isBusy}
    onPress={onPress}
    hitSlop={HIT_SLOP_10}
    style={[styles.button, style]}
    textStyle={[styles.caption, textStyle]}
  />
)

/**
 * A radius far above half of the height keeps the ends round at whatever height the caller sets.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: dw(10), borderRadius: 9999 },
  caption: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, textAlign: 'center' },
})
