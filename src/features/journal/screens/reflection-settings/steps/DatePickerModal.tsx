import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { daysBetween, formatDate, parseDate, today } from '@/core/dates/date'
import { t } from '@/core/texts'
import { Modal } from '@/ui/dialogs/Modal'
import { DateTimePicker, type DateTimePickerHandle } from '@/ui/pickers/DateTimePicker'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'

type Props = {
  visible: boolean
  /** The initially selected day. */
  date: Date
  /** The first and the last day that can be chosen, written "YYYY-MM-DD". */
  min?: string | null
  max?: string
  onSavePress: (date: Date) => void
  onClose: () => void
}

const MONTHS_BACK = 3
/** From this many days back on, a button to return to today is shown. */
const TODAY_BUTTON_DAYS = 3

/** The same day of the month three months ago, or the last one of that month. */
function getUsualMin() {
  const date = parseDate(today())
  const month = date.getMonth() - MONTHS_BACK
  const lastDay = new Date(date.getFullYear(), month + 1, 0).getDate()
  return formatDate(new Date(date.getFullYear(), month, Math.min(date.getDate(), lastDay)))
}

/** A date picker for the day of an entry. */
export function DatePickerModal(props: Props) {
  const { visible, date, min, max = today(), onSavePress, onClose } = props
  const [chosen, setChosen] = useState(date)
  useEffect(() => setChosen(date), [date])
  const wheel = useRef<DateTimePickerHandle>(null)
  const day = formatDate(chosen)
  // The day of an old entry may be before the minimum and can be kept.
  const first = [min ?? getUsualMin(), formatDate(date), day].sort()[0]
  const goToToday = () => {
    wheel.current?.setSelectDate()
    setChosen(new Date())
  }
  return (
    <Modal visible={visible} label={t('MODALS.DATE_PICKER.TITLE')} onClose={onClose} fogging={false}>
      <View style={styles.row}>
        {daysBetween(day, max) >= TODAY_BUTTON_DAYS ? (
          <TouchableTextComponent
            text={t('DATE_FMT.TODAY')}
            textStyle={styles.today}
            hitSlop={HIT_SLOP_15}
            onPress={goToToday}
          />
        ) : (
          <View />
        )}
        <TouchableTextComponent
          text={t('MODALS.DATE_PICKER.SAVE')}
          textStyle={styles.save}
          hitSlop={HIT_SLOP_15}
          onPress={() => onSavePress(chosen)}
        />
      </View>
      <DateTimePicker
        ref={wheel}
        mode={DateTimePicker.MODE.DATE_SINGLE}
        selectDate={day}
        startDate={first}
        endDate={max}
        onChange={setChosen}
      />
      <View style={styles.foot} />
    </Modal>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: dh(20),
    paddingBottom: dh(10),
    paddingHorizontal: dw(25),
  },
  today: { color: COLORS.COCOA, fontSize: dw(18) },
  save: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(18) },
  foot: { height: dh(24) },
})
