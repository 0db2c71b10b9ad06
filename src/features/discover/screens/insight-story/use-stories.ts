import { useMemo, useState } from 'react'
import type { StoryRouteParams } from '@/core/navigation/route-params'
import { useAppSelector } from '@/core/store/hooks'
import type { StoryItem, SuperStoryItem } from '../../state/records'
import type { StoriesState } from '../../state/stories-slice'

type Story = StoryItem | SuperStoryItem

const isSame = (one: Story) => (other: Story) => one.id === other.id && one.type === other.type

function getPlayed(stories: StoriesState, { item, list, superStory, isOnlyBookmark }: StoryRouteParams): Story[] {
  if (superStory) return isOnlyBookmark ? stories.bookmarkSuperStories : [item]
  return list ?? (isOnlyBookmark ? stories.bookmarkStories : stories.newStories)
}

/**
 * The stories of the viewer. Stories are only ever appended, so that the open one can't disappear; their likes and
 * bookmarks stay up to date.
 */
export function useStories(params: StoryRouteParams): Story[] {
  const state = useAppSelector(({ stories }) => stories)
  const listed = getPlayed(state, params)
  const [row, setRow] = useState(() => (listed.some(isSame(params.item)) ? listed : [params.item, ...listed]))
  const added = listed.filter(story => !row.some(isSame(story)))
  if (added.length) setRow([...row, ...added])

  const { newStories, bookmarkStories, bookmarkSuperStories, superStories } = state
  return useMemo(() => {
    const all = [...newStories, ...bookmarkStories, ...bookmarkSuperStories, ...Object.values(superStories)]
    return row.map(story => all.find(isSame(story)) ?? story)
  }, [row, newStories, bookmarkStories, bookmarkSuperStories, superStories])
}
