import { useEffect, useRef } from 'react'
import type { FlatListProps } from 'react-native'
import type { Place } from './drawn-range'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Options = Pick<FlatListProps<unknown>, 'onEndReached' | 'onEndReachedThreshold'> & {
  count: number
  placeNow: () => Place
}

/** Implements `onEndReached`. Call the returned function whenever the list has moved. */
export function useEndReached({ onEndReached, onEndReachedThreshold, count, placeNow }: Options) {
  /** The number of items when the end was last reported; 0 once the list has left it again. */
  const reportedAt = useRef(0)
  const update = useLatestCallback(() => {
    const { offset, length, size } = placeNow()
    const distanceFromEnd = count * size - offset - length
    const isNear = length > 0 && distanceFromEnd <= (onEndReachedThreshold ?? 2) * length
    if (isNear && reportedAt.current !== count) onEndReached?.({ distanceFromEnd })
    reportedAt.current = isNear ? count : 0
  })
  useEffect(update, [update, count])
  return update
}
