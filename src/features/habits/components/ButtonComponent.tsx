/*
 * Renders a small pill with a fixed translated text, so a caller passes only the press handler,
 * the spoken label and the colour variant.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  /** The pale variant, for habits that the user already has. */
  isLight?: boolean
  /**
   * HabitCardComponent adds the habit's name to it, so that the equal buttons of a list can be
   * told apart.
   */
  accessibilityLabel?: string
  onPress: () => void
}

/** "View" on a card of the catalogue. */
export const ButtonComponent = memo(function ButtonComponent({ isLight = false, accessibilityLabel, onPress }: Props) {
  return (
    <TouchableComponent
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      style={[styles.body, isLight && styles.light]}
    >
      <TextComponent style={[styles.title, isLight && styles.titleLight]}>{t('HABIT_SELECT.VIEW_HABIT')}</TextComponent>
    </TouchableComponent>
  )
})

/**
 * Both variants keep the orange border: on the filled one it merges with the fill, on the light
 * one it becomes the outline, and the size stays the same.
 */
const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: dw(75),
    height: dw(32),
    paddingHorizontal: dw(10),
    borderWidth: dw(1.5),
    borderRadius: dw(32),
    borderColor: COLORS.FADED_ORANGE,
    backgroundColor: COLORS.FADED_ORANGE,
  },
  light: { backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  title: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, fontSize: dw(12), letterSpacing: -dw(0.31) },
  titleLight: { color: COLORS.FADED_ORANGE },
})
