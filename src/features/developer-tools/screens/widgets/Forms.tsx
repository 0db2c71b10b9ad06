import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

/** One variant of a widget with its name. */
export function Form({ name, children, style }: { name: string; children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={styles.form}>
      <TextComponent style={styles.name}>{name}</TextComponent>
      <View style={[styles.content, style]}>{children}</View>
    </View>
  )
}

/** Arranges small widgets in a row. */
export const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>

/** A frame for widgets that fill a screen. */
export function Stage({ height, color, children }: { height: number; color?: string; children: ReactNode }) {
  return <View style={[styles.stage, { height: dw(height) }, color && { backgroundColor: color }]}>{children}</View>
}

const styles = StyleSheet.create({
  form: { marginBottom: dw(22) },
  name: { marginBottom: dw(8), marginHorizontal: dw(20), color: COLORS.COCOA, fontSize: dw(12) },
  content: { gap: dw(10) },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: dw(18),
    paddingHorizontal: dw(20),
  },
  stage: { overflow: 'hidden', backgroundColor: COLORS.WHITE },
})
