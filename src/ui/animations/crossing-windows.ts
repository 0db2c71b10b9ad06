type Options = {
  /** The part of each item's time that overlaps that of the next one, from 0 to 1. */
  crossing?: number
  /** The duration of the whole animation. */
  duration?: number
}

export type TimeWindow = [start: number, end: number]

/** When the item at `index` of `count` starts and ends in a staggered animation. */
function getCrossingStartEndValue(index: number, count: number, options: Options = {}): TimeWindow {
  const { crossing = 0.5, duration = 1 } = options
  const length = duration / (count - count * crossing + crossing)
  const start = length * index * (1 - crossing)
  return [start, start + length]
}

export const getCrossingStartEndValues = (count: number, options?: Options): TimeWindow[] =>
  Array.from({ length: count }, (_, index) => getCrossingStartEndValue(index, count, options))
