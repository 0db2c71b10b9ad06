import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { transformFeed } from '../../state/feed-view'
import { useNextPage } from './use-next-page'

it('tells a failure of its own page only, and continues a cleared feed with the newest page', async () => {
  const requests = answerRequests({})
  const store = createTestStore()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const feed = { view: transformFeed({ 3: [] }), isOnlyBookmark: false, isCleared: false }
  const { result, rerender } = renderHook(useNextPage, { wrapper, initialProps: feed })
  await act(() => result.current.load())
  expect(result.current.status).toBe('failed')

  rerender({ ...feed, view: transformFeed({ 0: [] }), isOnlyBookmark: true })
  expect(result.current.status).toBe('loaded')

  rerender({ ...feed, isCleared: true })
  expect(result.current.status).toBe('loaded')
  await act(() => result.current.load())
  expect(requests.map(({ path, query }) => `${path} ${query.page}`)).toEqual(['feed 2', 'feed undefined'])
})
