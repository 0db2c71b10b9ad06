/** Resolves once the app has drawn what is due, at the latest after `limit` milliseconds. */
export const whenIdle = (limit = 1000): Promise<void> =>
  new Promise(resolve => {
    // Safari has no such call.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: limit })
    else setTimeout(resolve, Math.min(limit, 100))
  })

const CALM_MS = 50

/** Resolves when the next picture is on the screen and the app answers again. */
const nextPicture = () => new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve)))

/**
 * For what a new screen does without: resolves once it answers a finger at once, and then has a free moment. Right after
 * it has come in there are short breaks too, in which the app would begin something long.
 */
export async function whenCalm(limit = 2000): Promise<void> {
  const end = Date.now() + limit
  // Out of sight nothing is drawn.
  const timeOut = new Promise<void>(resolve => setTimeout(resolve, limit))
  const drawn = () => Promise.race([nextPicture(), timeOut])
  await drawn()
  let start: number
  do {
    start = Date.now()
    await drawn()
  } while (Date.now() - start > CALM_MS && Date.now() < end)
  await whenIdle()
}
