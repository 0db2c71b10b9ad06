/*
 * Draws one pressable chip and leaves all selection logic to its parent: it shows `isActive` as a
 * checked state and a highlight, and reports a press without changing anything itself. The theme
 * picks a set of styles from a table, which are layered over shared base styles. Later layers win,
 * so a chosen look overrides the theme's resting look, and the caller's `style` overrides both.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import type { DaysTheme } from './days-week'

type Props = {
  title: string
  /** The whole word, for screen readers. */
  label?: string
  /**
   * In `DaysWeekPicker` this is false for a day, even a selected one, while all days are selected.
   */
  isActive: boolean
  /**
   * Gets no argument, so the parent must bind the day itself, as `DaysWeekPicker` does with an
   * arrow function for each chip.
   */
  onPress: () => void
  theme: DaysTheme
  style?: StyleProp<ViewStyle>
}

/** A chip with a day, or with all of them. */
export function DayItem({ title, label = title, isActive, onPress, theme, style }: Props) {
  const themeStyles = THEME_STYLES[theme]
  return (
    <TouchableComponent
      role="checkbox"
      aria-checked={isActive}
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.chip, themeStyles.chip, isActive && themeStyles.chosen, style]}
    >
      <TextComponent numberOfLines={1} style={[styles.title, themeStyles.title, isActive && styles.chosenTitle]}>
        {title}
      </TextComponent>
    </TouchableComponent>
  )
}

/**
 * Spread into the table below while the module loads, so it must be declared before it.
 */
const CHOSEN_SHADOW = createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4 })

/**
 * `chip` and `title` are optional because the base styles already suit some themes. `chosen` must
 * undo whatever `chip` sets: white repeats `borderColor` there, or the COCOA border of its resting
 * chip would remain.
 */
const THEME_STYLES: Record<DaysTheme, { chip?: ViewStyle; chosen: ViewStyle; title?: TextStyle }> = {
  brown: { chosen: { backgroundColor: COLORS.LIGHT_PEACH } },
  white: {
    chip: { borderColor: COLORS.COCOA },
    chosen: { borderColor: COLORS.WHITE, backgroundColor: COLORS.WHITE, ...CHOSEN_SHADOW },
  },
  green: {
    chip: {
      borderColor: COLORS.TRANSPARENT,
      backgroundColor: COLORS.WHITE,
      ...createShadow({ color: COLORS.BLACK, opacity: 0.1, radius: 4 }),
    },
    chosen: { backgroundColor: COLORS.DUCK_EGG_BLUE, ...CHOSEN_SHADOW },
    title: { color: COLORS.BLACK },
  },
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: dw(40),
    borderWidth: 1,
    borderColor: COLORS.LIGHT_PEACH,
    borderRadius: dh(10),
  },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    color: COLORS.COCOA,
    fontSize: dw(18),
    letterSpacing: dw(-0.46),
    textAlign: 'center',
  },
  chosenTitle: { color: COLORS.BLACK },
})
