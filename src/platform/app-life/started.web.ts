import { whenIdle } from './idle'

const PATIENCE = 4000
let start: Promise<void> | undefined

/** For what the first screen does without: resolves when somebody first touches the page, or after a while. */
export const whenStarted = (): Promise<void> =>
  (start ??= new Promise<void>(resolve => {
    setTimeout(resolve, PATIENCE)
    globalThis.addEventListener('pointerdown', () => resolve(), { once: true, capture: true })
  }).then(() => whenIdle()))
