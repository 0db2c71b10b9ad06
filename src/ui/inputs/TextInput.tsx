import { memo, useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react'
import { StyleSheet, TextInput as Field, type StyleProp, type TextInputProps, type TextStyle } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE, LARGEST_ZOOM } from '@/ui/theme/fonts'
import { focusAtEnd } from './focus-at-end'
import { useGrowingField } from './use-growing-field'

export type TextInputHandle = { focus: () => void; blur: () => void; clear: () => void; isFocused: () => boolean }

type Props = Omit<TextInputProps, 'ref'> & {
  ref?: Ref<TextInputHandle>
  /** Added to the style while the field is empty. */
  placeholderStyle?: StyleProp<TextStyle>
}

/** The base of every text field. The placeholder is italic. */
export const TextInput = memo(function TextInput({
  ref,
  value,
  defaultValue,
  placeholder,
  style,
  placeholderStyle,
  ...rest
}: Props) {
  const field = useRef<Field>(null)
  useImperativeHandle(
    ref,
    () => ({
      focus: () => focusAtEnd(field.current),
      blur: () => field.current?.blur(),
      clear: () => field.current?.clear(),
      isFocused: () => field.current?.isFocused() ?? false,
    }),
    [],
  )
  const { autoFocus } = rest
  useLayoutEffect(() => {
    if (autoFocus) focusAtEnd(field.current)
  }, [autoFocus])
  const shown = value || defaultValue
  useGrowingField(field, shown ?? '')
  return (
    <Field
      ref={field}
      value={shown ?? ''}
      placeholder={placeholder}
      placeholderTextColor={COLORS.COCOA}
      accessibilityLabel={placeholder}
      maxFontSizeMultiplier={LARGEST_ZOOM}
      {...rest}
      style={[styles.field, rest.multiline && styles.multiline, style, !shown && [styles.empty, placeholderStyle]]}
    />
  )
})

/** Removes the browser's focus outline: the caret shows the focus. */
const WITHOUT_BOX = { outlineStyle: 'none' } as unknown as TextStyle

const styles = StyleSheet.create({
  field: {
    ...WITHOUT_BOX,
    // Browsers would draw the field below a picture that fills its parent.
    position: 'relative',
    ...FONT_STYLE.SEMI_BOLD,
    color: COLORS.BLACK,
    fontSize: dw(22),
    letterSpacing: dw(-0.72),
    textAlign: 'center',
  },
  // On phones a field grows with its text; browsers have to be told.
  multiline: { fieldSizing: 'content' } as TextStyle,
  empty: FONT_STYLE.ITALIC,
})
