type Swipe = { duration: number; fullPath: number; progress: number }

/** The time for the rest of a slide, after a finger has dragged it part of the way. */
export function getDuration({ duration, fullPath, progress }: Swipe) {
  // A mouse can leave the window and drag further than `fullPath`.
  const travelled = Math.min(Math.abs(progress), fullPath)
  return duration * Math.sqrt(1 - travelled / fullPath)
}
