/*
 * Shows three steps for allowing notifications and a button that leads to the phone's settings.
 * The dialog keeps no state: the parent controls `visible` and learns through the callbacks what
 * happened. After a visit to the settings the current permissions are read and passed to the
 * parent, which decides what follows.
 */
import { Image, StyleSheet, View } from 'react-native'
import { usePhoneSettings } from '@/core/app-status/use-phone-settings'
import { t } from '@/core/texts'
import { IS_ANDROID } from '@/platform/device/os'
import { getNotificationPermissions } from '@/platform/notifications/permissions'
import type { NotificationPermissions } from '@/platform/notifications/types'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'

/**
 * Dismissing the dialog and declining it are reported separately, so the parent can treat them
 * differently. Neither callback hides the dialog by itself; the parent has to set `visible` to
 * false.
 */
type Props = {
  visible?: boolean
  /** Called on a swipe down or a press outside. */
  onClose: () => void
  /** Called on "No, thanks". */
  onClosePress: () => void
  /** Called when the person returns from the phone's settings. */
  onConfirmPress: (permissions: NotificationPermissions) => void
  /** Called after the dialog has closed. */
  onModalHide?: () => void
}

/** Explains how to allow notifications in the phone's settings. */
export function NotificationPermissionsModal({
  visible = false,
  onClose,
  onClosePress,
  onConfirmPress,
  onModalHide,
}: Props) {
  // This callback doesn't run on the press but on the way back from the settings.
  const openPhoneSettings = usePhoneSettings(async () => {
    // The permissions are read at this point because the person may just have changed them. A
    // return while the dialog is hidden reports nothing.
    if (visible) onConfirmPress(await getNotificationPermissions())
  })

  // The background picture comes first and is positioned absolutely, so the body is drawn over it
  // and alone determines the height.
  return (
    <Modal visible={visible} onClose={onClose} onModalHide={onModalHide}>
      <Image source={require('./permission-bg.webp')} style={styles.background} />
      <View style={styles.body}>
        <TitleComponent style={styles.title}>{t('MODALS.NOTIFICATION_PERMISSIONS.TITLE')}</TitleComponent>
        <Step number={1} text={t('MODALS.NOTIFICATION_PERMISSIONS.STEP_1')} />
        <Step number={2} text={t(`MODALS.NOTIFICATION_PERMISSIONS.STEP_2${IS_ANDROID ? '_ANDROID' : ''}`)} />
        <Image source={require('./permission-instruction.webp')} style={styles.instruction} />
        <Step number={3} text={t('MODALS.NOTIFICATION_PERMISSIONS.STEP_3')} />
        <Button
          size={Button.SIZE.LARGE}
          title={t('MODALS.NOTIFICATION_PERMISSIONS.BTN_TITLE')}
          throttleWait={1000}
          onPress={openPhoneSettings}
          style={styles.button}
        />
        <TouchableTextComponent
          text={t('MODALS.NOTIFICATION_PERMISSIONS.CANCEL')}
          textStyle={styles.cancel}
          hitSlop={HIT_SLOP_15}
          onPress={onClosePress}
        />
      </View>
    </Modal>
  )
}

/**
 * The number has a fixed width and the text takes the rest, so the texts of the steps start at the
 * same edge and long ones wrap beside the number.
 */
const Step = ({ number, text }: { number: number; text: string }) => (
  <View style={styles.step}>
    <TextComponent style={styles.number}>{`${number}.`}</TextComponent>
    <TextComponent style={styles.text}>{text}</TextComponent>
  </View>
)

/**
 * The background is stretched between its top offset and the lower edge, so it adapts to texts of
 * different length. Number and text differ in font size, 20 and 18, but share a line height, which
 * keeps the number level with the first line of its text.
 */
const styles = StyleSheet.create({
  background: {
    position: 'absolute',
    top: dh(150),
    bottom: 0,
    width: '100%',
    // Overrides the picture's own height.
    height: 'auto',
    resizeMode: 'stretch',
  },
  body: {
    alignItems: 'center',
    paddingTop: dh(24),
    paddingHorizontal: dw(30),
    paddingBottom: dh(18) + BOTTOM_OFFSET,
  },
  title: {
    ...FONT_STYLE.BOLD,
    marginBottom: dh(16),
    fontSize: dw(22),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  step: { flexDirection: 'row', alignSelf: 'stretch', marginBottom: dh(10) },
  number: { ...FONT_STYLE.SEMI_BOLD, width: dw(26), fontSize: dw(20), lineHeight: dw(28.08) },
  text: { flex: 1, fontSize: dw(18), lineHeight: dw(28.08) },
  instruction: { width: dw(250), height: dw(100), marginBottom: dh(8), resizeMode: 'contain' },
  button: { marginTop: dh(8) },
  cancel: { marginTop: dh(18), color: COLORS.COCOA },
})
