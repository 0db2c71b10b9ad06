import { getEnd, getPercent, getValueAt } from './round-slider'

const circle = { size: 200, min: 0, max: 360 }

it.each([
  [100, 0, 0],
  [200, 100, 90],
  [150, 150, 135],
  [100, 200, 180],
  [50, 150, 225],
  [0, 100, 270],
  [50, 50, 315],
])('goes clockwise from the top: (%i, %i) is %i', (x, y, value) => {
  expect(getValueAt(x, y, circle)).toBeCloseTo(value)
  const end = getEnd(getPercent(value, circle), 100)
  expect(getValueAt(100 + end.x, 100 + end.y, circle)).toBeCloseTo(value)
})

it('is neither over-full nor lost without a length', () => {
  expect([getPercent(400, circle), getPercent(-1, circle), getPercent(0, { min: 0, max: 0 })]).toEqual([100, 0, 0])
})
