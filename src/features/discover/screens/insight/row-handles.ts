import type { SnapListHandle } from '@/ui/lists/snap-list-types'

type KeepRow = (row: SnapListHandle | null) => void

/** Handles of the rows inside the feed, to scroll them to an item. */
export function createRowHandles() {
  const rows: Record<string, SnapListHandle | null> = {}
  const refs: Record<string, KeepRow> = {}
  return {
    /** Returns the same callback for a name every time, otherwise the row would re-render. */
    ref: (name: string | number) => (refs[name] ??= row => void (rows[name] = row)),
    scrollTo: (name: string | number, index: number) => rows[name]?.scrollTo(index, false),
  }
}

export type RowHandles = ReturnType<typeof createRowHandles>
