import { createAnswerOrder } from '@/core/store/answer-order'

/**
 * Keeps loads from undoing checks. Between the moment when a check is shown and the moment when the server has taken it
 * a load of that day brings the old state, and so does an answer that was asked for before.
 */

/** For the answers of "habits/daily-habits", by date. */
export const dailyHabitsOrder = createAnswerOrder<string>()
/** For the answers of "courses/calendar-progress": by date, or by user habit id and date. */
export const calendarProgressOrder = createAnswerOrder<string>()

const underWay = new Map<string, Set<Promise<void>>>()

function noteChange(day: string) {
  dailyHabitsOrder.change(day)
  calendarProgressOrder.change(day)
}

/** A check of this day is about to be shown and sent. Call what it returns when the server has answered. */
export function beginChange(day: string) {
  noteChange(day)
  const changes = underWay.get(day) ?? new Set()
  underWay.set(day, changes)
  let settle!: () => void
  const settled = new Promise<void>(resolve => (settle = resolve))
  changes.add(settled)
  return () => {
    noteChange(day)
    changes.delete(settled)
    if (!changes.size) underWay.delete(day)
    settle()
  }
}

/** Answers of these days are of no use now: ask again after `whenSettled`. */
export const isChanging = (day: string) => underWay.has(day)
export const whenSettled = (day: string) => Promise.all(underWay.get(day) ?? [])
