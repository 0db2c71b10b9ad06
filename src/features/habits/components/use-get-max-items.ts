import { useMemo } from 'react'

type Options<Item> = { items: readonly Item[]; maxCount: number }

/** The items that fit into a short row, and the number of remaining ones, which takes up one place. */
export function useGetMaxItems<Item>({ items, maxCount }: Options<Item>) {
  return useMemo(() => {
    if (items.length <= maxCount) return { items, plus: null }
    const kept = items.slice(0, maxCount - 1)
    return { items: kept, plus: items.length - kept.length }
  }, [items, maxCount])
}
