/** For work that nobody waits for and whose failure changes nothing: requests report their own. */
export const inBackground = (work: Promise<unknown>) => void work.catch(() => undefined)
