/**
 * Calls `run` once nobody has asked it to wait any more. A list asks at every step of a movement; to stop a timer and
 * set a new one each time would take longer than all else that it does then.
 */
export function createPause(run: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let ring = 0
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
    ring = due
    // Timers drop what is less than a millisecond, and would wake too early several times in a row.
    timer = setTimeout(wake, Math.ceil(due - performance.now()))
  }
  return {
    /** At least so many milliseconds from now, whatever was asked before. */
    wait(ms: number) {
      due = performance.now() + ms
      if (timer && due >= ring) return
      stop()
      set()
    },
    stop,
  }
}
