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

/** Where the stories come a second time. */
export type StoriesEntry = { type: 'stories' }
export type ListEntry = ShownEntry | StoriesEntry

/** A shorter feed has its stories in sight. */
const MIN_ITEMS_FOR_STORIES_IN_END = 5
const STORIES: StoriesEntry = { type: 'stories' }

const EMPTY: FeedRun = { list: [], fullList: [], from: -1, to: -1 }

/** The pages that hang together with the newest one. Older ones may be loaded as well, for an article of a story. */
export const getShownRun = ({ lists, pages }: FeedView) => lists[pages[0]] ?? EMPTY

/** What the list shows of the feed: once all of it is loaded, its end as well. */
export function getEntries(view: FeedView, hasStories: boolean, isOnlyBookmark: boolean): ListEntry[] {
  const run = getShownRun(view)
  const { to } = run
  // Among what is saved nothing is news.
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

/** The place of an item in the list, and its place in its row when it stands in one. */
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
