import { act, render } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { Animated, Text } from 'react-native'
import { closePrepared, finishMove, openPrepared } from '../prepared-card.web'
import { Card } from './card.web'

type Film = { frames: Keyframe[]; cancel: () => void; finished: Promise<void> }
const films: Film[] = []
const HEIGHT = 600

beforeEach(() => {
  jest.useFakeTimers()
  films.length = 0
  HTMLElement.prototype.animate = ((frames: Keyframe[]) => {
    const film = { frames, cancel: jest.fn(), finished: Promise.resolve() }
    films.push(film)
    return film
  }) as never
})
afterEach(() => jest.useRealTimers())

function openCard() {
  const gesture = new Animated.Value(HEIGHT)
  const current = gesture.interpolate({ inputRange: [0, HEIGHT], outputRange: [1, 0] })
  const said: string[] = []
  const spec = { config: { duration: 200, easing: (time: number) => time } }
  const common = {
    ...{ gesture, current: current as never, animated: true, overlayEnabled: false, contentStyle: null },
    ...{ gestureDirection: 'vertical', interpolationIndex: 0, layout: { width: 300, height: HEIGHT } },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
    transitionSpec: { open: spec, close: spec },
    styleInterpolator: ({ current: { progress } }: any) => ({
      cardStyle: {
        transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [HEIGHT, 0] }) }],
      },
    }),
    onTransition: ({ closing }: { closing: boolean }) => said.push(closing ? 'goes' : 'comes'),
    onOpen: () => said.push('open'),
    onClose: () => said.push('gone'),
  }
  const draw = (state: Partial<ComponentProps<typeof Card>> & { opening: boolean; closing: boolean }) => (
    <Card {...common} preloaded={false} {...state}>
      <Text>sheet</Text>
    </Card>
  )
  const page = render(draw({ preloaded: true, opening: false, closing: false }))
  const change = (state: Parameters<typeof draw>[0]) => page.rerender(draw(state))
  return { said, change, gesture, takeAway: page.unmount, getCard: () => page.getByText('sheet').parentElement! }
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const wayOf = ({ frames }: Film) => [frames[0], frames.at(-1)].map(frame => frame?.transform)

it('shows a card that was made ready at once, and lets the browser bring it in', async () => {
  const { said, change, getCard } = openCard()
  expect(getComputedStyle(getCard()).visibility).toBe('hidden')
  change({ opening: true, closing: false })
  expect(getComputedStyle(getCard()).visibility).not.toBe('hidden')
  expect(said).toEqual(['comes'])
  expect(wayOf(films[0])).toEqual([`translateY(${HEIGHT}px)`, 'translateY(0px)'])

  await wait(300)
  expect(said).toEqual(['comes', 'open'])
  expect(getCard().style.transform).toBe('translateY(0px)')
  expect(films[0].cancel).toHaveBeenCalled()
})

it('sets off within the tap when it was made ready, and comes and goes for the navigator after that, once', async () => {
  const { said, change, getCard } = openCard()
  const open = jest.fn(() => change({ opening: true, closing: false }))
  openPrepared(open)
  openPrepared(open)
  expect(getComputedStyle(getCard()).visibility).not.toBe('hidden')
  expect(wayOf(films[0])).toEqual([`translateY(${HEIGHT}px)`, 'translateY(0px)'])
  expect(said).toEqual([])

  await wait(300)
  expect(said).toEqual(['comes', 'open'])
  expect([open.mock.calls.length, films.length]).toEqual([1, 1])
  expect(getCard().style.transform).toBe('translateY(0px)')

  closePrepared(() => change({ opening: false, closing: true }))
  expect(wayOf(films[1])).toEqual(['translateY(0px)', `translateY(${HEIGHT}px)`])
  await wait(300)
  expect(said).toEqual(['comes', 'open', 'goes', 'gone'])
  expect(films).toHaveLength(2)
})

it('opens at once when something else is to happen, or when no card lies ready', () => {
  const opened: string[] = []
  const { takeAway } = openCard()
  openPrepared(() => opened.push('sheet'))
  finishMove()
  takeAway()
  openPrepared(() => opened.push('other'))
  expect(opened).toEqual(['sheet', 'other'])
})

it('turns back where it is when it is closed on its way', async () => {
  const { said, change, gesture } = openCard()
  change({ opening: true, closing: false })
  gesture.setValue(HEIGHT / 2)
  change({ opening: false, closing: true })
  expect(wayOf(films[1])).toEqual([`translateY(${HEIGHT / 2}px)`, `translateY(${HEIGHT}px)`])
  await wait(300)
  expect(said).toEqual(['comes', 'goes', 'gone'])
})

it('keeps nothing of its former look when the screen above brings another', () => {
  const { change, getCard } = openCard()
  const open = { opening: true, closing: false }
  change({ ...open, styleInterpolator: () => ({ cardStyle: { opacity: 0 } }) })
  change({ ...open, styleInterpolator: () => ({ cardStyle: { transform: [{ scale: 1 }] } }) })
  expect(getCard().style.opacity).toBe('1')
})

it('neither opens nor closes any more when it is taken away on its way', async () => {
  const { said, change, takeAway } = openCard()
  change({ opening: true, closing: false })
  takeAway()
  await wait(300)
  expect(said).toEqual(['comes'])
})

it('stays where it lies ready when another card goes, and comes when it is opened itself', async () => {
  const { said, change, getCard } = openCard()
  closePrepared(() => {})
  await wait(300)
  expect(getComputedStyle(getCard()).visibility).toBe('hidden')
  change({ opening: true, closing: false })
  await wait(300)
  expect(said).toEqual(['comes', 'open'])
  expect(getCard().style.transform).toBe('translateY(0px)')
})
