import { getColorAlpha } from './colors'
import { dh, dw } from './dimensions'

jest.mock('@/platform/frame/screen', () => ({
  SCREEN: { width: 390, height: 844 },
  WINDOW: { width: 390, height: 800 },
}))

it('scales to the screen and keeps thin lines visible when it rounds', () => {
  expect([dw(), dw(10), dw(10, true), dw(0.5, true), dw(-1, true), dw(0, true)]).toEqual([0, 10.4, 10, 1, -2, 0])
  expect([dh(44), dh(44, true)]).toEqual([expect.closeTo(55.676, 3), 55])
})

it('writes the transparency behind a colour', () => {
  const digits = [0, 0.1, 0.3, 0.55, 0.6, 1, undefined].map(alpha => getColorAlpha('#815F4D', alpha).slice(7))
  expect(digits).toEqual(['00', '19', '4c', '8c', '99', 'ff', 'ff'])
})
