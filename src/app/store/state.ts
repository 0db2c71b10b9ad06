import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import type { AppState } from './slices'

export type { AppState }

export type AppAction = UnknownAction & { payload?: unknown }

/** An action that is a function: it reads the state, dispatches other actions and returns a result to its caller. */
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, AppAction>

export type AppDispatch = ThunkDispatch<AppState, undefined, AppAction>

export type AppStore = {
  getState: () => AppState
  dispatch: AppDispatch
  subscribe: (listener: () => void) => () => void
}
