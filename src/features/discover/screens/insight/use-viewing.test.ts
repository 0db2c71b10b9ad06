import { renderHook } from '@testing-library/react'
import { transformFeed } from '../../state/feed-view'
import type { InsightItem } from '../../state/records'
import type { FeedEvents } from './feed-events'
import { useViewing } from './use-viewing'

it('numbers the last card as the next one after the list, whatever stands between them', () => {
  const [first, last] = [1, 2].map(id => ({ id, type: 'article' }) as InsightItem)
  const handleViewable = jest.fn()
  const { result } = renderHook(() =>
    useViewing({ handleViewable } as unknown as FeedEvents, transformFeed({ 0: [first, last] })),
  )
  const seen = { item: last, index: 3, key: '', isViewable: true }
  result.current.list[0].onViewableItemsChanged({ viewableItems: [seen] })
  expect(handleViewable.mock.calls).toEqual([[[{ item: last, index: 1 }]]])
})
