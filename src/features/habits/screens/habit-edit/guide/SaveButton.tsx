/*
 * Draws a text button that pushes itself to the right edge of its parent and reports presses to
 * the caller; it holds no state and does no saving itself.
 */
import { StyleSheet } from 'react-native'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

/** The "Save" button in the top right corner of a sheet. */
export const SaveButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableTextComponent
    text={text}
    textStyle={styles.text}
    hitSlop={HIT_SLOP_10}
    onPress={onPress}
    style={styles.place}
  />
)

/**
 * The alignSelf value places the button at the right only in a parent that lays out its children
 * in a column.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end', marginTop: dh(15), marginRight: dw(20) },
  text: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.SPRUCE, fontSize: dw(18), letterSpacing: dw(-0.46) },
})
