import { createSelector, lruMemoize } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'

type Read<Args extends unknown[], Value> = (state: AppState, ...args: Args) => Value

/**
 * A memoized selector with one cached result for each key, so that the items of a list do not evict each other's.
 * The input selectors get the caller's further arguments too, for example a user habit id.
 */
export function createSelectorByKey<Args extends unknown[], Inputs extends unknown[], Result>(
  keyOf: (state: AppState, ...args: Args) => PropertyKey,
  ...parts: [...{ [I in keyof Inputs]: Read<Args, Inputs[I]> }, (...inputs: Inputs) => Result]
): Read<Args, Result> {
  const memos = new Map<PropertyKey, Read<Args, Result>>()
  return (state, ...args) => {
    const key = keyOf(state, ...args)
    let select = memos.get(key)
    if (!select) {
      const compute = parts[parts.length - 1] as (...inputs: unknown[]) => Result
      const inputs = parts.slice(0, -1) as Read<Args, unknown>[]
      // One result is enough: a key stands for one set of arguments.
      select = createSelector(inputs, compute, {
        memoize: lruMemoize,
        argsMemoize: lruMemoize,
      } as object) as unknown as Read<Args, Result>
      memos.set(key, select)
    }
    return select(state, ...args)
  }
}
