/*
 * Shows a confirmation sheet and reports its opening, confirmation and cancellation to analytics.
 * It deletes nothing and keeps no state: the parent controls `visible` and acts in `onDeleteHabit`
 * and `onClose`. The kind of the habit selects the texts, and getEventTarget supplies the event
 * category and ids.
 */
import { memo, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { trackEventCounter } from '@/core/analytics/event-counter'
import { AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { getEventTarget } from '../state/event-target'
import { userHabitIsHabit } from '../state/predicates'
import type { UserHabitMerged } from '../state/records'

type Props = {
  visible?: boolean
  onClose: () => void
  onDeleteHabit?: () => void
  /**
   * Needed even while the modal is hidden, because the event target and the texts are derived from
   * it at each render.
   */
  userHabit: UserHabitMerged
  /** The source for analytics events. */
  source: string
}

/** Explains what is deleted together with a habit and asks for confirmation. */
export const DeleteHabitModal = memo(function DeleteHabitModal(props: Props) {
  const { visible = false, onClose, onDeleteHabit, userHabit, source } = props
  const insets = useSafeAreaInsets()
  const { category, ids } = getEventTarget(userHabit)
  // For a habit, the first message is read from `MODALS.DELETE_HABIT.HABIT.MESSAGE_1`. The title,
  // the third message and the button's text don't depend on the kind.
  const texts = `MODALS.DELETE_HABIT.${userHabitIsHabit(userHabit) ? 'HABIT' : 'ROUTINE'}`
  const events = AE.HABIT_ROUTINE.delete

  // The effect below depends on this function, so it must keep its identity. A plain arrow
  // function would be new at each render and report the opening again while the modal is visible.
  const reportOpening = useLatestCallback(() => trackEvent(category, events.open))
  useEffect(() => {
    if (visible) reportOpening()
  }, [visible, reportOpening])

  // Doesn't call `onClose`, so the parent must hide the modal in `onDeleteHabit`, as HabitMenu
  // does before it passes the deletion on.
  const handleConfirmPress = () => {
    trackEvent(category, events.success, ids)
    // Not awaited, so `onDeleteHabit` is called without waiting for the counter.
    void trackEventCounter(category, AE.COUNTER.delete, { ...ids, category_id: userHabit.category_id, source })
    onDeleteHabit?.()
  }
  // Bound to the button only. The Modal itself gets `onClose` directly, without the cancel event.
  const handleCancelPress = () => {
    trackEvent(category, events.cancel)
    onClose()
  }
  return (
    <Modal visible={visible} onClose={onClose}>
      <SheetPaint source={IMAGES.BG_GRADIENT_BROWN} />
      <View style={[styles.column, { paddingBottom: insets.bottom }]}>
        <TextComponent role="heading" style={styles.title}>
          {t('MODALS.DELETE_HABIT.TITLE')}
        </TextComponent>
        <View style={styles.message}>
          <TextComponent style={[styles.line, styles.strong]}>{t(`${texts}.MESSAGE_1`)}</TextComponent>
          <TextComponent style={styles.line}>
            {t<string>(`${texts}.MESSAGE_2.PART_1`)}
            <TextComponent style={FONT_STYLE.SEMI_BOLD}>{t(`${texts}.MESSAGE_2.PART_2`)}</TextComponent>
            {t<string>(`${texts}.MESSAGE_2.PART_3`)}
          </TextComponent>
          <TextComponent style={[styles.line, styles.strong]}>{t('MODALS.DELETE_HABIT.MESSAGE_3')}</TextComponent>
        </View>
        <Button
          size={Button.SIZE.LARGE}
          title={t('MODALS.DELETE_HABIT.BTN_TITLE')}
          onPress={handleCancelPress}
          throttleWait={1000}
        />
        <TouchableTextComponent
          text={t(`${texts}.ACCEPT_PHRASE`)}
          textStyle={styles.accept}
          style={styles.acceptArea}
          onPress={handleConfirmPress}
        />
      </View>
    </Modal>
  )
})

/**
 * `strong` comes after `line` in the style arrays, so its line height of dw(25) replaces dw(21) to
 * fit the larger font.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: dw(25) },
  title: { ...FONT_STYLE.BOLD, marginTop: dh(30), color: COLORS.SPRUCE, fontSize: dw(22), textAlign: 'center' },
  message: { marginTop: dh(10), marginBottom: dh(15) },
  line: { marginBottom: dh(5), lineHeight: dw(21), textAlign: 'center' },
  strong: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), lineHeight: dw(25) },
  acceptArea: { marginTop: dh(15), marginBottom: dh(25) },
  accept: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.COCOA, fontSize: dw(18) },
})
