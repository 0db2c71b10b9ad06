import { act, render } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Animated, View } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { startFlight } from './flight'
import { endFlight, FlightLayer } from './flight-layer'
import { ScreenElements, ScreenElementsContext, screenElements } from './screen-elements'
import { SharedElement } from './SharedElement'

/** By test id: x, y, width, height. */
const PLACES: Record<string, number[]> = {
  window: [0, 0, 375, 667],
  card: [20, 500, 100, 20],
  page: [40, 200, 200, 40],
}
beforeEach(() => {
  jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockImplementation(function (this: HTMLElement) {
    const [x, y, width, height] = PLACES[this.dataset.testid ?? 'window'] ?? [0, 0, 100, 20]
    return { x, y, width, height } as DOMRect
  })
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(375)
})
afterEach(() => jest.restoreAllMocks())

const progress = new Animated.Value(0)

function Screen({ name, children }: { name: string; children: ReactNode }) {
  const elements = new ScreenElements()
  elements.progress = progress as never
  screenElements.set(name, elements)
  return (
    <ScreenElementsContext value={elements}>
      <View ref={view => void (elements.root = view)}>{children}</View>
    </ScreenElementsContext>
  )
}

const shared = (id: string, text: string) => (
  <SharedElement id={id} testID={text}>
    <TextComponent>{text}</TextComponent>
  </SharedElement>
)

const fly = (id: string) =>
  act(() => startFlight({ upper: 'PAGE', lower: 'CARDS', entries: [{ id, animation: 'fade' }] }))

it('moves a part from the card to its page and leaves nothing behind', () => {
  const { getAllByText, getByTestId } = render(
    <>
      <Screen name="CARDS">{shared('TITLE/1', 'card')}</Screen>
      <Screen name="PAGE">
        {shared('TITLE/1', 'page')}
        {shared('TITLE/2', 'alone')}
      </Screen>
      <FlightLayer />
    </>,
  )
  const opacity = () => getComputedStyle(getByTestId('card')).opacity
  const copyOf = (text: string) => getAllByText(text)[1].parentElement!.parentElement!.style

  fly('TITLE/2')
  expect(getAllByText('alone')).toHaveLength(1)

  fly('TITLE/1')
  expect(opacity()).toBe('0')
  expect([copyOf('card').transform, copyOf('card').opacity]).toEqual([
    'translateX(20px) translateY(500px) scaleX(1) scaleY(1)',
    '1',
  ])
  act(() => progress.setValue(1))
  // Twice as large around its middle, so that its corner lies at 40, 200.
  expect([copyOf('card').transform, copyOf('card').opacity]).toEqual([
    'translateX(90px) translateY(210px) scaleX(2) scaleY(2)',
    '0',
  ])
  expect([copyOf('page').transform, copyOf('page').opacity]).toEqual([
    'translateX(40px) translateY(200px) scaleX(1) scaleY(1)',
    '1',
  ])

  act(() => endFlight('PAGE'))
  expect([opacity(), getAllByText('card').length]).toEqual(['', 1])
})
