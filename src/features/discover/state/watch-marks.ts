import type { StoryItem } from './records'

export type StoryWatchMark = {
  /** False: opened, true: watched to the end. */
  isFull: boolean
  /** A Unix timestamp in seconds. */
  timeAdded: number
  isSuper?: true
}
export type WatchMarks = Record<number, StoryWatchMark>

/** A story that returns after this many days counts as new. */
const DAYS_REMEMBERED = 4

function isForgotten({ timeAdded }: StoryWatchMark) {
  const end = new Date(timeAdded * 1000)
  end.setDate(end.getDate() + DAYS_REMEMBERED)
  return end.getTime() <= Date.now()
}

/**
 * Removes the marks of stories that no longer exist. Marks of super stories stay, because those aren't in this list and
 * a watched banner must not return.
 */
export function pruneWatchMarks(marks: WatchMarks, stories: StoryItem[]): WatchMarks {
  const ids = new Set(stories.map(({ id }) => id))
  return Object.fromEntries(
    Object.entries(marks).filter(([id, mark]) => mark.isSuper || (ids.has(Number(id)) && !isForgotten(mark))),
  )
}

/** Unwatched ones first, then by when they were watched. */
export function sortByWatched(stories: StoryItem[], marks: WatchMarks): StoryItem[] {
  const time = ({ id }: StoryItem) => marks[id]?.timeAdded ?? 0
  const isFull = ({ id }: StoryItem) => Number(marks[id]?.isFull ?? false)
  return [...stories].sort((a, b) => time(a) - time(b) || isFull(a) - isFull(b))
}
