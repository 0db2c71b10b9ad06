import { useState, type Ref } from 'react'
import {
  Image,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FIELD_FONT_SIZE, FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { FieldTitle } from './FieldTitle'
import { TextInput, type TextInputHandle } from './TextInput'

type PassedOn =
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'autoFocus'
  | 'caretHidden'
  | 'dataDetectorTypes'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'onSubmitEditing'
  | 'passwordRules'
  | 'placeholder'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'spellCheck'
  | 'submitBehavior'
  | 'textContentType'

type Props = Pick<TextInputProps, PassedOn> & {
  value: string
  onChangeValue: (text: string) => void
  title?: string
  placeholderTextColor?: string
  /** The value is invalid. The error is shown after the field has lost focus, until the value is valid. */
  isError?: boolean
  textError?: string
  iconError?: Picture | null
  focusColor?: string
  errorColor?: string
  multiline?: boolean
  /** The least height of a multiline field, in lines. */
  numberOfLines?: number
  inputRef?: Ref<TextInputHandle>
  style?: StyleProp<ViewStyle>
  styleTitle?: StyleProp<TextStyle>
  styleFrame?: StyleProp<ViewStyle>
  styleInput?: StyleProp<TextStyle>
  styleError?: StyleProp<TextStyle>
  styleIcon?: StyleProp<ImageStyle>
}

/** A field of a form with its label, a frame that shows the focus, and an error message. */
export function TextInputAdvancedComponent({
  value,
  onChangeValue,
  title,
  placeholderTextColor = getColorAlpha(COLORS.BLACK, 0.4),
  isError = false,
  textError,
  iconError = require('./icon-error.png') as Picture,
  focusColor = COLORS.BLUE_GREEN,
  errorColor = COLORS.TERRACOTTA,
  multiline = false,
  numberOfLines = 1,
  inputRef,
  style,
  styleTitle,
  styleFrame,
  styleInput,
  styleError,
  styleIcon,
  ...rest
}: Props) {
  const [isFocused, setIsFocused] = useState(false)
  const [wasLeftWrong, setWasLeftWrong] = useState(false)
  // After a correction the next error is again shown only when the field loses focus.
  if (wasLeftWrong && !isError) setWasLeftWrong(false)
  const isErrorShown = wasLeftWrong && isError
  const hasIcon = isErrorShown && iconError !== null
  const borderColor = isFocused ? focusColor : isErrorShown ? errorColor : COLORS.WHITE

  return (
    <View style={style}>
      {title ? <FieldTitle style={styleTitle}>{title}</FieldTitle> : null}
      <View
        style={[styles.frame, { borderColor }, multiline && { minHeight: dw(15) + dw(24 * numberOfLines) }, styleFrame]}
      >
        <TextInput
          {...rest}
          ref={inputRef}
          value={value}
          onChangeText={onChangeValue}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            setIsFocused(false)
            if (isError) setWasLeftWrong(true)
          }}
          multiline={multiline}
          placeholderTextColor={placeholderTextColor}
          accessibilityLabel={title}
          allowFontScaling={false}
          placeholderStyle={FONT_STYLE.REGULAR}
          style={[styles.input, multiline && styles.inputOfLines, hasIcon && styles.inputBesideIcon, styleInput]}
        />
        {hasIcon && <Image source={iconError} style={[styles.icon, styleIcon]} />}
      </View>
      {isErrorShown && textError ? (
        <TextComponent aria-live="polite" style={[styles.error, styleError]}>
          {textError}
        </TextComponent>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    justifyContent: 'center',
    minHeight: dw(54),
    borderWidth: dw(1),
    borderRadius: dw(10),
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  input: {
    ...FONT_STYLE.REGULAR,
    flexGrow: 1,
    paddingHorizontal: dw(15),
    paddingVertical: 0,
    fontSize: FIELD_FONT_SIZE,
    letterSpacing: 0,
    textAlign: 'left',
    textAlignVertical: 'center',
  },
  inputOfLines: { paddingVertical: dw(13), lineHeight: dw(20), textAlignVertical: 'top' },
  inputBesideIcon: { paddingRight: dw(50) },
  icon: { position: 'absolute', right: dw(15), width: dw(20), height: dw(20) },
  // In the gap below the field, so that nothing moves when it comes and goes.
  error: {
    position: 'absolute',
    top: '100%',
    left: dw(2),
    color: COLORS.TERRACOTTA,
    fontSize: dw(12),
    lineHeight: dw(16),
  },
})
