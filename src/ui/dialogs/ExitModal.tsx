/*
 * Draws a question with two buttons on a `Modal` and tells the parent how it ended. A button press
 * notes its choice in a ref and calls the parent's callback, but closes nothing by itself: the
 * parent has to set `visible` to false. `Modal` then plays its closing animation and calls back,
 * and only there is the noted choice handed to `onModalHide`.
 */
import { memo, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { Button } from '@/ui/buttons/Button'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { Modal } from './Modal'
import { SheetPaint } from './SheetPaint'

/**
 * `as const` keeps the literal values, so the type below is the union of exactly these strings.
 * Callers reach them as `ExitModal.ACTIONS`.
 */
const ACTIONS = { ACCEPT: 'accept', CANCEL: 'cancel', NONE: 'none' } as const

export type ExitModalAction = (typeof ACTIONS)[keyof typeof ACTIONS]

type Props = {
  visible: boolean
  onAccept?: () => void
  /** Called for the cancel button, and for every other way to close the dialog without accepting. */
  onCancel?: () => void
  /** Called with the button that closed the dialog, or "none" after a swipe, a press beside it or the back button. */
  onModalHide?: (result: { action: ExitModalAction }) => void
  color?: 'GREEN' | 'BROWN'
  /** Keys of texts. */
  title?: string
  message?: string
  btnConfirmText?: string
  btnCancelText?: string
}

function ExitModalView({
  visible,
  onAccept,
  onCancel,
  onModalHide,
  color = 'BROWN',
  title = 'MODALS.EXIT.TITLE',
  message = 'MODALS.EXIT.MESSAGE',
  btnConfirmText = 'MODALS.EXIT.OK',
  btnCancelText = 'MODALS.EXIT.CANCEL',
}: Props) {
  const action = useRef<ExitModalAction>(ACTIONS.NONE)
  // Cleared on opening, not on closing, because the choice is still needed after the closing
  // animation. Without this, a dialog accepted once, opened again and then swiped away would
  // report "accept" instead of "none".
  useEffect(() => {
    if (visible) action.current = ACTIONS.NONE
  }, [visible])

  // Runs during render and returns the press handler, so nothing is noted until the press. Swipes,
  // the backdrop and the back button reach `onCancel` through `onClose` and bypass this, which
  // leaves "none" in place.
  const choose = (chosen: ExitModalAction, report?: () => void) => () => {
    action.current = chosen
    report?.()
  }
  // For brown, `foggingColor` is undefined, which makes the default colour of `Modal` apply.
  const isGreen = color === 'GREEN'
  return (
    <Modal
      visible={visible}
      onClose={onCancel}
      onModalHide={() => onModalHide?.({ action: action.current })}
      foggingColor={isGreen ? COLORS.SLATE : undefined}
    >
      <SheetPaint source={isGreen ? IMAGES.BG_GRADIENT_GREEN : IMAGES.BG_GRADIENT_BROWN} />
      <TextComponent role="heading" style={styles.title}>
        {t(title)}
      </TextComponent>
      <TextComponent style={styles.message}>{t(message)}</TextComponent>
      <View style={styles.buttons}>
        <Button
          size={Button.SIZE.LARGE}
          title={t(btnConfirmText)}
          onPress={choose(ACTIONS.ACCEPT, onAccept)}
          style={[styles.button, styles.confirm]}
          styleTitle={styles.confirmTitle}
        />
        <Button
          size={Button.SIZE.LARGE}
          title={t(btnCancelText)}
          onPress={choose(ACTIONS.CANCEL, onCancel)}
          style={styles.button}
        />
      </View>
    </Modal>
  )
}

/** Asks for confirmation before unsaved changes are lost. */
export const ExitModal = Object.assign(memo(ExitModalView), { ACTIONS })

const styles = StyleSheet.create({
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dh(35),
    marginHorizontal: dw(50),
    color: COLORS.SPRUCE,
    fontSize: dw(22),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  message: {
    marginTop: dh(15),
    marginBottom: dh(54),
    marginHorizontal: dw(50),
    fontSize: dw(18),
    lineHeight: dw(28),
    letterSpacing: dw(-0.46),
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: dh(40), paddingHorizontal: dw(44) },
  button: { flexShrink: 1, minWidth: dw(135), marginHorizontal: 0 },
  confirm: { backgroundColor: COLORS.WHITE },
  confirmTitle: { color: COLORS.SPRUCE },
})
