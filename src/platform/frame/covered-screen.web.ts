import type { View } from 'react-native'

/**
 * In browsers a screen below another one has `display: none` until the transition back to it starts, so nothing on it
 * can be measured or scrolled. This shows it while `work` runs.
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
