/**
 * Values by day ("YYYY-MM-DD"). Slices keep them in two records, recent and earlier, so that a change copies only the
 * small recent one. For a day that is in both, the recent record counts.
 */
export type Days<Value> = Record<string, Value>

const MANY_DAYS = 100

/** Call it before a change: moves the recent days to the earlier ones once there are many. */
export function archiveRecentDays<Value>(
  recent: Days<Value>,
  earlier: Days<Value>,
): [recent: Days<Value>, earlier: Days<Value>] {
  if (Object.keys(recent).length <= MANY_DAYS) return [recent, earlier]
  return [{}, Object.keys(earlier).length ? { ...earlier, ...recent } : recent]
}
