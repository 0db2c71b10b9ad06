// `InteractionManager` waits for nothing any more, so the app counts its running transitions itself.
let running = 0
const waiting = new Set<() => void>()

/** Call it at the start of an animation that others wait for, and the answer at its end. */
export function beginTransition(): () => void {
  let isRunning = true
  running++
  return () => {
    if (!isRunning) return
    isRunning = false
    if (--running === 0) [...waiting].forEach(start => start())
  }
}

/** Runs the work once nothing moves, at the latest after `limit` milliseconds. The answer cancels it. */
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
