type Options = {
  /** The part of each window that overlaps the next one. */
  crossing?: number
  /** The length of the whole time line. */
  duration?: number
}

export type TimeWindow = [start: number, end: number]

/** When the item at `index` of `count` moves, if they set off one after another and together fill the time line. */
export function getCrossingStartEndValue(index: number, count: number, options: Options = {}): TimeWindow {
  const { crossing = 0.5, duration = 1 } = options
  const length = duration / (count - count * crossing + crossing)
  const start = length * index * (1 - crossing)
  return [start, start + length]
}

export const getCrossingStartEndValues = (count: number, options?: Options): TimeWindow[] =>
  Array.from({ length: count }, (_, index) => getCrossingStartEndValue(index, count, options))
