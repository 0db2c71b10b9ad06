import { act, render, screen } from '@testing-library/react'
import { Profiler, useImperativeHandle, type Ref } from 'react'
import { Animated } from 'react-native'
import { moveViewsDirectly } from './animated-styles'

const draw = jest.fn()
const Box = ({ value, label }: { value: Animated.Value; label: string }) => (
  <Profiler id="box" onRender={draw}>
    <Animated.View aria-label={label} style={{ opacity: value, transform: [{ translateX: value }, { scale: 2 }] }} />
  </Profiler>
)

// It builds on what the toolkit does inside: a new version of that has to pass this.
it('moves a view without rendering it, and the next rendering leaves it there', () => {
  moveViewsDirectly()
  const value = new Animated.Value(0)
  const { rerender } = render(<Box value={value} label="before" />)
  draw.mockClear()
  act(() => value.setValue(0.5))
  expect(screen.getByLabelText('before').style).toMatchObject({
    opacity: '0.5',
    transform: 'translateX(0.5px) scale(2)',
  })
  expect(draw).not.toHaveBeenCalled()

  rerender(<Box value={value} label="after" />)
  act(() => value.setValue(0))
  expect(screen.getByLabelText('after').style).toMatchObject({ opacity: '0', transform: 'translateX(0px) scale(2)' })
})

it('hands the values to a drawing that moves by itself', () => {
  moveViewsDirectly()
  const value = new Animated.Value(0)
  const take = jest.fn()
  const Drawing = Animated.createAnimatedComponent(({ ref }: { ref?: Ref<object>; progress: number }) => {
    useImperativeHandle(ref, () => ({ setNativeProps: take }))
    draw()
    return null
  })
  render(<Drawing progress={value as unknown as number} />)
  draw.mockClear()
  act(() => value.setValue(0.5))
  expect(take).toHaveBeenLastCalledWith({ progress: 0.5 })
  expect(draw).not.toHaveBeenCalled()
})
