import type { AppState, AppThunk } from '@/app/store/state'

/** What only the whole app can do. `src/app/start` hands it over before anything else runs. */
export type AppTasks = {
  initAppData: () => AppThunk<Promise<void>>
  resetAppState: (keep?: (keyof AppState)[]) => AppThunk
  /** The loading screen has handed over; taps on notifications that waited are dealt with now. */
  ready: () => void
  isReadyApplication: () => Promise<true>
  /** Starts the scripts anew, with what the store holds now. */
  restart: () => Promise<void>
}

let given: AppTasks | undefined

export function setAppTasks(tasks: AppTasks) {
  given = tasks
}

export function appTasks(): AppTasks {
  if (!given) throw new Error('setAppTasks has not run yet')
  return given
}
