import { useSyncExternalStore } from 'react'
import { today } from './date'
import { watchDay } from './watch-day'

/** Today as "YYYY-MM-DD". Renders the component again at midnight. */
export const useCurrentDay = () => useSyncExternalStore(watchDay, today)
