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
      <TextComponent numberOfLines={1} style={isCurrent ? styles.labelCurrent : styles.label}>
        {label}
      </TextComponent>
      <View style={[styles.circle, isCurrent && styles.circleCurrent]}>
        <TextComponent style={isCurrent ? styles.numberCurrent : styles.number}>{date.getDate()}</TextComponent>
      </View>
      {canShowProgress && <DayBar {...props} />}
    </TouchableComponent>
  )
})

const SELECTED = { selected: true }
/** Keeps a swipe from highlighting the day where it starts. Only browsers need it; phones delay presses anyway. */
const NOT_WHILE_SWIPING = { delayPressIn: 80 }

const CIRCLE = dw(30)
const LABEL = { fontSize: dw(12), lineHeight: dw(17), marginBottom: dw(2) }

const styles = StyleSheet.create({
  // Days without a bar are as high as the others. Larger text needs more.
  day: { alignItems: 'center', minHeight: dw(17 + 2) + CIRCLE + dh(6) + dh(4, true) },
  dimmed: { opacity: 0.5 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    marginBottom: dh(6),
    borderRadius: CIRCLE / 2,
  },
  circleCurrent: { backgroundColor: COLORS.WHITE },
  label: LABEL,
  labelCurrent: { ...LABEL, ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN },
  number: { fontSize: dw(14) },
  numberCurrent: { color: COLORS.BLUE_GREEN, fontSize: dw(14) },
})
