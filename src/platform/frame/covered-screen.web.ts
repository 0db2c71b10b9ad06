import type { View } from 'react-native'

/**
 * A browser takes a covered screen out of the layout, and gives it back only once the screen above has begun to move.
 * Until then nothing on it can be measured or scrolled, so it comes back for the moment of the work.
 */
export function whileLaidOut<Answer>(view: View | null, work: () => Answer): Answer {
  let covered = view as unknown as HTMLElement | null
  while (covered && getComputedStyle(covered).display !== 'none') covered = covered.parentElement
  if (!covered) return work()
  const { display } = covered.style
  covered.style.display = 'flex'
  try {
    return work()
  } finally {
    covered.style.display = display
  }
}
