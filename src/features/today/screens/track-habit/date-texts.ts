/*
 * Turns a day string into a translated label; the caller decides whether that day counts as today.
 */
import { parseDate, weekdayOf } from '@/core/dates/date'
import { t } from '@/core/texts'

/** Returns "Today" or "5 March, Tue". */
export function formatDate(day: string, isToday: boolean) {
  if (isToday) return t('DATE_FMT.TODAY')
  const date = parseDate(day)
  // `getMonth()` counts from 0, so March reads `MONTHS.2`.
  return `${date.getDate()} ${t(`DATE_FMT.MONTHS.${date.getMonth()}`)}, ${t(`DATE_FMT.DAYS_SHORT_3.${weekdayOf(day)}`)}`
}
