import type { StoryItem, SuperStoryItem } from './records'

type Story = StoryItem | SuperStoryItem
type Stories = Story[] | Record<number, Story>

export type StoryFields = Pick<Story, 'is_liked' | 'likes_count' | 'in_bookmarks'>

/** Updates the fields in every copy of the story. Returns the same collection if there is none. */
export function updateStories<Collection extends Stories>(
  stories: Collection,
  { id, type }: Pick<Story, 'id' | 'type'>,
  fields: StoryFields,
) {
  // A story and a super story may have the same id.
  const isMeant = (story: Story) => story.id === id && story.type === type
  if (!Object.values(stories).some(isMeant)) return stories
  const update = <Item extends Story>(story: Item) => (isMeant(story) ? { ...story, ...fields } : story)
  if (Array.isArray(stories)) return stories.map(update) as unknown as Collection
  return Object.fromEntries(Object.entries(stories).map(([key, story]) => [key, update(story)])) as Collection
}

/** Bookmarks were just loaded, so their likes and bookmark flags are copied to the other lists. */
export const copyMarks = <Collection extends Stories>(stories: Collection, bookmarks: Story[]) =>
  bookmarks.reduce(
    (newest, { id, type, is_liked, likes_count, in_bookmarks }) =>
      updateStories(newest, { id, type }, { is_liked, likes_count, in_bookmarks }),
    stories,
  )
