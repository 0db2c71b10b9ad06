/*
 * Changes fields of feed items without mutating anything, for state kept in pages, in one list or
 * in several named lists. Each exported function returns its input object when nothing matches, so
 * a change can be detected by comparing references. An item is matched by id and type together.
 */
import type { FeedCarousel, FeedEntry, InsightId, InsightItem, PageMap } from './records'

export type ItemKey = { id: InsightId; type: string }
export type ItemFields = Partial<InsightItem>

const isSame =
  ({ id, type }: ItemKey) =>
  (entry: FeedEntry) =>
    entry.id === id && entry.type === type

const replaceAt = <Item>(list: Item[], index: number, item: Item) => list.map((old, i) => (i === index ? item : old))

const isGroup = (entry: FeedEntry): entry is FeedCarousel => entry.type === 'carousel'

/**
 * Null means not found here, which tells the loop in `updateInPages` to go on. A carousel is never
 * matched itself; only its items are searched, and the first match is replaced.
 */
function updateEntry(entry: FeedEntry, key: ItemKey, fields: ItemFields): FeedEntry | null {
  if (!isGroup(entry)) return isSame(key)(entry) ? { ...entry, ...fields } : null
  const index = entry.items.findIndex(isSame(key))
  return index < 0 ? null : { ...entry, items: replaceAt(entry.items, index, { ...entry.items[index], ...fields }) }
}

/**
 * Updates the first copy, starting at page 0. Unchanged pages and entries stay the same objects, so that they don't
 * re-render.
 */
export function updateInPages(pages: PageMap, key: ItemKey, fields: ItemFields): PageMap {
  // Integer keys are listed in ascending order, so pages 3, 0 and 1 are searched as 0, 1, 3.
  for (const page of Object.keys(pages).map(Number)) {
    for (const [index, entry] of pages[page].entries()) {
      const updated = updateEntry(entry, key, fields)
      if (updated) return { ...pages, [page]: replaceAt(pages[page], index, updated) }
    }
  }
  return pages
}

/** Updates every copy. */
export const updateInList = (list: InsightItem[], key: ItemKey, fields: ItemFields) =>
  list.some(isSame(key)) ? list.map(item => (isSame(key)(item) ? { ...item, ...fields } : item)) : list

export function updateInLists<Lists extends Record<string, InsightItem[]>>(
  lists: Lists,
  key: ItemKey,
  fields: ItemFields,
): Lists {
  const updated = Object.entries(lists).map(([name, list]) => [name, updateInList(list, key, fields)] as const)
  return updated.some(([name, list]) => list !== lists[name]) ? (Object.fromEntries(updated) as Lists) : lists
}
