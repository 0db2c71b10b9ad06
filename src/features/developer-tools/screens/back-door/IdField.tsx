/*
 * Wraps the shared text input with a number pad, a "go" key and a fixed look. Callers can replace
 * the keyboard settings, because their props are spread after them, but a style they pass is
 * overridden.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { TextInput } from '@/ui/inputs/TextInput'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** A text field for an id. */
export const IdField = (props: ComponentProps<typeof TextInput>) => (
  <TextInput keyboardType="number-pad" returnKeyType="go" {...props} style={styles.field} />
)

const styles = StyleSheet.create({
  field: {
    ...FONT_STYLE.REGULAR,
    height: dw(45),
    paddingHorizontal: dw(15),
    borderRadius: dw(10),
    backgroundColor: COLORS.WHITE,
    fontSize: dw(16),
    letterSpacing: 0,
    textAlign: 'left',
  },
})
