/*
 * Plays touches on an item inside the list and checks when they count as a pull.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { ScrollView } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { PullToRefresh } from './PullToRefresh'

it('loads anew when a finger pulls the list down at its top, and only there', async () => {
  const onRefresh = jest.fn(async () => {})
  render(
    <PullToRefresh onRefresh={onRefresh}>
      <ScrollView testID="list">
        <TextComponent>Item</TextComponent>
      </ScrollView>
    </PullToRefresh>,
  )
  // Moves the finger down by `way` pixels. The position is given in `changedTouches`, where the
  // component reads it, and the events bubble from the item to its container.
  const pull = (way: number) =>
    act(async () => {
      const item = screen.getByText('Item')
      fireEvent.touchStart(item, { changedTouches: [{ identifier: 0, pageY: 100 }] })
      fireEvent.touchEnd(item, { changedTouches: [{ identifier: 0, pageY: 100 + way }] })
    })
  // Too short, though the list is at its top.
  await pull(40)
  // Now the distance suffices, but the list is scrolled down.
  screen.getByTestId('list').scrollTop = 300
  await pull(200)
  expect(onRefresh).not.toHaveBeenCalled()
  screen.getByTestId('list').scrollTop = 0
  await pull(200)
  expect(onRefresh).toHaveBeenCalledTimes(1)
})
