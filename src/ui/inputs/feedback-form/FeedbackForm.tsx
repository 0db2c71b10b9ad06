import { memo, useState } from 'react'
import { Keyboard, Pressable, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { uiKitI18n } from '@/core/texts/ui-kit-texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { showNotificationError } from '@/ui/dialogs/banner'
import { TextInput } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { FIELD_FONT_SIZE, FONT_STYLE } from '@/ui/theme/fonts'
import { inputTextValidate } from './feedback-text'
import { sendMail } from './send-mail'

type Props = {
  /** Who receives the feedback. */
  email: string
  appName: string
  /** Added below the text in the mail, for example data of the device. */
  otherInfo: string
  style?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
  buttonTitleStyle?: StyleProp<TextStyle>
}

const text = (key: string) => uiKitI18n._t(`FEEDBACK_FORM.${key}`)

/** A form for feedback, which is sent by the person's own mail app. Its sizes do not scale with the screen. */
export const FeedbackForm = memo(function FeedbackForm(props: Props) {
  const { email, appName, otherInfo, style, buttonStyle, buttonTitleStyle } = props
  const [value, setValue] = useState('')
  const [isTouched, setIsTouched] = useState(false)
  const [isSent, setIsSent] = useState(false)
  const isWrong = isTouched && !inputTextValidate(value)

  const type = (typed: string) => {
    setValue(typed)
    setIsTouched(true)
  }
  const send = async () => {
    setIsTouched(true)
    if (!inputTextValidate(value)) return
    const hasMail = await sendMail(email, appName, value, otherInfo)
    setIsSent(hasMail)
    if (!hasMail) showNotificationError({ text: t('CONTACT_US.NOT_SENT', { email }) })
  }
  if (isSent) {
    return (
      <TextComponent style={[styles.block, styles.thanks, style as TextStyle]}>{text('THANK_YOU_TEXT')}</TextComponent>
    )
  }
  return (
    <Pressable accessible={false} onPress={Keyboard.dismiss} style={[styles.block, style]}>
      <TextComponent style={styles.title}>{text('TITLE')}</TextComponent>
      <TextInput
        multiline
        value={value}
        onChangeText={type}
        placeholder={text('PLACEHOLDER')}
        placeholderTextColor={COLORS.GRAY}
        style={[styles.field, isWrong && styles.fieldWrong]}
      />
      <TouchableComponent onPress={send} disableOnPromise style={[styles.button, buttonStyle]}>
        <TextComponent style={[styles.buttonTitle, buttonTitleStyle]}>{text('BUTTON_TITLE')}</TextComponent>
      </TouchableComponent>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  block: { alignItems: 'center', width: '100%', padding: 20, backgroundColor: COLORS.GALLERY },
  thanks: { paddingVertical: 60, textAlign: 'center' },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: 16, textAlign: 'center' },
  field: {
    ...FONT_STYLE.REGULAR,
    width: '100%',
    minHeight: 90,
    marginVertical: 15,
    padding: 10,
    borderWidth: 1,
    borderColor: COLORS.GRAY_LIGHT,
    backgroundColor: COLORS.WHITE,
    fontSize: FIELD_FONT_SIZE,
    letterSpacing: 0,
    textAlign: 'left',
    textAlignVertical: 'top',
  },
  fieldWrong: { borderColor: COLORS.RED },
  button: { paddingVertical: 10, paddingHorizontal: 40, borderRadius: 20, backgroundColor: COLORS.BLUE_GREEN },
  buttonTitle: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, fontSize: 16 },
})
