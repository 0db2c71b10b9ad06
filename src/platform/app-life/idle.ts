/** Resolves once the app has drawn what is due, at the latest after `limit` milliseconds. */
export const whenIdle = (limit = 1000): Promise<void> =>
  new Promise(resolve => {
    // Safari has no such call.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: limit })
    else setTimeout(resolve, Math.min(limit, 100))
  })

const PATIENCE = 4000
let start: Promise<void> | undefined

/** For what the first screen does without: resolves when a browser's person first touches the page, or after a while. */
export const whenStarted = (): Promise<void> =>
  (start ??= new Promise<void>(resolve => {
    setTimeout(resolve, PATIENCE)
    globalThis.addEventListener?.('pointerdown', () => resolve(), { once: true, capture: true })
  }).then(() => whenIdle()))
