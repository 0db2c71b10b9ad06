import { isDraft, original } from '@reduxjs/toolkit'

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

/**
 * Returns `after`, but reuses every part of `before` that is deeply equal. After a reload that brought nothing new, all
 * references stay the same: no selector recomputes, no component renders, nothing is written to the device.
 */
export function keepUnchanged<Value>(before: unknown, after: Value): Value {
  if (before === after || !isObject(before) || !isObject(after)) return after
  if (Array.isArray(before) !== Array.isArray(after)) return after
  const keys = Object.keys(after)
  const merged: Record<string, unknown> = Array.isArray(after) ? ([] as never) : {}
  let isSame = keys.length === Object.keys(before).length
  for (const key of keys) {
    merged[key] = keepUnchanged(before[key], after[key])
    isSame &&= key in before && merged[key] === before[key]
  }
  return (isSame ? before : merged) as Value
}

/** Whether both are deeply equal. */
export const isSame = (one: unknown, other: unknown) => keepUnchanged(one, other) === one

/** Merges changes into a record. Returns the same record if nothing has changed. */
export function mergeChanges<Fields extends object>(state: Fields, changes: Partial<Fields>): Fields {
  // Inside of `createSlice` it is a draft, which is slow to compare. Changes made to it before this call are lost.
  const record = isDraft(state) ? (original<object>(state) as Fields) : state
  const merged = { ...record }
  let isSame = true
  for (const name of Object.keys(changes) as (keyof Fields)[]) {
    merged[name] = keepUnchanged(record[name], changes[name]) as Fields[typeof name]
    isSame &&= name in record && merged[name] === record[name]
  }
  return isSame ? record : merged
}
