/**
 * Records by day ("YYYY-MM-DD") in two parts. A change copies the recent part only, however many years lie in the other.
 * A day that is in both counts as the recent part has it.
 */
export type Days<Value> = Record<string, Value>

const MANY_DAYS = 100

/** Call it before a change: once the recent part holds many days, they move to the earlier ones. */
export function makeRoom<Value>(
  recent: Days<Value>,
  earlier: Days<Value>,
): [recent: Days<Value>, earlier: Days<Value>] {
  if (Object.keys(recent).length <= MANY_DAYS) return [recent, earlier]
  return [{}, Object.keys(earlier).length ? { ...earlier, ...recent } : recent]
}
