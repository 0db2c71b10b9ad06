/*
 * Plays two touches to the document, one that scrolls and one that doesn't, and notes which steps
 * still reach its listeners.
 */
import { hideScrollingFinger } from './scrolling-finger.web'

it('hides the steps of a finger from when the browser scrolls with it until the next touch, and none where nothing scrolls', () => {
  hideScrollingFinger()
  const heard: string[] = []
  document.addEventListener('touchmove', () => heard.push('move'))
  document.addEventListener('touchend', () => heard.push('end'))
  const swipe = ['touchstart', 'touchmove', 'pointercancel', 'scroll', 'touchmove', 'touchend']
  const pull = ['touchstart', 'touchmove', 'pointercancel', 'touchmove']
  for (const type of [...swipe, ...pull]) document.dispatchEvent(new Event(type, { bubbles: true }))
  // The swipe leaves "move" and "end", its move after the scroll being held back; the pull keeps
  // both moves.
  expect(heard).toEqual(['move', 'end', 'move', 'move'])
})
