import { dw } from '@/ui/theme/dimensions'

export const MODE = { DATE: 'date', DATE_SINGLE: 'dateSingle', TIME: 'time' } as const
export type PickerMode = (typeof MODE)[keyof typeof MODE]

export const DATA_TYPES = {
  DAY: 'day',
  MONTH: 'month',
  YEAR: 'year',
  DATE: 'date',
  HOUR24: 'hour24',
  HOUR: 'hour',
  MINUTE: 'minute',
  TIME_PERIOD: 'timePeriod',
  DAY_CYCLE: 'dayCycle',
} as const
export type DataType = (typeof DATA_TYPES)[keyof typeof DATA_TYPES]

/** The selected row of every column, including those that the mode does not show. */
export type PickerIndexes = Record<DataType, number>
export type PickerData = Record<DataType, readonly string[]>

export const DEFAULT_HEIGHT_PICKER = dw(235)
export const DEFAULT_VISIBLE_VALUES = 5
