/*
 * Shows one or two lines of text, depending on which of the two names an entry has.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { ReadingText } from '@/ui/text/ReadingText'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  title?: string
  subtitle?: string
  /** The compact layout for lists. */
  isSmall?: boolean
}

/** An entry's title above the name of its habit, or only that name. */
export const TitlesElement = memo(function TitlesElement({ title, subtitle, isSmall }: Props) {
  // With "Calm day" and "Running" both lines appear. With an empty title, "Running" moves up into
  // the title's style and the second line is dropped, so it isn't shown twice.
  return (
    <>
      <ReadingText style={[styles.title, isSmall && styles.smallTitle]}>{title || subtitle}</ReadingText>
      {title && subtitle ? (
        <ReadingText style={[styles.subtitle, isSmall && styles.smallSubtitle]}>{subtitle}</ReadingText>
      ) : null}
    </>
  )
})

/**
 * The small variants come later in the style arrays and override just the sizes; colour and weight
 * remain.
 */
const styles = StyleSheet.create({
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(20), lineHeight: dw(26), letterSpacing: dw(-0.51) },
  smallTitle: { fontSize: dw(17), lineHeight: dw(22), letterSpacing: dw(-0.44) },
  subtitle: { color: COLORS.COCOA, fontSize: dw(14), lineHeight: dw(19) },
  smallSubtitle: { fontSize: dw(13), lineHeight: dw(18) },
})
