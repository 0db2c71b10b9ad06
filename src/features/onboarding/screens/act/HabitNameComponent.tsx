/*
 * Renders a habit's name as large centred text, with `style` applied after the base style so that
 * a caller can add to it or override it.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { name: string; style?: StyleProp<TextStyle> }

export const HabitNameComponent = ({ name, style }: Props) => (
  <TextComponent style={[styles.name, style]}>{name}</TextComponent>
)

const styles = StyleSheet.create({
  name: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), lineHeight: dw(32), textAlign: 'center' },
})
