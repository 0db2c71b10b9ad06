/*
 * Lets the user pick a time of day and hands it over as text. Each change in the picker is
 * formatted and written to a ref, which causes no render, and the save button reads that ref when
 * pressed. The sheet never closes itself: whoever renders it controls `visible` and has to react
 * to both callbacks.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { TIME_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import { Modal } from '@/ui/dialogs/Modal'
import { DateTimePicker } from '@/ui/pickers/DateTimePicker'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createHitSlop } from '@/ui/theme/hit-slops'

type Props = {
  visible: boolean
  /** "HH:mm", the initial time whenever the sheet opens. */
  time?: string
  /**
   * Receives the time in `TIME_FORMAT`. The sheet stays open afterwards until the parent sets
   * `visible` to false.
   */
  onSavePress?: (time: string) => void
  onClose?: () => void
}

/** A time picker in a sheet. */
export function TimePickerModal({ visible, time = '00:00', onSavePress, onClose }: Props) {
  const chosen = useRef(time)
  return (
    <Modal visible={visible} label={t('MODALS.TIME_PICKER.TITLE')} onClose={onClose}>
      <TouchableTextComponent
        text={t('MODALS.TIME_PICKER.SAVE')}
        textStyle={styles.save}
        hitSlop={SAVE_SLOP}
        onPress={() => onSavePress?.(chosen.current)}
        style={styles.button}
      />
      <DateTimePicker
        mode={DateTimePicker.MODE.TIME}
        dayCycle
        selectTime={time}
        onChange={moment => (chosen.current = formatDate(moment, TIME_FORMAT))}
      />
    </Modal>
  )
}

/**
 * Defined below the component but read only while rendering, when the module has already been
 * evaluated.
 */
const SAVE_SLOP = createHitSlop(0, { top: dh(15), bottom: dh(5), left: dw(15), right: dw(15) })

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', marginTop: dh(20), marginRight: dw(20) },
  save: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(18) },
})
