import { memo, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { TextInput, type TextInputHandle } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

export type TextWithBackgroundHandle = Pick<TextInputHandle, 'focus' | 'blur'>

type Props = {
  ref?: Ref<TextWithBackgroundHandle>
  text?: string
  /** One of `FONT_STYLE`. */
  fontStyle?: TextStyle
  editable?: boolean
  onChangeText?: (text: string) => void
  /** The return key submits the text instead of adding a line. */
  preventEnter?: boolean
  hasLengthLimit?: boolean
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
  const field = useRef<TextInputHandle>(null)
  const [typed, setTyped] = useState({ from: text, value: text })
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), blur: () => field.current?.blur() }), [])
  if (typed.from !== text) setTyped({ from: text, value: text })

  const change = (changed: string) => {
    const value = preventEnter ? changed.replace(/\s*\n\s*/g, ' ') : changed
    setTyped({ from: text, value })
    onChangeText?.(value)
  }
  const placeholder = t<string>('VISUAL_MOTIVATION.PLACEHOLDER')
  const look = [styles.text, fontStyle, !typed.value && FONT_STYLE.ITALIC]
  return (
    <View style={style}>
      {editable ? (
        <TextInput
          ref={field}
          multiline
          scrollEnabled={false}
          submitBehavior={preventEnter ? 'blurAndSubmit' : 'newline'}
          maxLength={hasLengthLimit ? lengthLimit : undefined}
          value={typed.value}
          placeholder={placeholder}
          placeholderTextColor={COLORS.WHITE}
          onChangeText={change}
          style={look}
        />
      ) : (
        <TextComponent style={look}>{typed.value || placeholder}</TextComponent>
      )}
    </View>
  )
})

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
