/*
 * Chooses the list to play from the route params and the store, then keeps it stable while the
 * viewer is open. The order is held in local state, and the content is looked up afresh from the
 * store on each render.
 */
import { useState } from 'react'
import type { StoryRouteParams } from '@/core/navigation/route-params'
import { useAppSelector } from '@/core/store/hooks'
import type { StoryItem, SuperStoryItem } from '../../state/records'
import type { StoriesState } from '../../state/stories-slice'

type Story = StoryItem | SuperStoryItem

/**
 * Compares the type too, so a story and a super story with equal ids stay distinct.
 */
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
  const played = getPlayed(state, params)
  // The opened story goes first if its list lacks it.
  const listed = played.some(isSame(params.item)) ? played : [params.item, ...played]
  const [known, setKnown] = useState(listed)
  // With A and B known and B and C listed, just C is added, giving A, B, C.
  const added = listed.filter(story => !known.some(isSame(story)))
  const row = added.length ? [...known, ...added] : known
  // Setting state during render makes React render again at once. The next pass finds nothing to
  // add, so row is known itself and the loop ends.
  if (row !== known) setKnown(row)

  const { newStories, bookmarkStories, bookmarkSuperStories, superStories } = state
  const all = [...newStories, ...bookmarkStories, ...bookmarkSuperStories, ...Object.values(superStories)]
  // A story gone from the store keeps its last known copy.
  return row.map(story => all.find(isSame(story)) ?? story)
}
