/** Calls `run` once, after `wait` has not been called for some time. */
export function createDebounce(run: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const stop = () => clearTimeout(timer)
  return {
    /** Calls `run` in this many milliseconds. Replaces the time of earlier calls. */
    wait(ms: number) {
      stop()
      timer = setTimeout(run, ms)
    },
    stop,
  }
}
