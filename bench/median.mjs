/** Of an even number of values, the middle between the two in the middle. Missing values don't count. */
export function median(values) {
  const sorted = values.filter(value => value !== undefined).sort((a, b) => a - b)
  const half = sorted.length >> 1
  return sorted.length % 2 ? sorted[half] : (sorted[half - 1] + sorted[half]) / 2
}
