import { getStepsOfRows, getStepsRows, STEPS_UNITS_VALUES } from './small-steps'

it('offers 42 amounts', () => {
  expect(STEPS_UNITS_VALUES).toHaveLength(42)
  expect(STEPS_UNITS_VALUES.filter(value => value > 80 && value < 300)).toEqual([90, 100, 200])
  expect(STEPS_UNITS_VALUES.slice(-3)).toEqual([40_000, 50_000, 100_000])
})

it.each([
  [30, 'page', 30, 'page'],
  [0, 'glass', 1, 'glass'],
  [15, 'furlong', 1, 'minute'],
  [null, null, 1, 'minute'],
])('shows %s %s as %s %s', (value, unit, shownValue, shownUnit) => {
  expect(getStepsOfRows(getStepsRows(value, unit))).toEqual({ value: shownValue, unit: shownUnit })
})
