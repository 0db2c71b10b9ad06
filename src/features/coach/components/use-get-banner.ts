import { useMemo } from 'react'
import type { AppState } from '@/app/store/state'
import { useAppSelector } from '@/core/store/hooks'
import { selectReadStatus } from '@/features/discover/state/insight-selectors'
import type { SuperStoryItem } from '@/features/discover/state/records'
import { getSuperStoryIsWatched } from '@/features/discover/state/story-selectors'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import type { Picture } from '@/ui/pictures/images'
import { getBannerStory } from '../state/super-story-banner'
import { superstoryBannerPictures } from './superstory-banner-pictures'

/** A banner for the super story of a habit. Small once the story was watched. */
export type CoachBanner = {
  type: 'banner'
  userHabitId: number
  story: SuperStoryItem
  image: Picture
  isLarge: boolean
}

const getIsFinished = (state: AppState, storyId: number, userHabitId: number) =>
  getSuperStoryIsWatched(state, { storyId })?.isFull === true &&
  selectReadStatus(state, { itemId: storyId, userHabitId })

export function useGetBanner(id: TodayItem['id'], show: boolean): CoachBanner | null {
  const userHabitId = id as number
  const story = useAppSelector(state => (show ? getBannerStory(state, userHabitId) : null))
  const isFinished = useAppSelector(state => story !== null && getIsFinished(state, story.id, userHabitId))
  return useMemo(() => {
    if (!story) return null
    const pictures = superstoryBannerPictures[(story.id + userHabitId) % superstoryBannerPictures.length]
    const image = isFinished ? pictures.small : pictures.large
    return { type: 'banner', userHabitId, story, image, isLarge: !isFinished }
  }, [story, userHabitId, isFinished])
}
