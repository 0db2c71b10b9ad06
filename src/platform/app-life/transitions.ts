// React Native's `InteractionManager` no longer waits for animations, so the app counts its running transitions itself.
let running = 0
const waiting = new Set<() => void>()

/**
 * Call it at the start of an animation that `afterTransitions` has to wait for, and the returned function at its end.
 */
export function beginTransition(): () => void {
  let isRunning = true
  running++
  return () => {
    if (!isRunning) return
    isRunning = false
    if (--running === 0) [...waiting].forEach(start => start())
  }
}

/**
 * Runs the work once no transition is running, at the latest after `limit` milliseconds. Returns a function that
 * cancels it.
 */
export function afterTransitions(work: () => void, limit = 500): () => void {
  const cancel = () => {
    clearTimeout(timer)
    waiting.delete(start)
  }
  const start = () => {
    cancel()
    work()
  }
  const timer = setTimeout(start, running ? limit : 0)
  if (running) waiting.add(start)
  return cancel
}
