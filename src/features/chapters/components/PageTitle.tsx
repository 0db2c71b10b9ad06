/*
 * Renders a page's heading as centred, semi-bold text with sizes scaled by `dw`; the caller's
 * `style` is placed last in the array, so it can override the base style.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** The title of a page. */
export const PageTitle = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) => (
  <TitleComponent style={[styles.title, style]}>{text}</TitleComponent>
)

const styles = StyleSheet.create({
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    alignSelf: 'center',
    width: dw(325),
    fontSize: dw(26),
    lineHeight: dw(35),
    letterSpacing: dw(-0.67),
  },
})
