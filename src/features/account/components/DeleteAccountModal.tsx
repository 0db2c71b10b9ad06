/*
 * Shows a dialog in which the account can be deleted once the confirmation word has been typed.
 * The typed word and the deleting flag together decide what can be pressed: the word unlocks the
 * Delete button, and the flag locks both buttons and the closing of the dialog until the request
 * has ended. A success is tracked and a failure is shown, and in both cases the dialog then asks
 * its parent to hide it. Visibility itself belongs to the parent.
 */
import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { trackEventDeleteAccount } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { showFailure } from '@/core/backend/show-failure'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { deleteProfile } from '@/features/account/state/sign-out'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { TextInput } from '@/ui/inputs/TextInput'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** The same in every language. */
const CONFIRM_WORD = 'DELETE'

/**
 * The analytics events of this dialog: open, delete, success and cancel.
 */
const { modal } = AE.DELETE_ACCOUNT
const text = (key: string) => t(`MODALS.DELETE_ACCOUNT.${key}`)

type Props = {
  visible: boolean
  /**
   * Called after Cancel, after a close by the Modal itself and after a finished deletion. The
   * parent has to set `visible` to false in it, since nothing here hides the dialog.
   */
  onModalHide?: () => void
}

/** Deletes the account after the person has typed the confirmation word. */
export function DeleteAccountModal({ visible = false, onModalHide }: Props) {
  const dispatch = useAppDispatch()
  const [confirmWord, setConfirmWord] = useState('')
  const [isDeleting, setIsDeleting] = useState(false)
  // The comparison is exact: "delete" or "DELETE " with a space keeps the button disabled.
  // Including the flag prevents a second request while the first is running.
  const canDelete = confirmWord === CONFIRM_WORD && !isDeleting

  // Depends on `visible`, so that an opening is counted once and not again with each typed letter.
  useEffect(() => {
    if (visible) trackEventDeleteAccount(modal.open)
  }, [visible])

  // The flag is set before the request is sent, so the ways out are locked while it runs.
  const deleteAccount = async () => {
    trackEventDeleteAccount(modal.delete)
    setIsDeleting(true)
    const success = () => trackEventDeleteAccount(modal.success)
    // `showFailure` is the second argument of `then`, so it handles a rejected deletion and the
    // await goes on normally. The two lines below therefore run after a failure too.
    await dispatch(deleteProfile()).then(success, showFailure)
    // The component may stay mounted while it is hidden. Without this reset, its next opening
    // would still have both buttons disabled.
    setIsDeleting(false)
    onModalHide?.()
  }
  // Belongs to the Cancel button. A close by the Modal goes straight to `onModalHide` and sends no
  // cancel event.
  const cancel = () => {
    trackEventDeleteAccount(modal.cancel)
    onModalHide?.()
  }

  // During the deletion the loader takes the place of the Delete button's title. The accessibility
  // label keeps the button's name for screen readers, as the visible title is then empty.
  return (
    // Nobody may believe that a deletion under way was cancelled.
    <Modal visible={visible} onClose={isDeleting ? undefined : onModalHide}>
      <View style={styles.background}>
        <Image source={IMAGES.BG_GRADIENT_BROWN_MEDIUM} style={styles.picture} />
      </View>
      <TextComponent role="heading" style={styles.title}>
        {text('TITLE')}
      </TextComponent>
      <TextComponent style={[styles.text, styles.bold]}>{text('ATTENTION_TEXT')}</TextComponent>
      <TextComponent style={styles.text}>{text('TEXT_1')}</TextComponent>
      <TextComponent style={styles.text}>
        {`${text('PLEASE')} `}
        <TextComponent style={styles.word}>{CONFIRM_WORD}</TextComponent>
        {` ${text('CONFIRM')}`}
      </TextComponent>
      <TextInput
        value={confirmWord}
        onChangeText={setConfirmWord}
        placeholder={text('PLACEHOLDER')}
        placeholderTextColor={COLORS.BLACK}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.field}
      />
      <View style={styles.buttons}>
        <Button
          size={Button.SIZE.LARGE}
          title={isDeleting ? '' : text('BUTTONS.DELETE')}
          accessibilityLabel={text('BUTTONS.DELETE')}
          InnerComponent={isDeleting && <DoubleBounceLoader size={dw(24)} color={COLORS.MUSHROOM} />}
          onPress={() => void deleteAccount()}
          disabled={!canDelete}
          style={[styles.button, styles.delete, !canDelete && styles.disabled]}
          styleTitle={canDelete ? styles.deleteTitle : styles.disabledTitle}
        />
        <Button
          size={Button.SIZE.LARGE}
          title={text('BUTTONS.CANCEL')}
          onPress={cancel}
          disabled={isDeleting}
          style={[styles.button, isDeleting && styles.disabled]}
          styleTitle={isDeleting && styles.disabledTitle}
        />
      </View>
    </Modal>
  )
}

/**
 * The background fills the dialog and clips the picture to its rounded top corners, while
 * `flex-end` keeps the picture at the bottom whatever the dialog's height.
 */
const styles = StyleSheet.create({
  background: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderTopLeftRadius: dh(25),
    borderTopRightRadius: dh(25),
  },
  picture: { width: '100%', height: dw(330) },
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dh(35),
    marginBottom: dh(10),
    color: COLORS.SPRUCE,
    fontSize: dw(22),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  text: {
    marginHorizontal: dw(30),
    marginTop: dh(8),
    fontSize: dw(16),
    lineHeight: dw(24),
    letterSpacing: dw(-0.41),
    textAlign: 'center',
  },
  bold: FONT_STYLE.BOLD,
  word: { ...FONT_STYLE.BOLD, fontSize: dw(16) },
  field: {
    height: dw(50),
    marginTop: dh(20),
    marginHorizontal: dw(30),
    paddingHorizontal: dw(20),
    borderRadius: dw(25),
    backgroundColor: COLORS.WHITE,
    fontSize: dw(16),
    letterSpacing: dw(-0.41),
    textAlign: 'left',
  },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: dh(25),
    marginBottom: dh(40) + BOTTOM_OFFSET,
    paddingHorizontal: dw(44),
  },
  button: { flexShrink: 1, minWidth: dw(135), marginHorizontal: 0 },
  delete: { backgroundColor: COLORS.WHITE },
  deleteTitle: { color: COLORS.SPRUCE },
  disabled: { backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  disabledTitle: { color: COLORS.MUSHROOM },
})
