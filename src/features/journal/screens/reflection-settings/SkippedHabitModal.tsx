/*
 * Puts a yes-or-no question about one day into a modal with a gradient, a picture, a title and two
 * buttons. The component keeps no state: the visibility and the day come in as props, and an
 * answer or a wish to close only goes out through its callback. Nothing here hides the modal after
 * an answer, so the owner has to change `visible` itself.
 */
import { Image, StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/**
 * A null `date` leaves the place of the day in the message empty instead of being formatted, so
 * the modal can be rendered before a day is known.
 */
type Props = {
  visible: boolean
  /** The day on which nothing was checked off. */
  date: Date | null
  onYes: () => void
  onNo: () => void
  onClose: () => void
}

/** Asks whether a habit was skipped or just not checked off. */
export function SkippedHabitModal({ visible, date, onYes, onNo, onClose }: Props) {
  const texts = 'MODALS.SKIPPED_HABIT'
  // Both buttons are built from one name that picks two texts: 'BTN_YES' reads
  // MODALS.SKIPPED_HABIT.BTN_YES for the title and MODALS.SKIPPED_HABIT.BTN_YES_MESSAGE for the
  // message. Another answer would need both keys.
  const answer = (name: string, onPress: () => void) => (
    <Button
      size={Button.SIZE.LARGE}
      title={t(`${texts}.${name}`)}
      message={t(`${texts}.${name}_MESSAGE`)}
      onPress={onPress}
      style={styles.button}
    />
  )
  return (
    <Modal visible={visible} onClose={onClose} foggingColor={COLORS.SLATE}>
      <SheetPaint source={IMAGES.BG_GRADIENT_GREEN} />
      <Image source={require('./calm.webp')} style={styles.picture} />
      <TextComponent role="heading" style={styles.title}>
        {t(`${texts}.TITLE`)}
      </TextComponent>
      <TextComponent style={styles.message}>
        {t(`${texts}.MESSAGE`, { date: date ? formatDate(date, 'MMM DD') : '' })}
      </TextComponent>
      <View style={styles.buttons}>
        {answer('BTN_YES', onYes)}
        {answer('BTN_NO', onNo)}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: dw(180), height: dw(108), marginTop: dh(16) },
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dh(8),
    color: COLORS.SPRUCE,
    fontSize: dw(26),
    letterSpacing: dw(-0.67),
    textAlign: 'center',
  },
  message: {
    ...FONT_STYLE.SEMI_BOLD,
    marginTop: dh(12),
    marginHorizontal: dw(30),
    fontSize: dw(17),
    lineHeight: dw(25),
    letterSpacing: dw(-0.44),
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: dw(15), marginTop: dh(44), marginBottom: dh(34) },
  button: { width: dw(165), minWidth: 0, marginHorizontal: 0 },
})
