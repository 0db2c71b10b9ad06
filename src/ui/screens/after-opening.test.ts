import { beginTransition } from '@/platform/app-life/transitions'
import { afterOpening } from './after-opening'

const wait = () => new Promise(resolve => setTimeout(resolve, 20))

it.each([
  ['a screen whose code arrived after its transition', true, false, true],
  ['a screen that is still coming in', true, true, false],
  ['a screen that was rendered ahead', false, false, false],
])('knows whether %s is open', async (_, isFocused, isMoving, isOpen) => {
  const endTransition = isMoving ? beginTransition() : () => {}
  const work = jest.fn()
  const navigation = { isFocused: () => isFocused, addListener: () => () => {} }
  const stop = afterOpening(navigation, work)
  await wait()
  expect(work).toHaveBeenCalledTimes(isOpen ? 1 : 0)
  stop()
  endTransition()
})
