export const DATE_FORMAT = 'YYYY-MM-DD'
export const DATE_TIME_FORMAT = 'YYYY-MM-DD HH:mm'
export const DATE_TIME_FULL_FORMAT = 'YYYY-MM-DD HH:mm:ss'
export const DATE_TIME_MS_FULL_FORMAT = 'YYYY-MM-DD HH:mm:ss:SSS'
export const TIME_FORMAT = 'HH:mm'
export const TIME_FMT_PATTERN = 'h:mm A'
export const TIME_PATTERN = 'h:mm'
export const DATE_FORMAT_TEXT = 'DD MMMM YYYY'

export const TIME_REGEX = /(\d+):(\d+)\s(AM|PM)/i
export const TIME_24_REGEX = /(\d+):(\d+)/

const numbers = (from: number, to: number, digits = 1) =>
  Array.from({ length: to - from + 1 }, (_, i) => String(from + i).padStart(digits, '0'))

export const HOURS = numbers(1, 12)
export const HOURS_24 = numbers(0, 23, 2)
export const MINUTES = numbers(0, 59, 2)
export const TIME_PERIODS = ['AM', 'PM']
export const DAYS = numbers(1, 31, 2)
export const YEARS = numbers(1920, new Date().getFullYear())

export const DAYS_NAMES = {
  SUNDAY: 'sunday',
  MONDAY: 'monday',
  TUESDAY: 'tuesday',
  WEDNESDAY: 'wednesday',
  THURSDAY: 'thursday',
  FRIDAY: 'friday',
  SATURDAY: 'saturday',
} as const
export type Weekday = (typeof DAYS_NAMES)[keyof typeof DAYS_NAMES]

/** Sunday first, so that `Date.getDay()` is the index. */
export const DAYS_NAMES_LIST: readonly Weekday[] = Object.values(DAYS_NAMES)
/** The same list for records and forms that may change theirs. */
export const DAYS_NAMES_LIST_MUTABLE: Weekday[] = Object.values(DAYS_NAMES)

export const TIME_FORMAT_PICKER = { MINUTES: 'MINUTES', HOUR: 'HOUR' } as const
export const TIME_FORMAT_PICKER_LIST = Object.values(TIME_FORMAT_PICKER)
export const TIME_FORMAT_PICKER_VALUES = {
  MINUTES: Array.from({ length: 59 }, (_, i) => i + 1),
  HOUR: [1, 2, 3],
}
