/**
 * A debounced call of `run`. Lists call `wait` at every scroll event, so it does not replace the timer each time: a
 * timer that fires too early starts another one for the rest.
 */
export function createDebounce(run: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let firesAt = 0
  let due = 0

  const stop = () => {
    clearTimeout(timer)
    timer = undefined
  }
  const wake = () => {
    timer = undefined
    if (due > performance.now()) set()
    else run()
  }
  const set = () => {
    firesAt = due
    // Timers drop fractions of a millisecond, and would fire too early several times in a row.
    timer = setTimeout(wake, Math.ceil(due - performance.now()))
  }
  return {
    /** Calls `run` in this many milliseconds. Replaces the time of earlier calls. */
    wait(ms: number) {
      due = performance.now() + ms
      if (timer && due >= firesAt) return
      stop()
      set()
    },
    stop,
  }
}
