/*
 * Turns each tab into the request for its list, starts the loading and derives a status per tab.
 * The entries and the number of the next page live in the store; only the failures are kept here,
 * by tab id. Both ways of loading go through follow, which records how they end.
 */
import { useMemo, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { REFLECTION_TYPES_REQUESTS, type ReflectionFilter } from '@/features/journal/state/constants'
import { fetchNextPageReflections, fetchReflections } from '@/features/journal/state/loading'
import { getListKey } from '@/features/journal/state/reflection-lists'
import type { JournalTab } from '@/features/journal/state/selectors'
import { getReflections } from '@/features/journal/state/slice'
import type { LoadingState } from '@/ui/lists/LoadingList'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

export type TabId = JournalTab['id']

/** The server's list for a tab. */
const listOf = (id: TabId): [ReflectionFilter, number | null] =>
  typeof id === 'number' ? [REFLECTION_TYPES_REQUESTS.HABIT, id] : [id, null]
/**
 * Uses the same pair as the requests, so a list is looked up under the key it was requested with.
 * Tab 7 becomes the habit filter with id 7, a named tab its own name with null.
 */
export const keyOfTab = (id: TabId) => getListKey(...listOf(id))

/** Loads the entries of the tabs and tracks the status of each list. */
export function useFetchPages(tabs: readonly JournalTab[]) {
  const dispatch = useAppDispatch()
  const lists = useAppSelector(getReflections)
  const [failed, setFailed] = useState<Partial<Record<TabId, boolean>>>({})

  // The returned promise does not reject when loading fails, as the failure is recorded instead.
  // Callers can therefore ignore it.
  const follow = (id: TabId, load: Promise<void>) => {
    // A missing entry counts as not failed. Returning the same object when nothing changes spares
    // a render.
    const end = (hasFailed: boolean) => () =>
      setFailed(before => (Boolean(before[id]) === hasFailed ? before : { ...before, [id]: hasFailed }))
    return load.then(end(false), end(true))
  }
  /** With `keepsPlace` older pages are kept if nothing has changed. */
  const getListFromStart = useLatestCallback((id: TabId, keepsPlace?: boolean) =>
    follow(id, dispatch(fetchReflections(...listOf(id), keepsPlace))),
  )
  const getNextPage = useLatestCallback((id: TabId) => {
    // Clears the failure at once, so the list leaves the failed state while the page is being
    // loaded again.
    setFailed(before => (before[id] ? { ...before, [id]: false } : before))
    return follow(id, dispatch(fetchNextPageReflections(...listOf(id))))
  })

  const listsLoading = useMemo(
    () =>
      tabs.map(({ id }): LoadingState => {
        // Pages count down to 0, so -1 means that there is nothing more to load, also for a list
        // that does not exist yet.
        const { list, nextPage = -1 } = lists[keyOfTab(id)] ?? {}
        // A failed refresh of a complete list stays hidden and the entries remain. With pages
        // left, or no list at all, the failure is shown.
        return {
          status: failed[id] ? (list && nextPage < 0 ? 'loaded' : 'failed') : list ? 'loaded' : 'loading',
          hasMore: nextPage >= 0,
          onLoadMore: () => getNextPage(id),
          // With a list it was an older page that is missing; without one the loading starts from
          // the newest.
          onTryAgain: () => (list ? getNextPage(id) : getListFromStart(id)),
        }
      }),
    [tabs, lists, failed, getNextPage, getListFromStart],
  )
  return { getListFromStart, listsLoading }
}
