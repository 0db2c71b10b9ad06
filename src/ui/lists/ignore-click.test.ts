import { preventFling } from './ignore-click'

const isScrollPrevented = () => !window.dispatchEvent(new Event('touchmove', { cancelable: true }))

it('keeps the browser from scrolling during a drag, also one with the mouse, but not afterwards', () => {
  preventFling()
  expect(isScrollPrevented()).toBe(true)
  window.dispatchEvent(new Event('pointerup'))
  expect(isScrollPrevented()).toBe(false)
})
