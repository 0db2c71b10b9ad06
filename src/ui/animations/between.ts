import type { AnimatedNodeInput } from './animated-node-input'

/** Runs from `from` to `to` while `progress` runs from `start` to `end`. Before and after that it stands still. */
export const between = (progress: AnimatedNodeInput, start: number, end: number, from = 0, to = 1) =>
  progress.interpolate({ inputRange: [start, end], outputRange: [from, to], extrapolate: 'clamp' })
