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
  node.scrollTo = (({ left }: ScrollToOptions) => (node.scrollLeft = Number(left))) as typeof node.scrollTo

  act(() => list.current?.scrollTo(4, false))
  node.scrollLeft = 0
  fireEvent.scroll(node)
  fireEvent(node, new Event('scrollend'))
  expect(rest.mock.calls).toEqual([[4, false]])
})
