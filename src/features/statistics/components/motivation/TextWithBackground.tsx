/*
 * Shows a motivation text either as a growing input or as plain text, in the same style for both.
 * The background is no view of its own but a dark shadow around the letters. The parent owns the
 * text: edits go out through onChangeText and come back as a prop.
 */
import { memo, type Ref } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { TextInput, type TextInputHandle } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  /** The field, while the text is editable. */
  ref?: Ref<TextInputHandle>
  /**
   * When empty, the placeholder is shown in both modes, in italics.
   */
  text?: string
  /** One of `FONT_STYLE`. */
  fontStyle?: TextStyle
  editable?: boolean
  onChangeText?: (text: string) => void
  /** The return key submits the text instead of adding a line. */
  preventEnter?: boolean
  hasLengthLimit?: boolean
  /**
   * Has an effect only together with hasLengthLimit.
   */
  lengthLimit?: number
  style?: StyleProp<ViewStyle>
}

/** A text with a background that makes it readable on any picture. */
export const TextWithBackground = memo(function TextWithBackground({
  ref,
  text = '',
  fontStyle = FONT_STYLE.REGULAR,
  editable = true,
  onChangeText,
  preventEnter = false,
  hasLengthLimit = false,
  lengthLimit = TEXT_LIMITS.VISUAL_MOTIVATION,
  style,
}: Props) {
  // Pasted text can bring line breaks even when the return key submits. Each break becomes one
  // space together with the blanks around it, so "one \n\n two" turns into "one two".
  const change = (value: string) => onChangeText?.(preventEnter ? value.replace(/\s*\n\s*/g, ' ') : value)
  const placeholder = t<string>('VISUAL_MOTIVATION.PLACEHOLDER')
  // Later styles win, so the italic style has to come after fontStyle to show on an empty text.
  const look = [styles.text, fontStyle, !text && FONT_STYLE.ITALIC]
  return (
    <View style={style}>
      {editable ? (
        <TextInput
          ref={ref}
          multiline
          scrollEnabled={false}
          submitBehavior={preventEnter ? 'blurAndSubmit' : 'newline'}
          maxLength={hasLengthLimit ? lengthLimit : undefined}
          value={text}
          placeholder={placeholder}
          placeholderTextColor={COLORS.WHITE}
          onChangeText={change}
          style={look}
        />
      ) : (
        <TextComponent style={look}>{text || placeholder}</TextComponent>
      )}
    </View>
  )
})

/**
 * No padding, so that the input doesn't add its platform default and shift the text against the
 * read-only version.
 */
const styles = StyleSheet.create({
  text: {
    padding: 0,
    color: COLORS.WHITE,
    fontSize: dw(21),
    lineHeight: dw(35),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
    textShadowColor: getColorAlpha(COLORS.PROPER_BLACK, 0.8),
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
})
