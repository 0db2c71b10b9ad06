import { StyleSheet } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { ElementProps } from './element-props'

export const TitleElement = ({ fields: { text, style, align }, isFirst }: ElementProps<'title'>) => (
  <TextComponent role="heading" style={[styles.column, !isFirst && styles.below, styles[style], { textAlign: align }]}>
    {text}
  </TextComponent>
)

const styles = StyleSheet.create({
  column: { marginHorizontal: dw(25) },
  below: { marginTop: dh(10) },
  title: {
    ...FONT_STYLE.BOLD,
    color: COLORS.DARK_AQUA,
    fontSize: dw(28),
    lineHeight: dw(36),
    letterSpacing: dw(-0.72),
  },
  subtitle: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), lineHeight: dw(32) },
})
