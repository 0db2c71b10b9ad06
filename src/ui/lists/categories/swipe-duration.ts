type Swipe = { duration: number; fullPath: number; progress: number }

/** What is left of a slide's time after a finger has pulled it part of the way. */
export function getDuration({ duration, fullPath, progress }: Swipe) {
  // A mouse can leave the window and pull further than the whole way.
  const travelled = Math.min(Math.abs(progress), fullPath)
  return duration * Math.sqrt(1 - travelled / fullPath)
}
