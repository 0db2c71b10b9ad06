/**
 * Browsers report "offline" even if the back end runs on the same computer. So the app counts as connected as long as
 * requests are answered: `fetchApi` reports that with `reportAnswer`.
 */
const CHECK_PAUSE = 5000

let isConnected = true
let ask = () => {}
let timer: ReturnType<typeof setTimeout> | undefined
const listeners = new Set<(isConnected: boolean) => void>()

/** Calls `tell` at once with whether the back end can be reached, and then at every change. */
export function watchConnection(tell: (isConnected: boolean) => void): () => void {
  const listener = (next: boolean) => tell(next)
  listeners.add(listener)
  tell(isConnected)
  return () => void listeners.delete(listener)
}

export function reportAnswer(isAnswered: boolean): void {
  clearTimeout(timer)
  if (!isAnswered) timer = setTimeout(ask, CHECK_PAUSE)
  if (isAnswered === isConnected) return
  isConnected = isAnswered
  listeners.forEach(tell => tell(isConnected))
}

/**
 * While the back end cannot be reached, `sendRequest` is called every few seconds to notice when it is back. The
 * request itself calls `reportAnswer`; an error response counts as an answer too.
 */
export function startConnectionCheck(sendRequest: () => Promise<unknown>): void {
  ask = () => void sendRequest().catch(() => undefined)
  // The browser's events are not reliable, so they only start a check.
  for (const event of ['offline', 'online']) window.addEventListener(event, () => ask())
}
