import { act, render, screen } from '@testing-library/react'
import { useEffect } from 'react'
import { Animated, View } from 'react-native'
import createAnimatedComponent from './animated-component.web'
import { moveViewsDirectly } from './animated-styles'
import { moveValue, type Movement } from './move-value'

jest.unmock('./move-value')

type Film = { frames: Keyframe[]; startTime: number; cancel: () => void }
const films: Film[] = []

moveViewsDirectly()
beforeEach(() => {
  jest.useFakeTimers()
  films.length = 0
  HTMLElement.prototype.animate = ((frames: Keyframe[]) => {
    const film = { frames, startTime: 0, cancel: () => films.splice(films.indexOf(film), 1) }
    films.push(film)
    return film
  }) as never
})
afterEach(() => jest.useRealTimers())

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const styleOf = (label: string) => screen.getByLabelText(label).style

const MovingView = createAnimatedComponent(View) as unknown as typeof Animated.View

type BoxProps = { label?: string; fade?: Animated.Value; x?: Animated.Value; width?: Animated.Value }
const Box = ({ label = 'box', fade, x = new Animated.Value(0), width }: BoxProps) => (
  <MovingView aria-label={label} style={{ opacity: fade, transform: [{ translateX: x }], width }} />
)

function move(value: Animated.Value, movement: Partial<Movement> = {}) {
  const ends: boolean[] = []
  const way = moveValue(value, { toValue: 1, duration: 200, easing: time => time, useNativeDriver: true, ...movement })
  way.start(({ finished }) => ends.push(finished))
  return { ends, stop: way.stop }
}

it('leaves a fading to the browser, and keeps what it ends with', async () => {
  const fade = new Animated.Value(0)
  render(<Box fade={fade} />)
  const { ends } = move(fade)
  await pass(100)
  expect(films.map(film => film.frames.map(frame => frame.opacity))).toEqual([[0, 0.2, 0.4, 0.6, 0.8, 1]])
  expect([styleOf('box').opacity, ends]).toEqual(['0', []])
  await pass(120)
  expect([styleOf('box').opacity, films, ends]).toEqual(['1', [], [true]])
})

it('stays where it is stopped', async () => {
  const fade = new Animated.Value(0)
  render(<Box fade={fade} />)
  const { ends, stop } = move(fade)
  await pass(100)
  act(stop)
  expect([Number(styleOf('box').opacity), films, ends]).toEqual([expect.closeTo(0.5, 1), [], [false]])
})

it('goes along with what the browser cannot move by itself, or does not know yet', async () => {
  const value = new Animated.Value(0)
  const heard = jest.fn()
  const { rerender } = render(<Box fade={value} />)
  move(value)
  await pass(50)
  rerender(
    <>
      <Box fade={value} />
      <Box label="late" fade={value} />
    </>,
  )
  await pass(50)
  expect(Number(styleOf('late').opacity)).toBeCloseTo(0.5, 1)

  const width = new Animated.Value(0)
  rerender(<Box label="wide" width={width} />)
  width.addListener(heard)
  move(width, { toValue: 100 })
  await pass(100)
  expect(parseInt(styleOf('wide').width)).toBeGreaterThan(30)
  expect(heard.mock.calls.length).toBeGreaterThan(3)
})

it('lets two values move one view, and gives way when a finger takes it', async () => {
  const fade = new Animated.Value(0)
  const x = new Animated.Value(0)
  render(<Box fade={fade} x={x} />)
  move(fade)
  move(x, { toValue: 100 })
  await pass(50)
  expect(films.map(film => Object.keys(film.frames[0] ?? {}))).toEqual([['opacity'], ['transform']])

  act(() => x.setValue(7))
  // Not for a single picture may the fading fall back to its start.
  expect([styleOf('box').transform, Number(styleOf('box').opacity)]).toEqual([
    'translateX(7px)',
    expect.closeTo(0.25, 1),
  ])
  await pass(50)
  expect([Number(styleOf('box').opacity), films]).toEqual([expect.closeTo(0.5, 1), []])
})

it('takes its time but draws nothing where a value is there already', async () => {
  const value = new Animated.Value(0)
  const draw = jest.fn()
  value.addListener(draw)
  const { ends } = move(value, { toValue: 0, delay: 100 })
  await pass(290)
  expect(ends).toEqual([])
  await pass(20)
  expect([ends, draw.mock.calls]).toEqual([[true], []])

  const second = move(value, { toValue: 0 })
  move(value)
  expect(second.ends).toEqual([false])
})

it('leaves nothing on a view that no longer hangs on the value', () => {
  const value = new Animated.Value(1)
  function Layer({ isMoving }: { isMoving: boolean }) {
    useEffect(() => (isMoving ? () => value.setValue(0) : undefined), [isMoving])
    return <MovingView aria-label="layer" style={isMoving && { opacity: value }} />
  }
  const { rerender } = render(<Layer isMoving />)
  rerender(<Layer isMoving={false} />)
  expect(styleOf('layer').opacity).toBe('')
})
