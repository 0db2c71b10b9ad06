/*
 * Checks a horizontal list of items 100 wide where the browser's layout matters: a jump, the end
 * of the list and the start position. The test environment computes no layout, so each test
 * supplies the sizes, offsets or visibility it needs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import type { SnapListHandle } from './snap-list-types'
import { SnapList } from './SnapList'

it('knows where it has jumped to, although a covered list answers that it stands at its start', () => {
  const list = createRef<SnapListHandle>()
  const rest = jest.fn()
  const props = { items: [...'abcdef'], keyOf: String, renderItem: () => null, size: 100, testID: 'list' }
  render(<SnapList ref={list} {...props} onRest={rest} />)
  const node = screen.getByTestId('list')
  // Stands in for the browser's scrolling and applies the offset at once.
  node.scrollTo = (({ left }: ScrollToOptions) => (node.scrollLeft = Number(left))) as typeof node.scrollTo

  act(() => list.current?.scrollTo(4, false))
  // Imitates a covered list, which reports 0 although it was sent to item 4. The events that
  // follow must not turn this into a rest at item 0.
  node.scrollLeft = 0
  fireEvent.scroll(node)
  fireEvent(node, new Event('scrollend'))
  expect(rest.mock.calls).toEqual([[4, false]])
})

it('asks for more items near its end, once for each number of items', () => {
  const ask = jest.fn()
  const show = (items: string) => (
    <SnapList
      items={[...items]}
      keyOf={String}
      renderItem={() => null}
      size={100}
      testID="list"
      onEndReached={ask}
      onEndReachedThreshold={1}
    />
  )
  const { rerender } = render(show('abcdef'))
  const node = screen.getByTestId('list')
  // Two items fit into the view, and a threshold of 1 means one such width, 200, before the end.
  jest.spyOn(node, 'clientWidth', 'get').mockReturnValue(200)
  const scroll = (to: number) => {
    node.scrollLeft = to
    fireEvent.scroll(node)
    return ask.mock.calls.length
  }
  // Six items are 600 wide. At 100 there are 300 left beyond the view, at 200 just 200, so it
  // asks; at 300 it has already asked for six.
  expect([100, 200, 300].map(scroll)).toEqual([0, 1, 1])
  rerender(show('abcdefghij'))
  // With ten items 400 are left at offset 400, and 100 at offset 700, which brings the second
  // request.
  expect([400, 700].map(scroll)).toEqual([1, 2])
})

it('stands at its start item once it is seen, although it was created on a covered screen', () => {
  let isSeen = false
  let offset = 0
  jest.spyOn(Element.prototype, 'getClientRects').mockImplementation(() => (isSeen ? [{}] : []) as never)
  jest.spyOn(Element.prototype, 'scrollLeft', 'get').mockImplementation(() => offset)
  // Drops what is set while the list is unseen, as an element without layout does.
  jest.spyOn(Element.prototype, 'scrollLeft', 'set').mockImplementation(to => void (offset = isSeen ? to : 0))
  const resized = jest.spyOn(globalThis, 'ResizeObserver')
  // The observers do nothing by themselves; their callbacks are kept in `mock.calls` to be run by
  // hand.
  resized.mockImplementation(() => ({ observe: jest.fn(), unobserve: jest.fn(), disconnect: jest.fn() }))
  render(<SnapList items={[...'abcdef']} keyOf={String} renderItem={() => null} size={100} startIndex={3} />)
  expect(offset).toBe(0)

  isSeen = true
  resized.mock.calls.forEach(([tell]) => tell([], {} as ResizeObserver))
  // Start item 3 times the size of 100.
  expect(offset).toBe(300)
  // The spies sit on the shared prototype and would affect later tests.
  jest.restoreAllMocks()
})
