/*
 * Shows the thank-you dialog for a support request and tells the parent when it has gone. The
 * parent decides when it opens, but closing is decided here: the button and the Modal's own
 * onClose both set isClosed, which hides the Modal, and its onModalHide then calls onHide.
 */
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  /**
   * May stay true after the dialog was closed, because isClosed overrules it.
   */
  visible: boolean
  /** Called after the person has closed the dialog. */
  onHide: () => void
}

/** Confirms that the request was sent. */
export function ContactUsThankYouModalComponent({ visible, onHide }: Props) {
  const { bottom } = useSafeAreaInsets()
  // Nothing sets this back to false, so a mounted instance can be shown and closed once.
  const [isClosed, setIsClosed] = useState(false)
  const close = () => setIsClosed(true)
  // The callback is passed on only after a close by the person. Calling onHide straight from close
  // would let the parent navigate away while the Modal is still disappearing.
  return (
    <Modal visible={visible && !isClosed} onClose={close} onModalHide={isClosed ? onHide : undefined}>
      <View style={[styles.sheet, { paddingBottom: bottom + dh(30) }]}>
        <Image source={require('./letter-bg.webp')} style={styles.background} />
        <Image source={require('./letter.webp')} style={styles.letter} />
        <TextComponent role="heading" style={styles.title}>
          {t('MODALS.CONTACT_US_THANK_YOU.TITLE')}
        </TextComponent>
        <TextComponent style={styles.message}>{t('MODALS.CONTACT_US_THANK_YOU.MESSAGE')}</TextComponent>
        <Button size={Button.SIZE.LARGE} title={t('MODALS.CONTACT_US_THANK_YOU.BTN')} onPress={close} />
      </View>
    </Modal>
  )
}

/**
 * The background is a square as wide as the window, fixed to the bottom edge; overflow cuts it off
 * at the rounded corners.
 */
const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    overflow: 'hidden',
    paddingTop: dh(35),
    borderTopLeftRadius: dw(25),
    borderTopRightRadius: dw(25),
    backgroundColor: COLORS.LINEN,
  },
  background: { position: 'absolute', bottom: 0, width: WINDOW.width, height: WINDOW.width },
  letter: { width: dw(140), height: dw(108) },
  title: { ...FONT_STYLE.BOLD, marginTop: dh(15), color: COLORS.SPRUCE, fontSize: dw(28), letterSpacing: dw(-0.72) },
  message: {
    marginTop: dh(8),
    marginBottom: dh(30),
    marginHorizontal: dw(45),
    fontSize: dw(16),
    lineHeight: dw(24),
    letterSpacing: dw(-0.41),
    textAlign: 'center',
  },
})
