/*
 * Draws the code as a row of separate boxes while one nearly transparent text field, stretched
 * over them, receives the input. The parent owns the code: an edit is cleaned here, handed up
 * through `onChangeText`, and the boxes redraw from the `value` that comes back. Focus is the only
 * state kept here, and it decides whether the next free box is marked.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TextInput } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/**
 * Sets the number of boxes, the cut in the text field and the length that the screen requires
 * before it submits.
 */
export const CODE_LENGTH = 6

type Props = { value: string; onChangeText: (code: string) => void; onSubmit: () => void }

/** One box per digit. An invisible text field on top takes typed, pasted and autofilled codes. */
export function CodeField({ value, onChangeText, onSubmit }: Props) {
  const [isFocused, setIsFocused] = useState(false)
  const renderDigit = (index: number) => {
    // The length of the code is also the index of the next free box: after "123", box 3, the
    // fourth, is marked. A full code of six matches no index, so no box is marked.
    const isNext = isFocused && index === value.length
    return (
      <View key={index} style={[styles.place, isNext && styles.next]}>
        <TextComponent style={styles.digit}>{value[index] ?? (isNext ? '|' : '')}</TextComponent>
      </View>
    )
  }
  // Whitespace goes before the cut. A pasted "123 456" becomes "123456", while cutting first would
  // keep "123 45" and lose the last digit.
  return (
    <View style={styles.row}>
      {Array.from({ length: CODE_LENGTH }, (_, index) => renderDigit(index))}
      <TextInput
        value={value}
        onChangeText={text => onChangeText(text.replace(/\s/g, '').slice(0, CODE_LENGTH))}
        onSubmitEditing={onSubmit}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        accessibilityLabel={t('AUTH.TITLES.VERIFY_CODE')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        autoFocus
        caretHidden
        style={styles.field}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: dw(10) },
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(44),
    height: dw(55),
    borderWidth: 1,
    borderColor: COLORS.TRANSPARENT,
    borderRadius: dw(12),
    backgroundColor: COLORS.WHITE,
  },
  next: { borderColor: COLORS.MUSHROOM },
  digit: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(28) },
  field: {
    ...StyleSheet.absoluteFill,
    color: COLORS.TRANSPARENT,
    // iOS ignores touches on fully transparent views.
    opacity: 0.02,
    // The digits overlap at the left edge: wherever the field is tapped, the invisible caret is placed behind the last.
    letterSpacing: dw(-12),
    textAlign: 'left',
  },
})
