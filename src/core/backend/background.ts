/** Runs a task without waiting for it and ignores its failure; failed requests are logged anyway. */
export const inBackground = (work: Promise<unknown>) => void work.catch(() => undefined)

/** Resolves when the work has finished, or after the timeout while the work continues. */
export function waitAtMost(ms: number, work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>
  const timeout = new Promise<void>(resolve => (timer = setTimeout(resolve, ms)))
  return Promise.race([work, timeout]).finally(() => clearTimeout(timer))
}
