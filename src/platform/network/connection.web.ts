/**
 * Browsers report "offline" even if the back end runs on the same computer, and ad blockers refuse single requests. So
 * neither counts alone: both start a check, whose own request decides.
 */
const CHECK_PAUSE = 2000

let isConnected = true
let isChecking = false
let isAnswered = async () => true
let timer: ReturnType<typeof setTimeout> | undefined
const listeners = new Set<(isConnected: boolean) => void>()

/** Calls `tell` at once with whether the back end can be reached, and then at every change. */
export function watchConnection(tell: (isConnected: boolean) => void): () => void {
  listeners.add(tell)
  tell(isConnected)
  return () => void listeners.delete(tell)
}

/** For requests without any answer. While the connection is lost, the check repeats itself every few seconds. */
export async function checkConnection(): Promise<void> {
  if (isChecking) return // also when the check's own request is lost
  isChecking = true
  clearTimeout(timer)
  const next = await isAnswered()
  isChecking = false
  if (!next) timer = setTimeout(checkConnection, CHECK_PAUSE)
  if (next === isConnected) return
  isConnected = next
  listeners.forEach(tell => tell(isConnected))
}

/** `sendRequest` resolves to whether there was a response, even one that refuses. */
export function startConnectionCheck(sendRequest: () => Promise<boolean>): void {
  isAnswered = sendRequest
  for (const event of ['offline', 'online']) window.addEventListener(event, checkConnection)
}
