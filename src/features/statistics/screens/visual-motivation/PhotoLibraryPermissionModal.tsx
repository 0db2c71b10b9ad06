/*
 * Shows a sheet that explains how to allow access to the photos and offers a button to the phone's
 * settings. The parent owns the visibility, and this component only asks for closing through
 * onClose. That happens when the modal closes itself, when the cancel text is pressed, or when the
 * callback given to usePhoneSettings finds that photos may be saved now.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { usePhoneSettings } from '@/core/app-status/use-phone-settings'
import { t } from '@/core/texts'
import { IS_IOS } from '@/platform/device/os'
import { maySavePhotos } from '@/platform/photos/photos'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { visible?: boolean; onClose: () => void }

/**
 * The common start of the text keys, so the heading is read from
 * 'MODALS.PHOTO_LIBRARY_PERMISSION.TITLE'.
 */
const TEXTS = 'MODALS.PHOTO_LIBRARY_PERMISSION'

/** Explains how to allow access to the photos in the phone's settings. */
export function PhotoLibraryPermissionModal({ visible = false, onClose }: Props) {
  // Added below the cancel text, so that it stays clear of the system's area at the bottom edge of
  // the screen.
  const { bottom } = useSafeAreaInsets()
  const openPhoneSettings = usePhoneSettings(async () => {
    // The permission is only looked up while the sheet is visible. If access is still not allowed,
    // the sheet stays open with its instruction.
    if (visible && (await maySavePhotos())) onClose()
  })
  // The instruction differs by system: iOS gets the key INSTRUCTION, and other platforms get
  // SIMPLE_INSTRUCTION. Both keys have to exist in the texts, because the key is put together at
  // run time.
  return (
    <Modal visible={visible} onClose={onClose}>
      <SheetPaint source={IMAGES.BG_GRADIENT} />
      <View style={[styles.column, { paddingBottom: bottom }]}>
        <TextComponent role="heading" style={styles.title}>
          {t(`${TEXTS}.TITLE`)}
        </TextComponent>
        <TextComponent style={styles.text}>{t(`${TEXTS}.DESCRIPTION`)}</TextComponent>
        <TextComponent style={[styles.text, styles.instruction]}>
          {t(`${TEXTS}.${IS_IOS ? 'INSTRUCTION' : 'SIMPLE_INSTRUCTION'}`)}
        </TextComponent>
        <Button
          size={Button.SIZE.LARGE}
          title={t(`${TEXTS}.CONFIRM`)}
          throttleWait={1000}
          onPress={openPhoneSettings}
        />
        <TouchableTextComponent
          text={t(`${TEXTS}.CANCEL`)}
          textStyle={styles.cancel}
          style={styles.cancelArea}
          onPress={onClose}
        />
      </View>
    </Modal>
  )
}

/**
 * The two touchable parts get their distance from margins here, as the column itself sets only the
 * alignment and the padding at the sides.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: dw(25) },
  title: { ...FONT_STYLE.BOLD, marginTop: dh(30), marginBottom: dh(10), color: COLORS.SPRUCE, fontSize: dw(22) },
  text: { fontSize: dw(18), lineHeight: dw(25), textAlign: 'center' },
  instruction: { marginTop: dh(5), marginBottom: dh(20) },
  cancelArea: { marginTop: dh(15), marginBottom: dh(25) },
  cancel: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.COCOA, fontSize: dw(18) },
})
