const PAGE_LENGTH = 10

/**
 * Long lists are cut from their oldest item on, so that only the newest page can be short. Page 0 is the oldest; the
 * newest is answered when no page or one that does not exist yet is asked for. `items` run from the oldest to the
 * newest, a page from the newest to the oldest.
 */
export function cutPage<Item>(items: Item[], wanted = Infinity) {
  const count = Math.max(1, Math.ceil(items.length / PAGE_LENGTH))
  const page = Math.min(wanted, count - 1)
  return { items: items.slice(page * PAGE_LENGTH, (page + 1) * PAGE_LENGTH).reverse(), page, count }
}
