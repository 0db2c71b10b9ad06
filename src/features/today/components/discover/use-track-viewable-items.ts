/*
 * Filters the list's visibility events down to cards that were not reported yet, and passes those
 * on with their index and habit. What was seen is kept in refs, so recording it causes no render.
 * The list of seen cards isn't cleared when the habit or the data changes.
 */
import { useRef, useState } from 'react'
import type { ViewToken } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { ContentItem, RequestedContent } from './use-requested-content'

type OnAddToWatched = (item: ContentItem, index: number, userHabitId: RequestedContent['userHabitId']) => void

/** Reports each viewed card once, until `clearLastViewable` is called. */
export function useTrackViewableItems({ userHabitId, data }: RequestedContent, onAddToWatched: OnAddToWatched) {
  const seen = useRef<ContentItem[]>([])
  // The value before any card has been reported.
  const lastViewableItemIndex = useRef(2)

  const handleViewable = useLatestCallback(({ viewableItems }: { viewableItems: ViewToken<ContentItem>[] }) => {
    const isKnown = ({ id, type }: ContentItem) => seen.current.some(item => item.id === id && item.type === type)
    const added = viewableItems.filter(({ item }) => item && !isKnown(item))
    // Recorded before the callbacks run, so a repeated event finds these cards already known.
    seen.current.push(...added.map(({ item }) => item))
    for (const { item, index } of added) {
      onAddToWatched(item, index ?? -1, userHabitId)
      lastViewableItemIndex.current = data.findIndex(({ id }) => id === item.id)
    }
  })
  // Created once, so both functions keep their identity and can be dependencies of a handle. They
  // stay current because they read the refs when called.
  const [handlers] = useState(() => ({
    clearLastViewable: () => void (seen.current = []),
    getLastViewableItemIndex: () => lastViewableItemIndex.current,
  }))
  return { handleViewable, ...handlers }
}
