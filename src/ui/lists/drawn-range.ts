/** The first and the last rendered item. */
type Range = { first: number; last: number }

export type Place = {
  /** Start, from the first item, and length of the visible part. */
  offset: number
  length: number
  /** Length of an item. */
  size: number
  count: number
}

/** The visible items, and those in `around` further lengths of the list on both sides. */
export function rangeAt({ offset, length, size, count }: Place, around = 0): Range {
  const within = (index: number) => Math.max(0, Math.min(Math.floor(index), count - 1))
  return { first: within((offset - around * length) / size), last: within((offset + (1 + around) * length - 1) / size) }
}

/** Adds a few of the wanted items, the nearest ones first, and removes those that are no longer wanted. */
export function approach(drawn: Range, wanted: Range, seen: Range, few: number): Range {
  let first = Math.max(drawn.first, wanted.first)
  let last = Math.min(drawn.last, wanted.last)
  for (let i = 0; i < few && (first > wanted.first || last < wanted.last); i++) {
    const isBefore = last === wanted.last || (first > wanted.first && seen.first - first < last - seen.last)
    if (isBefore) first--
    else last++
  }
  return { first, last }
}

/** Both ranges together, or only the wanted one if there is a gap between them. */
export const join = (drawn: Range, wanted: Range): Range =>
  drawn.last + 1 < wanted.first || wanted.last + 1 < drawn.first
    ? wanted
    : { first: Math.min(drawn.first, wanted.first), last: Math.max(drawn.last, wanted.last) }

export const isSame = (a: Range, b: Range) => a.first === b.first && a.last === b.last
export const holds = (a: Range, b: Range) => a.first <= b.first && a.last >= b.last

/** The items of which at least this percentage is visible. */
export function seenAt(place: Place, percent: number): number[] {
  const { offset, length, size } = place
  const { first, last } = rangeAt(place)
  const partOf = (index: number) => Math.min((index + 1) * size, offset + length) - Math.max(index * size, offset)
  // Browsers scroll to whole pixels.
  return Array.from({ length: last - first + 1 }, (_, i) => first + i).filter(
    index => partOf(index) >= (size * percent) / 100 - 1,
  )
}
