import { whenCalm } from './idle'

let start: Promise<void> | undefined

/** For work that the first screen does not need: resolves when that screen is rendered and the app is idle. */
export const whenStarted = (): Promise<void> => (start ??= whenCalm())
