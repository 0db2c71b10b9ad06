/** Calls at a moment of today, or at once when it has passed: then `isLate` is true. The answer cancels it. */
export function callAt(moment: Date, call: (isLate: boolean) => void): () => void {
  const wait = moment.getTime() - Date.now()
  if (wait <= 0) call(true)
  const timer = wait > 0 ? setTimeout(call, wait, false) : undefined
  return () => clearTimeout(timer)
}
