import type { SnapListHandle } from '@/ui/lists/snap-list-types'

type KeepRow = (row: SnapListHandle | null) => void

/** The rows inside the feed, by group or place, so that they can be scrolled to an item. */
export function createRowHandles() {
  const rows: Record<string, SnapListHandle | null> = {}
  const refs: Record<string, KeepRow> = {}
  return {
    /** The same for each name every time, or the row would be drawn again. */
    ref: (name: string | number) => (refs[name] ??= row => void (rows[name] = row)),
    scrollTo: (name: string | number, index: number) => rows[name]?.scrollTo(index, false),
  }
}

export type RowHandles = ReturnType<typeof createRowHandles>
