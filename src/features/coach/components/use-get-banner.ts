import { useMemo } from 'react'
import type { AppState } from '@/app/store/state'
import { useAppSelector } from '@/core/store/hooks'
import { selectReadStatus } from '@/features/discover/state/insight-selectors'
import type { SuperStoryItem } from '@/features/discover/state/records'
import {
  getSuperStory,
  getSuperStoryIsWatched,
  selectFirstUserHabitIdWithSuperstory,
} from '@/features/discover/state/story-selectors'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import type { Picture } from '@/ui/pictures/images'
import { TYPES_COACH_MESSAGE } from '../state/constants'
import { getHiddenSuperstoryBanner } from '../state/selectors'
import { superstoryBannerPictures } from './superstory-banner-pictures'

/** A banner for the super story of a habit. Small once the story was watched. */
export type CoachBanner = { type: 'banner'; story: SuperStoryItem; image: Picture; isLarge: boolean }

/** Only the first habit with a super story has a banner, until the person closes it. */
function getBannerStory(state: AppState, userHabitId: TodayItem['id']) {
  if (typeof userHabitId !== 'number' || selectFirstUserHabitIdWithSuperstory(state) !== userHabitId) return null
  const story = getSuperStory(state, { userHabitId })
  return story && !getHiddenSuperstoryBanner(state, { superstoryId: story.id, userHabitId }) ? story : null
}

const getIsFinished = (state: AppState, storyId: number, userHabitId: number) =>
  getSuperStoryIsWatched(state, { storyId })?.isFull === true &&
  selectReadStatus(state, { itemId: storyId, userHabitId })

export function useGetBanner(userHabitId: TodayItem['id'], show: boolean): CoachBanner | null {
  const story = useAppSelector(state => (show ? getBannerStory(state, userHabitId) : null))
  const isFinished = useAppSelector(state => story !== null && getIsFinished(state, story.id, userHabitId as number))
  return useMemo(() => {
    if (!story) return null
    const pictures = superstoryBannerPictures[(story.id + (userHabitId as number)) % superstoryBannerPictures.length]
    const image = isFinished ? pictures.small : pictures.large
    return { type: TYPES_COACH_MESSAGE.BANNER, story, image, isLarge: !isFinished }
  }, [story, userHabitId, isFinished])
}
