import { act, renderHook } from '@testing-library/react'
import { useCardSheet } from './use-card-sheet'

it('tells that the sheet is closed, also when its card disappears', () => {
  const told: string[] = []
  const { result, unmount } = renderHook(() =>
    useCardSheet({ onOpenModal: () => told.push('open'), onCloseModal: () => told.push('closed') }),
  )
  act(() => result.current.open())
  act(() => result.current.close())
  act(() => result.current.open())
  unmount()
  expect(told).toEqual(['open', 'closed', 'open', 'closed'])
})
