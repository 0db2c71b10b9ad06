/*
 * Renders a bold title and a value as one line of text. The title is nested inside the outer text,
 * so both wrap together as one paragraph, as in "IDFV: abc".
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { title: string; text: string; withBorder?: boolean; style?: StyleProp<TextStyle> }

/** A name with its value as selectable text. */
export const ItemComponent = ({ title, text, withBorder = false, style }: Props) => (
  <TextComponent selectable style={[styles.row, withBorder && styles.border, style]}>
    <TextComponent style={styles.title}>{`${title}: `}</TextComponent>
    {text}
  </TextComponent>
)

const styles = StyleSheet.create({
  row: { width: '100%', paddingVertical: dw(4), fontSize: dw(13), lineHeight: dw(19) },
  border: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: COLORS.GREYISH },
  title: { ...FONT_STYLE.BOLD, color: COLORS.PROPER_BLACK },
})
