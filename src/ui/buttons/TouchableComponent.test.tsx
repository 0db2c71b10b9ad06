import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../testing/store'
import { TextComponent } from '../text/TextComponent'
import { TouchableComponent } from './TouchableComponent'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('lets go of a finger that slides away, once', () => {
  const said: string[] = []
  render(
    <Provider store={createTestStore()}>
      <TouchableComponent
        delayLongPress={300}
        onPressIn={() => said.push('in')}
        onPressOut={() => said.push('out')}
        onLongPress={() => said.push('long')}
      >
        <TextComponent>card</TextComponent>
      </TouchableComponent>
    </Provider>,
  )
  const target = screen.getByText('card')
  const fingerAt = (pageY: number) => [{ identifier: 1, target, pageX: 5, pageY, clientX: 5, clientY: pageY }]
  fireEvent.touchStart(target, { touches: fingerAt(5), changedTouches: fingerAt(5) })
  act(() => jest.advanceTimersByTime(0))
  for (const pageY of [15, 100, 120, 10]) {
    fireEvent.touchMove(target, { touches: fingerAt(pageY), changedTouches: fingerAt(pageY) })
    said.push(String(pageY))
  }
  act(() => jest.advanceTimersByTime(1000))
  fireEvent.touchEnd(target, { touches: [], changedTouches: fingerAt(10) })
  expect(said).toEqual(['in', '15', 'out', '100', '120', '10'])
})
