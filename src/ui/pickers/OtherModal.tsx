import { memo, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { NextButton } from '@/ui/buttons/NextButton'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { CharactersLeft } from '@/ui/inputs/CharactersLeft'
import { TextInput, type TextInputHandle } from '@/ui/inputs/TextInput'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HorizontalList } from './HorizontalList'

/** An answer that a person has written. The id tells it from the answers of a list. */
type OtherVariant = { id: -1; title: string }

type Props = {
  visible: boolean
  /** Called to close the sheet. */
  onHide: () => void
  /** Called when the sheet has closed. */
  onHidden?: () => void
  /** The longest text. */
  limit?: number
  /** Keys of texts. */
  modalInfo: { i18nTitle: string; i18nPlaceholder: string }
  /** Suggestions, filtered by the typed text. */
  hints?: readonly string[]
  /** Called at most once while the sheet is open, and never with an empty text. */
  onPressOtherVariant: (variant: OtherVariant) => void
}

const DEFAULT_LIMIT = 40
const NO_HINTS: readonly string[] = []

/** A sheet in which people write an answer of their own. */
export const OtherModal = memo(function OtherModal(props: Props) {
  const { visible, onHide, onHidden, limit = DEFAULT_LIMIT, modalInfo, hints = NO_HINTS, onPressOtherVariant } = props
  const input = useRef<TextInputHandle>(null)
  const hasAnswered = useRef(false)
  const [text, setText] = useState('')
  const matching = useMemo(() => {
    const typed = text.toLowerCase()
    return hints.filter(hint => hint.toLowerCase().includes(typed))
  }, [hints, text])

  const handleHidden = () => {
    // Another screen may cover the sheet for a while, such as that of a tapped reminder.
    if (visible) return
    hasAnswered.current = false
    setText('')
    onHidden?.()
  }
  const answer = (title: string) => {
    if (hasAnswered.current || !title.trim()) return
    hasAnswered.current = true
    onPressOtherVariant({ id: -1, title })
  }
  return (
    <Modal
      visible={visible}
      fogging={false}
      canHiddenOnBackdropPress={false}
      onClose={onHide}
      onModalShow={() => input.current?.focus()}
      onModalHide={handleHidden}
    >
      <SheetPaint source={IMAGES.BG_GRADIENT_CHOICE} />
      <View style={styles.content}>
        <TextComponent role="heading" style={styles.title}>
          {t(modalInfo.i18nTitle)}
        </TextComponent>
        <CloseButton onPress={onHide} style={styles.close} />
        <TextInput
          ref={input}
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => answer(text)}
          placeholder={t(modalInfo.i18nPlaceholder)}
          maxLength={limit}
          multiline
          // The first is for phones, the second for browsers.
          submitBehavior="submit"
          blurOnSubmit
          returnKeyType="next"
          autoComplete="off"
          autoCorrect={false}
          style={styles.input}
        />
        <CharactersLeft count={limit - text.trim().length} style={styles.counter} />
        {matching.length ? (
          <HorizontalList
            data={matching}
            onPress={answer}
            keyboardShouldPersistTaps="always"
            style={styles.hints}
            contentContainerStyle={styles.hintsContent}
          />
        ) : null}
        {text.trim() ? <NextButton onPress={() => answer(text)} style={styles.next} /> : null}
      </View>
    </Modal>
  )
})

const styles = StyleSheet.create({
  content: { height: dh(318), paddingHorizontal: dw(25), paddingTop: dh(32) },
  title: {
    ...FONT_STYLE.BOLD,
    alignSelf: 'center',
    width: '73%',
    color: COLORS.SPRUCE,
    fontSize: dw(22),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  close: { position: 'absolute', top: dw(14), right: dw(9) },
  input: {
    maxHeight: dh(120),
    marginTop: dh(24),
    // Slanted letters reach beyond their line, and the field would clip them.
    marginHorizontal: -dw(5),
    paddingVertical: 0,
    paddingHorizontal: dw(5),
    fontSize: dw(18),
    lineHeight: dw(26),
    letterSpacing: dw(-0.46),
    textAlign: 'left',
  },
  counter: { marginTop: dh(8), color: COLORS.COCOA, textAlign: 'right' },
  hints: { position: 'absolute', right: 0, bottom: dh(20), left: 0 },
  hintsContent: { paddingRight: dw(96), paddingLeft: dw(20) },
  next: { position: 'absolute', right: 0, bottom: 0 },
})
