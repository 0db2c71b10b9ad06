import { useBackButton } from './use-back-button'

/** Disables the system's back button, for screens that are left only by their own buttons, or while they are busy. */
export const useNoWayBack = (isNeeded = true) => useBackButton(() => undefined, isNeeded)
