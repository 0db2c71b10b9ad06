/** Calls back at a time of today, or at once with `isLate` if it has passed. Returns a function that cancels it. */
export function callAt(moment: Date, call: (isLate: boolean) => void): () => void {
  const wait = moment.getTime() - Date.now()
  if (wait <= 0) call(true)
  const timer = wait > 0 ? setTimeout(call, wait, false) : undefined
  return () => clearTimeout(timer)
}
