import { hideScrollingFinger } from './scrolling-finger.web'

it('hides the steps of a finger from when the browser scrolls with it until the next touch', () => {
  hideScrollingFinger()
  const heard: string[] = []
  document.addEventListener('touchmove', () => heard.push('move'))
  document.addEventListener('touchend', () => heard.push('end'))
  const types = ['touchstart', 'touchmove', 'pointercancel', 'touchmove', 'touchend', 'touchstart', 'touchmove']
  for (const type of types) document.dispatchEvent(new Event(type, { bubbles: true }))
  expect(heard).toEqual(['move', 'end', 'move'])
})
