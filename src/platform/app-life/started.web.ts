import { whenIdle } from './idle'

const LONGEST_WAIT = 4000
let start: Promise<void> | undefined

/**
 * For work that the first screen does not need: resolves after the first touch of the page, or after `LONGEST_WAIT`.
 */
export const whenStarted = (): Promise<void> =>
  (start ??= new Promise<void>(resolve => {
    setTimeout(resolve, LONGEST_WAIT)
    globalThis.addEventListener('pointerdown', () => resolve(), { once: true, capture: true })
  }).then(() => whenIdle()))
