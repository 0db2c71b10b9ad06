import type { Reducer, UnknownAction } from '@reduxjs/toolkit'
import { ROOT_ACTIONS_TYPES } from './root-actions'

/** Lets a reducer made by `createSlice` handle "ROOT/MIGRATION" like all others. */
export function prepareReducer<State extends object>(reducer: Reducer<State>): Reducer<State> {
  return (state: State | undefined, action: UnknownAction) =>
    state && action.type === ROOT_ACTIONS_TYPES.MIGRATION ? { ...state } : reducer(state, action)
}
