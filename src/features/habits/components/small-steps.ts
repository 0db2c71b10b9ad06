import { STEPS_UNITS, type StepsUnit } from '@/features/courses/state/constants'

const run = (count: number, step: number, start = 0) => Array.from({ length: count }, (_, i) => (i + 1) * step + start)

/** The amounts to choose from, with increasing steps. */
export const STEPS_UNITS_VALUES: readonly number[] = [
  ...run(10, 1),
  ...run(9, 10, 10),
  ...run(9, 100, 100),
  ...run(9, 1000, 1000),
  ...run(4, 10_000, 10_000),
  100_000,
]

/** The wheel rows of an amount and a unit. Unknown values select the first row. */
export const getStepsRows = (value?: number | null, unit?: string | null) => [
  Math.max(0, STEPS_UNITS_VALUES.indexOf(value ?? 0)),
  Math.max(0, STEPS_UNITS.indexOf(unit as StepsUnit)),
]

export type SmallSteps = { value: number; unit: StepsUnit }

/** The amount and unit of the selected wheel rows. */
export const getStepsOfRows = ([valueRow, unitRow]: number[]): SmallSteps => ({
  value: STEPS_UNITS_VALUES[valueRow],
  unit: STEPS_UNITS[unitRow],
})
