import { useMemo } from 'react'
import type { AppState } from '@/app/store/state'
import { useAppSelector } from '@/core/store/hooks'
import { getBannerStory } from '@/features/coach/state/super-story-banner'
import { getCarousel, getCarouselUserHabit } from '@/features/discover/state/insight-selectors'
import type { InsightItem, SuperStoryItem } from '@/features/discover/state/records'
import { getSuperStory } from '@/features/discover/state/story-selectors'
import type { TodayItem } from '@/features/habits/state/today-selectors'

export type ContentItem = InsightItem | SuperStoryItem
export type RequestedContent = { userHabitId: TodayItem['id']; data: readonly ContentItem[] }

/** The story at the start of a habit's carousel, unless the coach's banner shows it. */
function getLeadingStory(state: AppState, userHabitId: number | null) {
  const isInBanner = userHabitId !== null && getBannerStory(state, userHabitId) !== null
  return isInBanner ? null : getSuperStory(state, { userHabitId })
}

/** The content for the carousel: for one habit, or for all of them in the grid and beside the card that adds one. */
export function useRequestedContent(userHabitId: TodayItem['id'], isModeMany: boolean): RequestedContent {
  const habitId = typeof userHabitId === 'number' ? userHabitId : null
  const list = useAppSelector(state =>
    isModeMany || habitId === null ? getCarousel(state) : getCarouselUserHabit(state, { userHabitId: habitId }),
  )
  const story = useAppSelector(state => (isModeMany ? null : getLeadingStory(state, habitId)))
  const data = useMemo(() => (story ? [story, ...list] : list), [story, list])
  return useMemo(() => ({ userHabitId, data }), [userHabitId, data])
}

export const equalsItems = (one: RequestedContent, other: RequestedContent) =>
  one.data.length === other.data.length &&
  one.data.every(({ id, type }, index) => id === other.data[index].id && type === other.data[index].type)

export const isExist = ({ data }: RequestedContent) => data.length > 0
