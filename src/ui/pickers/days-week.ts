import { DAYS_NAMES_LIST, type Weekday } from '@/core/dates/constants'
import { t } from '@/core/texts'

export const THEMES = { BROWN: 'brown', LIGHT: 'white', GREEN: 'green' } as const
export type DaysTheme = (typeof THEMES)[keyof typeof THEMES]

const MONDAY = 1

/** The days of a week, starting with the first one of the texts' language. */
export function getDaysWeek(): Weekday[] {
  const start = t<number>('DATE_FMT.START_OF_WEEK') === MONDAY ? MONDAY : 0
  return [...DAYS_NAMES_LIST.slice(start), ...DAYS_NAMES_LIST.slice(0, start)]
}

/** The selection after a press on a day. At least one stays selected; if all were, only the pressed one does. */
export function toggleDay(selected: readonly Weekday[], day: Weekday): readonly Weekday[] {
  if (selected.length === DAYS_NAMES_LIST.length) return [day]
  if (!selected.includes(day)) return [...selected, day]
  return selected.length === 1 ? selected : selected.filter(each => each !== day)
}
