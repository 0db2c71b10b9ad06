/*
 * Draws a modal sheet with a heading, a subtitle and one large button over a gradient picture. It
 * holds no state: the parent decides through `visible` when it shows, and has to set that to false
 * in `onClose`.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/**
 * `onClose` serves both the button and the modal's own way of closing, so it can't tell whether
 * the person pressed the button.
 */
type Props = { visible: boolean; onClose: () => void }

/** Congratulates on a finished course and encourages to keep up the habit. */
export const CourseDoneModal = memo(function CourseDoneModal({ visible, onClose }: Props) {
  return (
    <Modal visible={visible} onClose={onClose}>
      <SheetPaint source={IMAGES.BG_GRADIENT_BROWN} />
      <View style={styles.body}>
        <TextComponent role="heading" style={styles.title}>
          {t('MODALS.COURSE_DONE.TITLE')}
        </TextComponent>
        <TextComponent style={styles.subtitle}>{t('MODALS.COURSE_DONE.SUBTITLE')}</TextComponent>
      </View>
      <Button
        size={Button.SIZE.LARGE}
        title={t('MODALS.COURSE_DONE.BTN_TITLE')}
        onPress={onClose}
        style={styles.button}
      />
    </Modal>
  )
})

/**
 * The button's lower margin adds `BOTTOM_OFFSET` to its own spacing, which keeps it clear of the
 * bottom edge of the screen.
 */
const styles = StyleSheet.create({
  body: { paddingTop: dh(40), paddingHorizontal: dw(30) },
  title: { ...FONT_STYLE.BOLD, fontSize: dw(22), color: COLORS.SPRUCE, textAlign: 'center' },
  subtitle: { marginTop: dh(15), fontSize: dw(18), textAlign: 'center' },
  button: { marginTop: dh(30), marginBottom: dh(40) + BOTTOM_OFFSET },
})
