import { StyleSheet, View } from 'react-native'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { TextInput } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { ANSWER_PADDING, LINE_HEIGHT } from './line-height'

type Props = {
  label: string
  text: string
  hint: string
  useForPhoto: boolean
  onChangeText: (text: string) => void
  onFocus: () => void
  onBlur: () => void
}

const LIMIT = TEXT_LIMITS.FORM_USE_FOR_PHOTO

/** The text input of a field. It grows with the text. */
export const FieldInput = ({ label, text, hint, useForPhoto, ...events }: Props) => (
  <View style={styles.box}>
    <TextInput
      {...events}
      value={text}
      placeholder={hint}
      placeholderTextColor={COLORS.WHITE}
      accessibilityLabel={label || hint}
      maxLength={useForPhoto ? LIMIT : undefined}
      autoFocus
      multiline
      scrollEnabled={false}
      autoCapitalize="none"
      returnKeyType="done"
      blurOnSubmit
      style={[styles.text, useForPhoto && styles.besideCounter]}
    />
    {useForPhoto ? <TextComponent style={styles.counter}>{LIMIT - text.length}</TextComponent> : null}
  </View>
)

const styles = StyleSheet.create({
  box: {
    width: dw(305),
    paddingVertical: ANSWER_PADDING,
    paddingHorizontal: dw(10),
    borderRadius: dh(5),
    backgroundColor: COLORS.GREYISH_TEAL,
  },
  text: { padding: 0, color: COLORS.WHITE, lineHeight: LINE_HEIGHT, letterSpacing: dw(-0.57), textAlign: 'left' },
  besideCounter: { paddingRight: dw(20) },
  counter: {
    position: 'absolute',
    right: 0,
    bottom: ANSWER_PADDING,
    width: dw(30),
    color: COLORS.WHITE,
    fontSize: dw(12),
    lineHeight: LINE_HEIGHT,
    textAlign: 'center',
  },
})
