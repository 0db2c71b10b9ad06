import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import Pressable from './plain-pressable.web'

const said: string[] = []
beforeEach(() => {
  jest.useFakeTimers()
  said.length = 0
})
afterEach(() => jest.useRealTimers())

const button = (name: string, props: ComponentProps<typeof Pressable> = {}) => (
  <Pressable
    key={name}
    ref={view => (view as unknown as HTMLElement)?.setAttribute('role', 'button')}
    delayPressIn={0}
    onPressIn={() => said.push(`${name} in`)}
    onPressOut={() => said.push(`${name} out`)}
    onPress={() => said.push(name)}
    {...props}
  >
    <Text>{name}</Text>
    {props.children}
  </Pressable>
)

function touch(name: string) {
  const target = screen.getByText(name)
  const finger = { identifier: 1, target, pageX: 5, pageY: 5, clientX: 5, clientY: 5 }
  fireEvent.touchStart(target, { touches: [finger], changedTouches: [finger] })
  return () => {
    fireEvent.touchEnd(target, { touches: [], changedTouches: [finger] })
    fireEvent.click(target)
  }
}
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

it('presses the innermost of several, and none that is disabled', () => {
  render(button('card', { children: [button('star'), button('off', { disabled: true })] }))
  touch('star')()
  touch('card')()
  expect(said).toEqual(['star in', 'star out', 'star', 'card in', 'card out', 'card'])
  said.length = 0
  fireEvent.click(screen.getByText('off'))
  expect(said).toEqual([])
})

it('takes a long press for no other, and keeps the menu of the browser away', () => {
  render(button('card', { delayLongPress: 300, onLongPress: () => said.push('long') }))
  const lift = touch('card')
  wait(299)
  expect(said).toEqual(['card in'])
  wait(1)
  expect(fireEvent.contextMenu(screen.getByText('card'))).toBe(false)
  lift()
  expect(said).toEqual(['card in', 'long', 'card out'])
})

it('lets go of a finger that scrolls', () => {
  render(<div data-testid="list">{button('card', { delayLongPress: 300, onLongPress: () => said.push('long') })}</div>)
  touch('card')
  fireEvent.scroll(screen.getByTestId('list'))
  wait(1000)
  expect(said).toEqual(['card in', 'card out'])
})

it('lets go of a finger that slides away, once', () => {
  const complain = jest.spyOn(console, 'error')
  render(button('card', { delayLongPress: 300, onLongPress: () => said.push('long') }))
  const lift = touch('card')
  const target = screen.getByText('card')
  for (const pageY of [15, 100, 120, 10]) {
    const finger = { identifier: 1, target, pageX: 5, pageY, clientX: 5, clientY: pageY }
    fireEvent.touchMove(target, { touches: [finger], changedTouches: [finger] })
    said.push(String(pageY))
  }
  wait(1000)
  lift()
  expect(said).toEqual(['card in', '15', 'card out', '100', '120', '10', 'card'])
  expect(complain).not.toHaveBeenCalled()
})

it('is pressed by Enter and Space', () => {
  render(button('card'))
  for (const key of ['Enter', ' ']) {
    fireEvent.keyDown(screen.getByRole('button'), { key })
    fireEvent.keyUp(screen.getByRole('button'), { key })
  }
  expect(said.filter(word => word === 'card')).toHaveLength(2)
})

it('frees the finger when it goes away below it, and calls the newest handlers', () => {
  const { rerender } = render([<div key={1}>{button('gone')}</div>, <div key={2}>{button('card')}</div>])
  touch('gone')
  rerender([<div key={2}>{button('card', { onPressIn: () => said.push('new') })}</div>])
  said.length = 0
  touch('card')
  expect(said).toEqual(['new'])
})
