import type { UserHabitTimeDraft } from './records'

export const EMPTY_TIME: UserHabitTimeDraft = { time: null, reminder: null, has_notify: false }

type Timed = { time?: string | null }

/** By time of day, those without a time last. Equal ones keep their order. */
export const getOrderTimes = <Slot extends Timed>(slots: readonly Slot[]): Slot[] =>
  [...slots].sort((a, b) => {
    if (a.time === b.time) return 0
    if (!a.time || !b.time) return Number(!a.time) - Number(!b.time)
    return a.time < b.time ? -1 : 1
  })

export const countTimes = (slots: readonly Timed[]) => slots.filter(({ time }) => time).length

/**
 * Lays a time over the slot at this place in the order of the day. Without a place it fills the first slot that has no
 * time, or becomes a slot of its own.
 */
export function putTime(slots: readonly UserHabitTimeDraft[], time: UserHabitTimeDraft, index = countTimes(slots)) {
  const ordered = getOrderTimes(slots)
  ordered[Math.min(index, ordered.length)] = { ...ordered[index], ...time }
  return getOrderTimes(ordered)
}

/** The slots for so many times a day. Null when times would be lost that somebody has set: ask which ones. */
export function changeFrequency(slots: UserHabitTimeDraft[], count: number) {
  const missing = count - slots.length
  if (missing === 0) return slots
  if (missing > 0) return [...slots, ...Array.from({ length: missing }, () => ({ ...EMPTY_TIME }))]
  return countTimes(slots) > count ? null : getOrderTimes(slots).slice(0, count)
}

/** Takes a slot away. When fewer than `count` would be left it stays, without its time. */
export function removeTime(slots: UserHabitTimeDraft[], index: number, count: number) {
  const others = slots.filter((_, i) => i !== index)
  return others.length < count ? [...others, { ...slots[index], ...EMPTY_TIME }] : others
}
