import { act, render } from '@testing-library/react'
import { useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import useElementLayout from './element-layout.web'

type Entry = { target: Element }
let watched: Set<Element>
let tell: (entries: Entry[]) => void
const log: string[] = []

beforeAll(() => {
  jest.useFakeTimers()
  watched = new Set()
  const observer = { observe: (it: Element) => watched.add(it), unobserve: (it: Element) => watched.delete(it) }
  globalThis.ResizeObserver = function (callback: typeof tell) {
    tell = callback
    return observer
  } as never
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockImplementation(() => {
    log.push('measured')
    return 40
  })
})

function Box({ onWidth }: { onWidth?: (width: number) => void }) {
  const ref = useRef<HTMLDivElement>(null)
  const hear = onWidth && (({ nativeEvent: { layout } }: LayoutChangeEvent) => onWidth(layout.width))
  useElementLayout(ref, hear)
  return <div ref={ref} />
}

it('measures all boxes before the first hears of its size, and asks only for those that want to hear', () => {
  const { rerender } = render([
    <Box key={1} onWidth={width => log.push(`first ${width}`)} />,
    <Box key={2} onWidth={width => log.push(`second ${width}`)} />,
    <Box key={3} />,
  ])
  tell([...watched].map(target => ({ target })))
  act(() => void jest.runAllTimers())
  expect(log).toEqual(['measured', 'measured', 'first 40', 'second 40'])

  rerender([<Box key={1} />, <Box key={3} onWidth={() => undefined} />])
  expect(watched.size).toBe(1)
})
