/**
 * A browser calls itself offline although our back end may run on the same computer, so only answers count: whoever
 * sends a request reports whether one came.
 */
const CHECK_PAUSE = 5000

let isConnected = true
let ask = () => {}
let timer: ReturnType<typeof setTimeout> | undefined
const listeners = new Set<(isConnected: boolean) => void>()

/** Tells at once whether the back end can be reached, and then every change. */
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
 * While no answer comes, `sendRequest` is called every few seconds; else a lost connection would stay lost. Like every
 * request it reports by itself whether it was answered. An answer that refuses is one too.
 */
export function startConnectionCheck(sendRequest: () => Promise<unknown>): void {
  ask = () => void sendRequest().catch(() => undefined)
  // What the browser says is a reason to ask, no more.
  for (const event of ['offline', 'online']) window.addEventListener(event, () => ask())
}
