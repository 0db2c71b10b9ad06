import type { AppState, AppThunk } from '@/app/store/state'

/** Functions of `src/app` that features call but may not import. `connectRooms` sets them before anything else runs. */
export type AppTasks = {
  initAppData: () => AppThunk<Promise<void>>
  resetAppState: (keep?: (keyof AppState)[]) => AppThunk
  /** Reloads the app's JavaScript after storing the current state. */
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
