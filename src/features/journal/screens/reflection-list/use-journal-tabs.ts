/*
 * Holds the id of the wanted tab and derives the shown index from it and the present tabs. Two
 * effects load the lists: one on each focus, for All and the tabs around the shown one, and one on
 * a change of the index, for the tabs that have newly come into reach. A result brought back from
 * writing decides whether older pages are kept, whether the list scrolls up and which tab is
 * selected.
 */
import { useEffect, useRef, useState } from 'react'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { REFLECTION_TYPES, REFLECTION_TYPES_REQUESTS } from '@/features/journal/state/constants'
import { fetchHasReflectionOfDeletedHabits } from '@/features/journal/state/loading'
import { selectIsDeletedHabit, selectorCategories } from '@/features/journal/state/selectors'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import type { CategoryPageHandle } from '@/ui/lists/categories/CategoryPage'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useReturnedResult } from '@/ui/screens/use-returned-result'
import { useFetchPages, type TabId } from './use-fetch-pages'

const { ALL, INSTANT, DAILY, DELETED_HABIT } = REFLECTION_TYPES_REQUESTS
type Params = NonNullable<RouteParams['REFLECTION_LIST']>

/** The tab that contains the entry that was just written. */
function getTabOfResult({ result, userHabitId }: Partial<Params>): TabId | null | undefined {
  // No result, or an unknown type, gives undefined, and the selection stays as it is.
  switch (result?.type) {
    case REFLECTION_TYPES.HABIT:
    case REFLECTION_TYPES.ROUTINE:
      return userHabitId
    case REFLECTION_TYPES.DAILY:
      return DAILY
    case REFLECTION_TYPES.QUESTION:
      return INSTANT
  }
}

/** The tabs of the journal, the selected one, and loading their lists. */
export function useJournalTabs(params: Params) {
  const dispatch = useAppDispatch()
  const [isAddPassedCategory, setIsAddPassedCategory] = useState(false)
  const tabs = useAppSelector(state => selectorCategories(state, { isAddPassedCategory }))
  const isPassed = useAppSelector(state => selectIsDeletedHabit(state, params))
  // Read only on the first render: 0 selects the daily tab, 7 the tab of that habit or of the
  // deleted ones, and no id selects All. Later params act through refresh.
  const [wantedId, setWantedId] = useState<TabId>(() => {
    if (params.userHabitId === 0) return DAILY
    return isPassed ? DELETED_HABIT : (params.userHabitId ?? ALL)
  })
  // The tab may not exist yet, or its habit may have been deleted.
  const currentIndex = Math.max(
    0,
    tabs.findIndex(({ id }) => id === wantedId),
  )
  const { getListFromStart, listsLoading } = useFetchPages(tabs)

  // A failed request is ignored and the tabs stay as they are. The braces matter, since an effect
  // must not return a promise.
  const lookForPassed = useLatestCallback(() => {
    dispatch(fetchHasReflectionOfDeletedHabits()).then(setIsAddPassedCategory, () => undefined)
  })
  useEffect(lookForPassed, [lookForPassed])

  /** A tab and its neighbours, which a swipe can show. */
  const getIdsAround = (index: number) => [index - 1, index, index + 1].flatMap(each => tabs[each]?.id ?? [])
  const shownIndex = useRef(currentIndex)
  const loadNewNeighbours = useLatestCallback(() => {
    // The tabs around the previous index are loaded already. Going from index 0 to 1 loads only 2;
    // going from 0 to 3 loads 2, 3 and 4. On the first run both indexes are equal and nothing is
    // loaded, as refresh does that.
    const known: TabId[] = [ALL, ...getIdsAround(shownIndex.current)]
    shownIndex.current = currentIndex
    for (const id of getIdsAround(currentIndex)) {
      if (!known.includes(id)) void getListFromStart(id)
    }
  })
  useEffect(loadNewNeighbours, [currentIndex, loadNewNeighbours])

  const refPage = useRef<CategoryPageHandle>(null)
  const takeResult = useReturnedResult<Params>()
  const refresh = useLatestCallback(() => {
    const { result, fromRoute } = params
    trackEvent(AC.REFLECTION, AE.REFLECTION.list.open, {
      source: result?.route ? AP.REFLECTION.list.open.source.reflection : fromRoute,
    })
    const returned = takeResult()
    const wanted = returned && getTabOfResult(returned)
    // Deleted habits have no tab.
    const newTab = tabs.find(({ id }) => id === wanted)?.id

    // A Set, because All can also be the shown tab or its neighbour and should be requested once.
    const outdated = new Set([ALL, ...getIdsAround(currentIndex)])
    const hasNewEntry = Boolean(returned?.result?.finished) && !returned?.result?.isEdit
    // True on a plain return to the screen, after an edit and after giving up. A new entry starts
    // the lists over, and so does a return with params but no result.
    const keepsPlace = !returned || (returned.result !== undefined && !hasNewEntry)
    if (hasNewEntry) refPage.current?.scrollToTop()
    outdated.forEach(id => void getListFromStart(id, keepsPlace))
    // The change of the tab loads its list.
    if (newTab) setWantedId(newTab)
  })
  const isFocused = useIsScreenFocused()
  useEffect(() => {
    if (isFocused) refresh()
  }, [isFocused, refresh])

  return { tabs, currentIndex, currentTab: tabs[currentIndex], select: setWantedId, refPage, listsLoading }
}
