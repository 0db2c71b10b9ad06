/** Resolves when the browser or phone is idle, at the latest after `limit` milliseconds. */
export const whenIdle = (limit = 1000): Promise<void> =>
  new Promise(resolve => {
    // Safari has no `requestIdleCallback`.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: limit })
    else setTimeout(resolve, Math.min(limit, 100))
  })

const SMOOTH_FRAME_MS = 50
const LONGEST_WAIT = 2000

/** Resolves when the next frame has been painted and the JavaScript thread is free again. */
const nextFrame = () => new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve)))

/**
 * For work that can wait: resolves once the app renders a frame without delay and is idle. `whenIdle` alone is not
 * enough: while a new screen mounts there are short idle moments too, and long work that starts in one delays the
 * screen.
 */
export async function whenCalm(): Promise<void> {
  const end = Date.now() + LONGEST_WAIT
  // In the background no frames are rendered.
  const timeOut = new Promise<void>(resolve => setTimeout(resolve, LONGEST_WAIT))
  const painted = () => Promise.race([nextFrame(), timeOut])
  await painted()
  let start: number
  do {
    start = Date.now()
    await painted()
  } while (Date.now() - start > SMOOTH_FRAME_MS && Date.now() < end)
  await whenIdle()
}
