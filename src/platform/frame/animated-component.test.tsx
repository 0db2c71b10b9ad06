import { act, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { View, type Animated as AnimatedType, type ViewProps } from 'react-native'
// In tests the toolkit's own ends every animation at once.
import PlainAnimated from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'
import createAnimatedComponent from './animated-component.web'

const Animated = PlainAnimated as typeof AnimatedType
const Box = createAnimatedComponent(View) as typeof Animated.View

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('follows its value through new drawings, and lets it stop once the box is gone', async () => {
  const value = new Animated.Value(0)
  const end = jest.fn()
  const ref = createRef<View>()
  const draw = (props: ViewProps) => <Box ref={ref} testID="box" style={{ opacity: value }} {...props} />
  const { rerender, unmount } = render(draw({ 'aria-label': 'before' }))
  Animated.timing(value, { toValue: 1, duration: 1000, useNativeDriver: false }).start(end)
  await act(() => jest.advanceTimersByTimeAsync(300))
  rerender(draw({ 'aria-label': 'after' }))
  await act(() => jest.advanceTimersByTimeAsync(300))

  const box = screen.getByLabelText('after')
  expect(ref.current).toBe(box)
  expect(Number(box.style.opacity)).toBeGreaterThan(0.5)
  expect(end).not.toHaveBeenCalled()

  unmount()
  await jest.advanceTimersByTimeAsync(20)
  expect(end).toHaveBeenCalledWith({ finished: false })
  expect(ref.current).toBeNull()
})
