import { act, renderHook } from '@testing-library/react'
import { useCardSheet } from './use-card-sheet'

it('tells that the sheet is closed, also when its card disappears, and goes on after its animation', () => {
  const told: string[] = []
  const { result, unmount } = renderHook(() =>
    useCardSheet({ onOpenModal: () => told.push('open'), onCloseModal: () => told.push('closed') }),
  )
  act(() => result.current.open())
  act(() => result.current.close(() => told.push('gone')))
  act(() => result.current.close())
  expect(told).toEqual(['open', 'closed'])
  act(() => result.current.remove())
  act(() => result.current.open())
  unmount()
  expect(told).toEqual(['open', 'closed', 'gone', 'open', 'closed'])
})
