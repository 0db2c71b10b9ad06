/*
 * Draws a pressable chip that hands its own text back to `onPress`. Because the text is passed as
 * an argument, a list can give the same function to all its chips, and `memo` can then skip those
 * whose props are unchanged.
 */
import { memo } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { TouchableComponent, type TouchableProps } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'

type Props = {
  text: string
  onPress: (text: string) => void
  selected?: boolean
  /** With "radio" or "checkbox" screen readers say whether it is selected. */
  role?: TouchableProps['role']
  style?: StyleProp<ViewStyle>
}

/** A chip with one answer. */
export const SelectItem = memo(function SelectItem({ text, onPress, selected = false, role, style }: Props) {
  // Without a role, `role && selected` is undefined, so a plain button such as "other" announces
  // no checked state.
  return (
    <TouchableComponent
      role={role}
      aria-checked={role && selected}
      onPress={() => onPress(text)}
      style={[styles.chip, selected && styles.selected, style]}
    >
      <TextComponent style={styles.text}>{text}</TextComponent>
    </TouchableComponent>
  )
})

/**
 * The height is a minimum and the width is capped at the parent's, so a long answer wraps and the
 * chip grows.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: dw(46),
    paddingHorizontal: dw(16),
    paddingVertical: dw(8),
    borderRadius: dw(10),
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  selected: { backgroundColor: COLORS.DUCK_EGG_BLUE },
  text: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46), textAlign: 'center' },
})
