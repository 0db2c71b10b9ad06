import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { parseDate, weekdayOf } from '@/core/dates/date'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { DayBar } from './DayBar'

type Props = {
  /** "YYYY-MM-DD" */
  item: string
  itemWidth: number
  onPress: (day: string) => void
  /** Days before the first habit are dimmed. */
  active: boolean
  isCurrent: boolean
  isToday: boolean
  isFirst: boolean
  isLast: boolean
  canShowProgress: boolean
  /** From 0 to 1; null until it is known. */
  progress: number | null
  /** The fill joins that of the day before, or of the day after. */
  cornersLeft: boolean
  cornersRight: boolean
}

export const CalendarItem = memo(function CalendarItem(props: Props) {
  const { item, itemWidth, onPress, active, isCurrent, isToday, canShowProgress } = props
  const weekday = weekdayOf(item)
  const date = parseDate(item)
  const label = isToday ? t('DATE_FMT.TODAY') : t(`DATE_FMT.DAYS_SHORT.${weekday}`)
  const month = t<string[]>('DATE_FMT.MONTHS')[date.getMonth()]
  const name = isToday ? label : t(`DATE_FMT.DAYS.${weekday}`)
  return (
    <View style={[{ width: itemWidth }, !active && styles.dimmed]}>
      <TouchableComponent
        disabled={!active}
        onPress={() => onPress(item)}
        style={styles.day}
        aria-label={`${name}, ${date.getDate()} ${month}`}
        accessibilityState={isCurrent ? SELECTED : undefined}
      >
        <TextComponent numberOfLines={1} style={[styles.label, isCurrent && styles.labelCurrent]}>
          {label}
        </TextComponent>
        <View style={[styles.circle, isCurrent && styles.circleCurrent]}>
          <TextComponent style={[styles.number, isCurrent && styles.numberCurrent]}>{date.getDate()}</TextComponent>
        </View>
      </TouchableComponent>
      {canShowProgress ? <DayBar {...props} /> : <View style={styles.noBar} />}
    </View>
  )
})

const SELECTED = { selected: true }

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  day: { alignItems: 'center', paddingBottom: dh(6) },
  label: { fontSize: dw(12), lineHeight: dw(17), marginBottom: dw(2) },
  labelCurrent: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN },
  circle: { width: dw(30), height: dw(30), borderRadius: dw(15), alignItems: 'center', justifyContent: 'center' },
  circleCurrent: { backgroundColor: COLORS.WHITE },
  number: { fontSize: dw(14) },
  numberCurrent: { color: COLORS.BLUE_GREEN },
  noBar: { height: dh(4, true) },
})
