import { afterTransitions } from '@/platform/app-life/transitions'

type Navigation = { isFocused: () => boolean; addListener: (event: never, listener: () => void) => () => void }

/** The end of a transition is announced; this only catches screens that have missed it. */
const LONGEST_TRANSITION = 2000

/**
 * Calls `work` when the transition to a screen has ended. Over a slow connection the code of a screen may arrive later
 * than that; then it is called at once. May call more than once. Returns a function that ends it.
 */
export function afterOpening(navigation: Navigation, work: () => void): () => void {
  const cancel = navigation.isFocused() ? afterTransitions(work, LONGEST_TRANSITION) : () => {}
  const stopListening = navigation.addListener('transitionEnd' as never, work)
  return () => {
    cancel()
    stopListening()
  }
}
