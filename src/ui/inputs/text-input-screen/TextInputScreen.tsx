/*
 * Shows one multiline field and ends in one of two ways, both handled by `useTextResult`: `submit`
 * passes the text to `finish`, while closing goes through `close` to `leave`. Closing asks first
 * if there is text that would be lost. A refused text keeps the screen open with an error banner,
 * and the field must then be released for another attempt.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { TextInputParams } from '@/core/navigation/route-params'
import { t } from '@/core/texts'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { DoneButton } from '@/ui/buttons/DoneButton'
import { hideNotificationError, showNotificationError } from '@/ui/dialogs/banner'
import { ExitModal, type ExitModalAction } from '@/ui/dialogs/ExitModal'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { useBackButton } from '@/ui/screens/use-back-button'
import { dw } from '@/ui/theme/dimensions'
import { LARGEST_READING_ZOOM } from '@/ui/theme/fonts'
import { TextContainer, type TextContainerHandle, type TextSubmission } from '../TextContainer'
import { useTextResult } from './use-text-result'

type Props = { route: { name: string; params?: TextInputParams } }

/**
 * Asks for one text, for example the answer to a question of the journal, and returns it to the screen that opened it.
 */
export function TextInputScreen({ route: { name, params = {} } }: Props) {
  // The field is filled with `draft ?? value`, so even an empty draft wins over the saved value.
  // `value` remains the text that `close` compares with.
  const { title, hint, value, draft, maxLength, isReflection, additionalParamsForAnalytics, onTyped } = params
  const container = useRef<TextContainerHandle>(null)
  const isFocused = useIsScreenFocused()
  const [isAsking, setIsAsking] = useState(false)
  const { finish, leave } = useTextResult(name, params)

  const begin = useLatestCallback(() => {
    if (isReflection) trackEvent(AC.CONTENT, AE.CONTENT.reflection.question, { ...additionalParamsForAnalytics })
  })
  // Runs when the screen gains the focus, not just when it mounts, so returning to it reports the
  // question again.
  useEffect(() => {
    if (isFocused) begin()
  }, [isFocused, begin])

  // The answer is reported before it is saved, so an attempt that fails and its repetition are two
  // events.
  const submit = async ({ value: text }: TextSubmission) => {
    if (isReflection) {
      const event = { ...additionalParamsForAnalytics, char_number: text.length }
      trackEvent(AC.CONTENT, AE.CONTENT.reflection.answer, event)
    }
    // Removes the banner of an earlier failure before the new attempt.
    hideNotificationError()
    if (await finish(text)) return
    // After Done the container ignores further presses until this call. Without it, a text that
    // failed to save could not be sent again.
    container.current?.allowSubmission()
    showNotificationError({ text: t('REFLECTION.REFL_FEED.NOT_SAVED') })
  }

  const close = () => {
    const text = container.current?.getInputValue() ?? ''
    // Compares with the saved value, not with the draft: with value "Rain" and draft "Rain and" it
    // asks, while "Rain" or blanks leave at once.
    if (text.trim() && text !== value) setIsAsking(true)
    else leave()
  }
  useBackButton(close)

  // Runs when the dialog has gone, as `onModalHide`. Both buttons merely hide it, and the action
  // passed here decides whether the screen is left, so navigation does not start under an open
  // dialog.
  const goOn = ({ action }: { action: ExitModalAction }) => {
    if (action === ExitModal.ACTIONS.ACCEPT) leave()
  }
  const hideQuestion = () => setIsAsking(false)

  return (
    <ScreenFrame hasBack={false} onClosePress={close}>
      <TextContainer
        ref={container}
        multiline
        ButtonType={DoneButton}
        placeholder={hint}
        inputStyle={styles.text}
        maxFontSizeMultiplier={LARGEST_READING_ZOOM}
        onNext={submit}
        value={draft ?? value}
        title={title}
        maxLength={maxLength}
        isFocused={isFocused}
        onTyped={onTyped}
      />
      <ExitModal visible={isAsking} onAccept={hideQuestion} onCancel={hideQuestion} onModalHide={goOn} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: dw(35), fontSize: dw(18), letterSpacing: dw(-0.46), textAlign: 'left' },
})
