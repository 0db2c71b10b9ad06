/*
 * Feeds made-up layout events to the hook and reads the height after each.
 */
import { act, renderHook } from '@testing-library/react'
import { useGettingSize } from './use-getting-size'

it('keeps the size while another screen covers the view, and knows an empty view', () => {
  const { result } = renderHook(() => useGettingSize({ aroundChanges: true }))
  const heightAfter = (width: number, height: number) => {
    act(() => result.current.handleLayout({ nativeEvent: { layout: { x: 0, y: 0, width, height } } } as never))
    return result.current.height
  }
  // Only a layout with both sides zero is ignored; 375 by 0 counts as a real, empty view.
  expect([heightAfter(375, 113), heightAfter(0, 0), heightAfter(375, 0)]).toEqual([113, 113, 0])
})
