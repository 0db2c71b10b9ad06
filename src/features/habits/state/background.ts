/** For work that nobody waits for and whose failure changes nothing: requests report their own. */
export const inBackground = (work: Promise<unknown>) => void work.catch(() => undefined)

/** Settles with the work, or after so many milliseconds while the work goes on. */
export function waitAtMost(ms: number, work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>
  const patience = new Promise<void>(resolve => (timer = setTimeout(resolve, ms)))
  return Promise.race([work, patience]).finally(() => clearTimeout(timer))
}
