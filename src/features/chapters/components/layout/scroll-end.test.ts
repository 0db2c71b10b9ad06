import { renderHook } from '@testing-library/react'
import { useScrollEnd } from './scroll-end'

it.each([
  ['fits on the screen', { offset: 0, content: 667 }, true],
  ['is slightly longer: the button would lie on its last words', { offset: 0, content: 740 }, false],
  ['is slightly longer, and has been scrolled', { offset: 60, content: 740 }, true],
  ['is long, and half read', { offset: 1000, content: 2700 }, false],
  ['is long, and nearly at its end', { offset: 1850, content: 2700 }, true],
])('an article that %s', (_, sizes, isRead) => {
  const onEnd = jest.fn()
  const measure = renderHook(() => useScrollEnd(onEnd)).result.current
  measure({ viewport: 667, ...sizes })
  expect(onEnd).toHaveBeenCalledTimes(isRead ? 1 : 0)
})
