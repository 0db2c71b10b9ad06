import { whenCalm } from './idle'

let start: Promise<void> | undefined

/** For what the first screen does without: resolves when that screen is drawn and the phone has time. */
export const whenStarted = (): Promise<void> => (start ??= whenCalm())
