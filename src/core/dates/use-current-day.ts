import { useSyncExternalStore } from 'react'
import { today } from './date'
import { watchDay } from './watch-day'

/** Today as "YYYY-MM-DD", also after a midnight that the screen stays open for. */
export const useCurrentDay = () => useSyncExternalStore(watchDay, today)
