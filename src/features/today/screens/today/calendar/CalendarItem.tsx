import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { parseDate, weekdayOf } from '@/core/dates/date'
import { t } from '@/core/texts'
import { getDayLabel } from '@/features/habits/state/day-label'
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
  isInView: boolean
  /** Days before the first habit are dimmed. */
  active: boolean
  isCurrent: boolean
  isToday: boolean
  isFirst: boolean
  isLast: boolean
  canShowProgress: boolean
  /** From 0 to 1; null until it is known. */
  progress: number | null
  /** The bar's fill joins that of the previous or the next day. */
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
    <TouchableComponent
      {...NOT_WHILE_SWIPING}
      disabled={!active}
      tabIndex={props.isInView ? 0 : -1}
      onPress={() => onPress(item)}
      style={[styles.day, { width: itemWidth }, !active && styles.dimmed]}
      aria-label={getDayLabel(`${name}, ${date.getDate()} ${month}`, canShowProgress ? props.progress : null)}
      // Phones use `accessibilityState`, browsers `aria-current`.
      accessibilityState={isCurrent ? SELECTED : undefined}
      aria-current={isCurrent ? 'date' : undefined}
    >
      {isCurrent && <View style={styles.circle} />}
      <TextComponent numberOfLines={1} style={isCurrent ? styles.labelCurrent : styles.label}>
        {label}
      </TextComponent>
      <TextComponent style={isCurrent ? styles.numberCurrent : styles.number}>{date.getDate()}</TextComponent>
      {canShowProgress && <DayBar {...props} />}
    </TouchableComponent>
  )
})

const SELECTED = { selected: true }
/** Keeps a swipe from highlighting the day where it starts. Only browsers need it; phones delay presses anyway. */
const NOT_WHILE_SWIPING = { delayPressIn: 80 }

const CIRCLE = dw(30)
const LABEL = { fontSize: dw(12), lineHeight: dw(17), marginBottom: dw(2) }
const NUMBER = { fontSize: dw(14), lineHeight: CIRCLE, marginBottom: dh(6) }

const styles = StyleSheet.create({
  // A fixed height, so that days without a bar are aligned with the others.
  day: { alignItems: 'center', height: dw(17 + 2) + CIRCLE + dh(6) + dh(4, true) },
  dimmed: { opacity: 0.5 },
  circle: {
    position: 'absolute',
    top: dw(17 + 2),
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: COLORS.WHITE,
  },
  label: LABEL,
  labelCurrent: { ...LABEL, ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN },
  number: NUMBER,
  numberCurrent: { ...NUMBER, color: COLORS.BLUE_GREEN },
})
