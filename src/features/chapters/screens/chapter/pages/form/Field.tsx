import type { Ref } from 'react'
import { Image, Keyboard, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextInput } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { Appearing } from '../../../../components/Appearing'
import type { FormField } from './use-answers'

const LINE_HEIGHT = dw(33, true)
/** The same padding in both states, so that nothing moves when a field is opened. */
const ANSWER_PADDING = dw(4)

type Props = FormField & {
  ref?: Ref<View>
  text: string
  isOpen: boolean
  onOpen: () => void
  onChangeText: (text: string) => void
  onFocus: () => void
  onBlur: () => void
  onResize: () => void
}

/** A field of a form: being edited, answered, or empty. */
export function Field(props: Props) {
  const { ref, textBefore, textAfter, isSentence, hint, useForPhoto, text, isOpen, onOpen, onResize } = props
  const { onChangeText, onFocus, onBlur } = props
  const step = isOpen ? 'input' : text.trim() ? 'text' : 'add'
  return (
    <View ref={ref} onLayout={onResize} style={isSentence && styles.sentence}>
      {textBefore ? <TextComponent style={styles.label}>{textBefore}</TextComponent> : null}
      <Appearing key={step}>
        {step === 'input' && (
          <FieldInput
            label={textBefore}
            text={text}
            hint={hint}
            useForPhoto={useForPhoto}
            onChangeText={onChangeText}
            onFocus={onFocus}
            onBlur={onBlur}
          />
        )}
        {step === 'text' && (
          <TouchableComponent onPress={onOpen} accessibilityHint={t('CONTROLS.EDIT')} style={styles.answer}>
            <TextComponent style={styles.text}>{text.trim()}</TextComponent>
            <Image source={require('../../icon-pencil.png')} style={styles.pencil} />
          </TouchableComponent>
        )}
        {step === 'add' && (
          <TouchableTextComponent
            text={t('CHAPTER.FORM.ADD')}
            accessibilityLabel={`${t('CHAPTER.FORM.ADD')}: ${textBefore}`}
            hitSlop={HIT_SLOP_10}
            onPress={onOpen}
            style={styles.add}
            textStyle={styles.addText}
          />
        )}
      </Appearing>
      {textAfter ? <TextComponent style={styles.label}>{textAfter}</TextComponent> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  sentence: { gap: dw(6) },
  label: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(22), lineHeight: LINE_HEIGHT, letterSpacing: dw(-0.57) },
  answer: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', paddingVertical: ANSWER_PADDING },
  text: {
    flexShrink: 1,
    color: COLORS.DARK_AQUA,
    fontSize: dw(20),
    lineHeight: LINE_HEIGHT,
    letterSpacing: dw(-0.51),
  },
  pencil: { width: dw(20), height: dw(20), marginLeft: dw(8) },
  add: { alignSelf: 'flex-start', paddingVertical: ANSWER_PADDING },
  addText: {
    color: COLORS.SPRUCE,
    fontSize: dw(20),
    lineHeight: LINE_HEIGHT,
    letterSpacing: dw(-0.51),
    textDecorationLine: 'underline',
  },
})

type FieldInputProps = {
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
const FieldInput = ({ label, text, hint, useForPhoto, ...events }: FieldInputProps) => (
  <View style={inputStyles.box}>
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
      // Without it browsers add a line break.
      onSubmitEditing={Keyboard.dismiss}
      style={[inputStyles.text, useForPhoto && inputStyles.besideCounter]}
    />
    {useForPhoto ? <TextComponent style={inputStyles.counter}>{LIMIT - text.length}</TextComponent> : null}
  </View>
)

const inputStyles = StyleSheet.create({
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
