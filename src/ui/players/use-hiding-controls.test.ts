import { act, renderHook } from '@testing-library/react'
import { useHidingControls } from './use-hiding-controls'

jest.useFakeTimers()

it('hides controls four seconds after the last touch, and never while the video rests', () => {
  let isVisible = true
  const onVisibleChange = (next: boolean) => void (isVisible = next)
  const { result, rerender } = renderHook(
    ({ isHeld }) => useHidingControls({ isHeld, duration: 250, onVisibleChange }),
    { initialProps: { isHeld: false } },
  )
  const after = (ms: number) => {
    act(() => void jest.advanceTimersByTime(ms))
    return isVisible
  }
  const seen = [after(3900)]
  act(() => result.current.stay())
  seen.push(after(3900), after(200))
  act(() => result.current.toggle())
  seen.push(after(3900), after(200))
  rerender({ isHeld: true })
  seen.push(after(60_000))
  rerender({ isHeld: false })
  seen.push(after(3900), after(200))
  expect(seen).toEqual([true, true, false, true, false, true, true, false])
})
