/**
 * A browser calls itself offline although our back end may run on the same computer, so only answers count: whoever
 * sends a request reports whether one came.
 */
const CHECK_PAUSE = 5000

let isConnected = true
let ask: (() => Promise<unknown>) | null = null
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
  if (!isAnswered && ask) timer = setTimeout(check, CHECK_PAUSE)
  if (isAnswered === isConnected) return
  isConnected = isAnswered
  listeners.forEach(tell => tell(isConnected))
}

/** While no answer comes, `ask` is called every few seconds until it resolves. Else a lost connection would stay lost. */
export function startConnectionCheck(askBackEnd: () => Promise<unknown>): void {
  ask = askBackEnd
}

function check(): void {
  ask?.().then(
    () => reportAnswer(true),
    () => reportAnswer(false),
  )
}
