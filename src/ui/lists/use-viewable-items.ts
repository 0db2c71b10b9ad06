/*
 * Reports the items in view after a pause rather than at each movement. A move or new `data` leads
 * to `update`, which starts the debounce; `tell` then reads the place afresh and builds the list
 * from it.
 */
import { useEffect, useState } from 'react'
import type { FlatListProps } from 'react-native'
import { seenAt, type Place } from './drawn-range'
import { createDebounce } from '@/ui/hooks/debounce'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Options<Item> = Pick<FlatListProps<Item>, 'keyExtractor' | 'onViewableItemsChanged' | 'viewabilityConfig'> & {
  data: readonly Item[]
  placeNow: () => Place
}

/** Implements `onViewableItemsChanged`. Call the returned function whenever the list has moved. */
export function useViewableItems<Item>(options: Options<Item>) {
  const { data, keyExtractor, onViewableItemsChanged, viewabilityConfig = {}, placeNow } = options
  // The default above covers only undefined, so null is caught here.
  const { minimumViewTime = 250, itemVisiblePercentThreshold: percent = 0 } = viewabilityConfig ?? {}

  const tell = useLatestCallback(() => {
    const place = placeNow()
    // Without a measured length or without items nothing is reported, not even an empty list.
    if (!place.length || !place.count) return
    const viewableItems = seenAt(place, percent).map(index => {
      return { item: data[index], index, key: keyExtractor?.(data[index], index) ?? '', isViewable: true }
    })
    // `changed` repeats the whole list and is no difference from the last report, so items that
    // have left are not named.
    onViewableItemsChanged?.({ viewableItems, changed: viewableItems })
  })
  const [debounce] = useState(() => createDebounce(tell))
  const update = useLatestCallback(() => {
    if (onViewableItemsChanged) debounce.wait(minimumViewTime)
  })
  useEffect(() => {
    update()
    return debounce.stop
  }, [update, debounce, data])
  return update
}
