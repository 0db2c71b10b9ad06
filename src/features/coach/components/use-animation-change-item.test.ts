import { act, renderHook } from '@testing-library/react'
import { letMotionTakeTime } from '../../../../testing/moving'
import { useAnimationChangeItem } from './use-animation-change-item'

beforeEach(() => {
  jest.useFakeTimers()
  letMotionTakeTime()
})
afterEach(() => jest.useRealTimers())

type Row = { items: string; of?: string }
const equals = (one: Row, other: Row) => one.items === other.items
const isExist = ({ items }: Row) => items !== ''

async function setUp(first: Row) {
  const ends: string[] = []
  const { result, rerender } = renderHook(
    (row: Row) =>
      useAnimationChangeItem(row, {
        duration: 200,
        equals,
        isExist,
        onFinish: ({ finished, visible, item }) => ends.push(`${item.items} ${finished} ${visible}`),
      }),
    { initialProps: first },
  )
  const opacity = () => (result.current.animValue as unknown as { __getValue: () => number }).__getValue()
  /** What is rendered after a while, and its opacity. */
  const after = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms))
    return [result.current.item.items, opacity() === 1 ? 'shown' : opacity() === 0 ? 'hidden' : 'between']
  }
  return { result, request: rerender, after, ends }
}

it('fades out before another item takes the place', async () => {
  const { request, after, ends } = await setUp({ items: 'a' })
  request({ items: 'b' })
  expect(await after(100)).toEqual(['a', 'between'])
  expect(await after(150)).toEqual(['b', 'hidden'])
  expect(await after(100)).toEqual(['b', 'between'])
  expect(await after(150)).toEqual(['b', 'shown'])
  request({ items: '' })
  expect(await after(500)).toEqual(['', 'hidden'])
  expect(ends).toEqual(['b true false', 'b true true', ' true false'])
})

it('turns back when the shown item is wanted again, and takes an equal one over without a fade', async () => {
  const { result, request, after, ends } = await setUp({ items: 'a', of: 'first' })
  request({ items: 'a', of: 'second' })
  expect([await after(0), result.current.item.of]).toEqual([['a', 'shown'], 'second'])
  request({ items: 'b' })
  await after(100)
  request({ items: 'a', of: 'third' })
  expect(await after(50)).toEqual(['a', 'between'])
  expect([await after(250), result.current.item.of]).toEqual([['a', 'shown'], 'third'])
  expect(ends).toEqual(['a false false', 'a true true'])
})
