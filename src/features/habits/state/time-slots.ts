import type { UserHabitTimeDraft } from './records'

export const EMPTY_TIME: UserHabitTimeDraft = { time: null, reminder: null, has_notify: false }

type Timed = { time?: string | null }

/** Sorts by time; slots without one come last. */
export const getOrderTimes = <Slot extends Timed>(slots: readonly Slot[]): Slot[] =>
  [...slots].sort((a, b) => {
    if (a.time === b.time) return 0
    if (!a.time || !b.time) return Number(!a.time) - Number(!b.time)
    return a.time < b.time ? -1 : 1
  })

export const countTimes = (slots: readonly Timed[]) => slots.filter(({ time }) => time).length

/**
 * Sets the time of the slot at this index, sorted by time. Without an index it fills the first slot without a time, or
 * adds a slot.
 */
export function putTime(slots: readonly UserHabitTimeDraft[], time: UserHabitTimeDraft, index = countTimes(slots)) {
  const ordered = getOrderTimes(slots)
  ordered[Math.min(index, ordered.length)] = { ...ordered[index], ...time }
  return getOrderTimes(ordered)
}

/** Changes the number of slots. Returns null if set times would be lost; then ask which ones to keep. */
export function changeFrequency(slots: UserHabitTimeDraft[], count: number) {
  const missing = count - slots.length
  if (missing === 0) return slots
  if (missing > 0) return [...slots, ...Array.from({ length: missing }, () => ({ ...EMPTY_TIME }))]
  return countTimes(slots) > count ? null : getOrderTimes(slots).slice(0, count)
}

/** Removes a slot. If fewer than `count` would remain, only removes its time. */
export function removeTime(slots: UserHabitTimeDraft[], index: number, count: number) {
  const others = slots.filter((_, i) => i !== index)
  return others.length < count ? [...others, { ...slots[index], ...EMPTY_TIME }] : others
}
