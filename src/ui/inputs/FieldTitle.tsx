import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** The label above a field of a form. */
export const FieldTitle = ({ children, style }: { children: ReactNode; style?: StyleProp<TextStyle> }) => (
  <TextComponent style={[styles.title, style]}>{children}</TextComponent>
)

const styles = StyleSheet.create({
  title: { ...FONT_STYLE.SEMI_BOLD, marginBottom: dw(6), marginLeft: dw(2), fontSize: dw(14), lineHeight: dw(20) },
})
