import { useMemo } from 'react'

type Options<Item> = { items: readonly Item[]; maxCount: number }

/** What fits into a short row, and how many are left out. The count takes a place of its own. */
export function useGetMaxItems<Item>({ items, maxCount }: Options<Item>) {
  return useMemo(() => {
    if (items.length <= maxCount) return { items, plus: null }
    const kept = items.slice(0, maxCount - 1)
    return { items: kept, plus: items.length - kept.length }
  }, [items, maxCount])
}
