/*
 * Stacks the day of the month above the short month name, for cards that need a date without a
 * button. It holds no state: a caller that wants a fade passes its own animated opacity.
 */
import { memo } from 'react'
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { formatDate } from '@/core/dates/date'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  date?: Date | null
  /** Opacity. */
  animValue?: Animated.Value
  style?: StyleProp<ViewStyle>
}

/** "5" above "Mar". */
export const DateStatic = memo(function DateStatic({ date, animValue, style }: Props) {
  // Without `animValue` no opacity is set and the date is opaque. `style` comes last, so it
  // overrides the rest. A missing date leaves two empty texts.
  return (
    <Animated.View style={[styles.date, animValue && { opacity: animValue }, style]}>
      <TextComponent style={styles.day}>{date ? formatDate(date, 'D') : ''}</TextComponent>
      <TextComponent style={styles.month}>{date ? formatDate(date, 'MMM') : ''}</TextComponent>
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  date: { alignItems: 'center', minWidth: dw(26) },
  day: {
    ...FONT_STYLE.SEMI_BOLD,
    color: COLORS.COCOA,
    fontSize: dw(18),
    lineHeight: dw(20),
    letterSpacing: dw(-0.46),
  },
  month: { color: COLORS.COCOA, fontSize: dw(12), lineHeight: dw(16), letterSpacing: dw(-0.31) },
})
