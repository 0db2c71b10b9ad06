import type { FeedEntry, InsightId, StoryItem, SuperStoryItem } from './records'

type Entry = FeedEntry | StoryItem | SuperStoryItem
/** A list, or a record of lists or items. */
type Collection = Entry[] | Record<number, Entry[] | Entry>
export type FoundItem = Exclude<Entry, { type: 'carousel' }>

const itemsOf = (entry: Entry): Entry[] =>
  'in_carousel' in entry && entry.in_carousel && 'items' in entry ? entry.items : [entry]

function findItemInFeed(collection: Collection, id: InsightId, type: string): FoundItem | null {
  const entries = Object.values(collection).flat() as Entry[]
  const found = entries.flatMap(itemsOf).find(item => item.id === id && item.type === type)
  return (found as FoundItem | undefined) ?? null
}

export function findItemInFeeds(collections: Collection[], id: InsightId, type: string) {
  for (const collection of collections) {
    const found = findItemInFeed(collection, id, type)
    if (found) return found
  }
  return null
}
