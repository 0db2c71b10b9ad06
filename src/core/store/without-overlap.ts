/**
 * A call during a run starts another run after it, so that no run sees a half-finished change. An error is logged and
 * not thrown, because the caller may be any code that changes the store.
 */
export function withoutOverlap(run: () => void) {
  let isRunning = false
  let mustRunAgain = false
  return () => {
    mustRunAgain = true
    if (isRunning) return
    isRunning = true
    try {
      while (mustRunAgain) {
        mustRunAgain = false
        run()
      }
    } catch (error) {
      console.warn('A step of a flow failed', error)
    } finally {
      isRunning = false
    }
  }
}
