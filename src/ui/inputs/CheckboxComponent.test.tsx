/*
 * Renders the checkbox with a real store but replaced haptics, sound and vector drawing, then
 * changes `checked` from outside and counts vibrations and sounds.
 */
import { render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { vibrateFor } from '@/platform/haptics/haptics'
import { createSound } from '@/platform/audio/sound'
import { createTestStore } from '../../../testing/store'
import { CheckboxComponent } from './CheckboxComponent'

const play = jest.fn()
jest.mock('@/platform/haptics/haptics', () => ({ tick: jest.fn(), vibrateFor: jest.fn() }))
jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))
jest.mock('@/platform/audio/sound', () => ({ createSound: jest.fn() }))
beforeEach(() => {
  jest.clearAllMocks()
  // Reports the sound as prepared in a microtask, after `createSound` has returned, as real
  // loading would also finish later.
  jest.mocked(createSound).mockImplementation((_, onPrepared) => {
    queueMicrotask(() => onPrepared(true))
    return { play, stop() {}, isPlaying: () => false, setMuted() {}, destroy() {} }
  })
})

// Each row holds a name, extra props, the vibration setting, and the expected numbers of
// vibrations and sounds.
it.each([
  ['usually', {}, false, 1, 1],
  ['with vibration switched off', {}, true, 0, 1],
  ['disabled', { disabled: true }, false, 1, 1],
  ['without animation', { isDisableAnimation: true }, false, 0, 0],
])('vibrates and sounds when it is checked, %s', async (_, props, isVibrationOff, vibrations, sounds) => {
  const store = createTestStore({ settings: { isVibrationOff } })
  const draw = (checked: boolean) => (
    <Provider store={store}>
      <CheckboxComponent sound="habit_done.wav" checked={checked} {...props} />
    </Provider>
  )
  const counts = () => [jest.mocked(vibrateFor).mock.calls.length, play.mock.calls.length]
  const { rerender } = render(draw(true))
  rerender(draw(false))
  // Lets that microtask run before the box is checked again. Until then both counts must be 0:
  // neither mounting a checked box nor unchecking it gives feedback.
  await Promise.resolve()
  expect(counts()).toEqual([0, 0])
  rerender(draw(true))
  expect(counts()).toEqual([vibrations, sounds])
})
