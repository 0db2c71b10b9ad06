/*
 * Shows a picture, a heading, a text and one button in a modal, over a brown gradient. It keeps no
 * state: the parent decides through `visible`, and both the modal and the button report to the
 * same `onClose`, which has to turn `visible` off.
 */
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/**
 * Without `onClose` the button has nothing to call, and the modal stays until the parent hides it.
 */
type Props = { visible: boolean; onClose?: () => void }

/** Explains why a chapter is still locked. */
export function LockedChapterModal({ visible, onClose }: Props) {
  // The gradient comes before the body, so that it is drawn behind it.
  return (
    <Modal visible={visible} onClose={onClose} foggingColor={COLORS.DARK_TAUPE}>
      <View style={styles.content}>
        <Image source={IMAGES.BG_GRADIENT_BROWN_MEDIUM} style={styles.background} />
      </View>
      <View style={styles.body}>
        <Image source={require('./dont-rush.webp')} style={styles.picture} />
        <TextComponent role="heading" style={styles.title}>
          {t('MODALS.LOCKED_CHAPTER.TITLE')}
        </TextComponent>
        <TextComponent style={styles.text}>{t('MODALS.LOCKED_CHAPTER.DESCRIPTION')}</TextComponent>
        <Button size={Button.SIZE.LARGE} title={t('MODALS.LOCKED_CHAPTER.BUTTON')} onPress={onClose} />
      </View>
    </Modal>
  )
}

/**
 * `content` is out of the layout flow and fills the modal behind `body`. Its `overflow` cuts the
 * picture to the rounded corners.
 */
const styles = StyleSheet.create({
  content: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderTopLeftRadius: dh(25),
    borderTopRightRadius: dh(25),
  },
  background: { width: '100%', height: '100%', resizeMode: 'cover' },
  body: { alignItems: 'center', paddingTop: dh(30), paddingBottom: dh(30) + BOTTOM_OFFSET },
  picture: { width: dw(200), height: dw(150), resizeMode: 'contain' },
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(20), fontSize: dw(28), textAlign: 'center' },
  text: {
    marginTop: dh(12),
    marginBottom: dh(30),
    marginHorizontal: dw(35),
    fontSize: dw(16),
    lineHeight: dw(24),
    textAlign: 'center',
  },
})
