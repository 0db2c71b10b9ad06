let isTouched = false
let untouchedSince = -Infinity
const waiting = new Set<() => void>()

export function noteTouchStart() {
  isTouched = true
  waiting.forEach(plan => plan())
}

/** Returns false if the touch began elsewhere. */
export function noteTouchEnd(): boolean {
  if (!isTouched) return false
  isTouched = false
  untouchedSince = Date.now()
  waiting.forEach(plan => plan())
  return true
}

/** Runs the work once the tabs have not been touched for `rest` milliseconds. Returns a function that cancels it. */
export function afterTouches(work: () => void, rest: number): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined
  const cancel = () => {
    clearTimeout(timer)
    waiting.delete(plan)
  }
  const plan = () => {
    clearTimeout(timer)
    if (isTouched) return
    timer = setTimeout(
      () => {
        cancel()
        work()
      },
      Math.max(0, untouchedSince + rest - Date.now()),
    )
  }
  waiting.add(plan)
  plan()
  return cancel
}
