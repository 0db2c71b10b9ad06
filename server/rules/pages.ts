const PAGE_LENGTH = 10

/**
 * Pages are counted from the oldest item, so that only the newest page can be incomplete. Without `wanted`, or if that
 * page does not exist yet, it returns the newest one. `items` are ordered from old to new, the page from new to old.
 */
export function cutPage<Item>(items: Item[], wanted = Infinity) {
  const count = Math.max(1, Math.ceil(items.length / PAGE_LENGTH))
  const page = Math.min(wanted, count - 1)
  return { items: items.slice(page * PAGE_LENGTH, (page + 1) * PAGE_LENGTH).reverse(), page, count }
}
