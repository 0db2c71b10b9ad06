import { memo, type Ref } from 'react'
import { View } from 'react-native'
import type { InsightId, InsightItem, SuperStoryItem } from '@/features/discover/state/records'
import type { TodayItem } from '@/features/habits/state/today-selectors'

export type CarouselHandle = {
  scrollToItem: (id: InsightId, type: string) => void
  /** Cards that were reported as seen are reported again. */
  clearLastViewable: () => void
  getLastViewableItemIndex: () => number
}

export type CarouselProps = {
  ref?: Ref<CarouselHandle>
  userHabitId: TodayItem['id']
  isModeMany: boolean
  isReady: boolean
  toItem: (item: InsightItem | SuperStoryItem) => void
  onAddToWatched: (item: InsightItem | SuperStoryItem, index: number, userHabitId: TodayItem['id']) => void
  scrollTo: (place: { x?: number; y?: number; animated?: boolean }) => void
}

// PROVISIONAL: the row of content is still to be made.
export const CarouselComponent = memo(function CarouselComponent(_: CarouselProps) {
  return <View />
})
