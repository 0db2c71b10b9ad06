import {
  END_OF_NEW,
  hasOnlyNewContent,
  isGroup,
  isInsightBanner,
  type FeedRun,
  type FeedView,
  type ShownEntry,
} from '../../state/feed-view'
import type { InsightId } from '../../state/records'

/** The second row of stories, at the end of the feed. */
type StoriesEntry = { type: 'stories' }
export type ListEntry = ShownEntry | StoriesEntry

/** In a shorter feed the first row of stories is still visible. */
const MIN_ITEMS_FOR_STORIES_IN_END = 5
const STORIES: StoriesEntry = { type: 'stories' }

const EMPTY: FeedRun = { list: [], fullList: [], from: -1, to: -1 }

/** The consecutive pages from the newest one on. Older, separate pages may be loaded for an article of a story. */
export const getShownRun = ({ lists, pages }: FeedView) => lists[pages[0]] ?? EMPTY

/** The entries of the list. Its end is only added once the whole feed is loaded. */
export function getEntries(view: FeedView, hasStories: boolean, isOnlyBookmark: boolean): ListEntry[] {
  const run = getShownRun(view)
  const { to } = run
  // Bookmarks have no end of new content.
  const list = isOnlyBookmark ? run.list.filter(entry => !isInsightBanner(entry)) : run.list
  if (to !== 0) return list
  return [
    ...list,
    ...(hasStories && view.last && list.length > MIN_ITEMS_FOR_STORIES_IN_END ? [STORIES] : []),
    ...(view.last ? [view.last] : []),
    ...(!isOnlyBookmark && hasOnlyNewContent(list) ? [END_OF_NEW] : []),
  ]
}

const holds = (id: InsightId, type: string) => (entry: { id?: InsightId; type: string }) =>
  entry.id === id && entry.type === type

/** The index of an item in the list, and its index in a row if it belongs to one. */
export function findPlace(entries: ListEntry[], id: InsightId, type: string) {
  const isWanted = holds(id, type)
  for (const [index, entry] of entries.entries()) {
    if (entry.type === 'stories' || entry.type === 'new_insights') continue
    if (!isGroup(entry)) {
      if (isWanted(entry)) return { index }
    } else if (entry.items.some(isWanted)) return { index, group: entry }
  }
  return null
}
