/*
 * Renders the support request form and connects it to useRequestForm, which holds the field
 * values, the checks and the sending phase. The text fields read from form.request and write back
 * through form.change, while the refs only move the focus from one field to the next. Pressing the
 * button runs form.send, and once the hook reports isSent the thank-you dialog opens over the
 * form. Navigation goes back only after that dialog has been hidden, so the screen stays mounted,
 * with its text fields and button locked, until then.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { navigationService } from '@/core/navigation/navigation-service'
import { t } from '@/core/texts'
import { REQUEST_CATEGORIES } from '@/features/profile/state/send-request'
import { afterTransitions } from '@/platform/app-life/transitions'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { Button } from '@/ui/buttons/Button'
import { HEADER_SMALL_HEIGHT } from '@/ui/headers/header-heights'
import { HeaderScrollableSmallComponent } from '@/ui/headers/HeaderScrollableSmallComponent'
import { CustomDropDown } from '@/ui/inputs/CustomDropDown'
import { AboveKeyboard, FormScrollView } from '@/ui/inputs/keyboard'
import type { TextInputHandle } from '@/ui/inputs/TextInput'
import { TextInputAdvancedComponent } from '@/ui/inputs/TextInputAdvancedComponent'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { ContactUsThankYouModalComponent } from './ContactUsThankYouModalComponent'
import { useRequestForm } from './use-request-form'

/** The form for support requests. */
export function ContactUsScreenComponent() {
  const { top, bottom } = useSafeAreaInsets()
  // The initialiser function runs once, so one Animated.Value lasts as long as the screen. The
  // scroll view and the header get the same object, which is what lets the header react to
  // scrolling.
  const [scroll] = useState(() => new Animated.Value(0))
  const form = useRequestForm()
  // The return key walks through these in order: name, mail, subject, body. The category drop-down
  // between mail and subject has no ref and is passed over, which does no harm to sending because
  // isIncomplete doesn't look at the category.
  const nameField = useRef<TextInputHandle>(null)
  const mailField = useRef<TextInputHandle>(null)
  const subjectField = useRef<TextInputHandle>(null)
  const bodyField = useRef<TextInputHandle>(null)

  // Focus after the transition, otherwise the keyboard would disturb it.
  useEffect(() => afterTransitions(() => nameField.current?.focus()), [])

  // Delayed, because the same key press would also insert a new line there.
  const goToBody = () => void setTimeout(() => bodyField.current?.focus(), 16)

  // False while sending and after success, so the text on screen can't drift from the request that
  // was sent. A failure returns the hook to its writing phase, which makes the fields editable
  // again with their text intact.
  const isEditable = !form.isLocked
  // The header and the button are siblings that come after the scroll view, not parts of it, so
  // the content needs padding to stay clear of them: the top inset plus the header's height plus
  // dw(12) above, and the bottom inset plus dw(85) below. The button is disabled both when
  // incomplete and when locked, but turns pale only when incomplete. During sending its title is
  // an empty string to make way for the loader, and the accessibility label keeps its name for
  // screen readers.
  return (
    <View style={styles.screen}>
      <Image source={IMAGES.BG_TODAY} style={styles.background} />
      <FormScrollView
        scroll={scroll}
        contentContainerStyle={[
          styles.form,
          { paddingTop: top + HEADER_SMALL_HEIGHT + dw(12), paddingBottom: bottom + dw(85) },
        ]}
      >
        <TextInputAdvancedComponent
          inputRef={nameField}
          value={form.request.name}
          onChangeValue={form.change('name')}
          onSubmitEditing={() => mailField.current?.focus()}
          title={t('CONTACT_US.NAME')}
          placeholder={t('CONTACT_US.NAME_PLACEHOLDER')}
          editable={isEditable}
          autoComplete="name"
          textContentType="name"
          spellCheck={false}
          returnKeyType="next"
          submitBehavior="submit"
        />
        <TextInputAdvancedComponent
          inputRef={mailField}
          value={form.request.mail}
          onChangeValue={form.change('mail')}
          onSubmitEditing={() => subjectField.current?.focus()}
          title={t('CONTACT_US.EMAIL')}
          placeholder={t('CONTACT_US.EMAIL_PLACEHOLDER')}
          isError={form.isEmailWrong}
          textError={t('CONTACT_US.EMAIL_ERROR')}
          style={styles.mail}
          editable={isEditable}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          textContentType="emailAddress"
          spellCheck={false}
          returnKeyType="next"
          submitBehavior="submit"
        />
        <CustomDropDown
          items={REQUEST_CATEGORIES.map(value => ({ value, label: t(value) }))}
          title={t('CONTACT_US.CATEGORY.TITLE')}
          placeholder={t('CONTACT_US.CATEGORY.PLACEHOLDER')}
          onChangeValue={form.change('category')}
        />
        <TextInputAdvancedComponent
          inputRef={subjectField}
          value={form.request.subject}
          onChangeValue={form.change('subject')}
          onSubmitEditing={goToBody}
          title={t('CONTACT_US.SUBJECT')}
          placeholder={t('CONTACT_US.SUBJECT_PLACEHOLDER')}
          editable={isEditable}
          returnKeyType="next"
          submitBehavior="submit"
        />
        <TextInputAdvancedComponent
          inputRef={bodyField}
          value={form.request.body}
          onChangeValue={form.change('body')}
          title={t('CONTACT_US.MESSAGE')}
          placeholder={t('CONTACT_US.MESSAGE_PLACEHOLDER')}
          editable={isEditable}
          multiline
          numberOfLines={3}
        />
      </FormScrollView>
      <HeaderScrollableSmallComponent
        title={t('CONTACT_US.TITLE')}
        bg={IMAGES.BG_TODAY}
        scrollValue={scroll}
        onBackPress={navigationService.goBack}
      />
      <AboveKeyboard>
        <Button
          size={Button.SIZE.LARGE}
          title={form.isSending ? '' : t('CONTACT_US.SUBMIT')}
          accessibilityLabel={t('CONTACT_US.SUBMIT')}
          InnerComponent={form.isSending && <DoubleBounceLoader size={dw(24)} />}
          onPress={form.send}
          disabled={form.isIncomplete || form.isLocked}
          style={[styles.submit, form.isIncomplete && styles.submitPale]}
          styleTitle={form.isIncomplete && styles.submitTitlePale}
        />
      </AboveKeyboard>
      <ContactUsThankYouModalComponent visible={form.isSent} onHide={navigationService.goBack} />
    </View>
  )
}

/**
 * The gap already puts dw(20) between neighbouring fields, and the margin of the mail field comes
 * on top of it, so the category starts dw(20) plus dw(8) below. The two pale styles depend on the
 * same flag and must change together to keep the title readable on its background.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  // Has the window's height, so that it doesn't move when the keyboard opens.
  background: { position: 'absolute', width: WINDOW.width, height: WINDOW.height },
  form: { gap: dw(20), paddingHorizontal: dw(15) },
  // Room for the error message below the field.
  mail: { marginBottom: dw(8) },
  submit: { alignSelf: 'center', marginBottom: dw(15) },
  submitPale: { backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  // Paler text would be illegible.
  submitTitlePale: { color: COLORS.MUSHROOM },
})
