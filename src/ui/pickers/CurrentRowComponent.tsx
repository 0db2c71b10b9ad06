/*
 * Draws a frame over the middle row of a wheel, which lets touches through to what lies beneath.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/ui/theme/colors'

type Props = { color?: string; height: number; heightRow: number; style?: StyleProp<ViewStyle> }

/** Two thin lines above and below the selected row. */
export const CurrentRowComponent = memo(function CurrentRowComponent(props: Props) {
  const { color = COLORS.LIGHT_PEACH, height, heightRow, style } = props
  // With a height of 200 and rows of 40, the frame starts at 80 and ends at 120. `style` comes
  // last and can override this.
  return <View style={[styles.row, { top: (height - heightRow) / 2, height: heightRow, borderColor: color }, style]} />
})

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    pointerEvents: 'none',
  },
})
