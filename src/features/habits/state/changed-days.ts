import { createAnswerOrder } from '@/core/store/answer-order'

/**
 * Keeps responses from overwriting checks. Until the server has confirmed a check, a loaded day still has the old
 * state, and so do responses to earlier requests.
 */

/** Orders the responses of "habits/daily-habits" by date. */
export const dailyHabitsOrder = createAnswerOrder<string>()
/** Orders the responses of "courses/calendar-progress" by date, or by user habit id and date. */
export const calendarProgressOrder = createAnswerOrder<string>()

const pendingChanges = new Map<string, Set<Promise<void>>>()

function noteChange(day: string) {
  dailyHabitsOrder.change(day)
  calendarProgressOrder.change(day)
}

/** Call it before a check of this day is shown and sent. Call the returned function after the response. */
export function beginChange(day: string) {
  noteChange(day)
  const changes = pendingChanges.get(day) ?? new Set()
  pendingChanges.set(day, changes)
  let settle!: () => void
  const settled = new Promise<void>(resolve => (settle = resolve))
  changes.add(settled)
  return () => {
    noteChange(day)
    changes.delete(settled)
    if (!changes.size) pendingChanges.delete(day)
    settle()
  }
}

/** Whether the day has pending checks. Then ignore its responses and reload it after `whenSettled`. */
export const isChanging = (day: string) => pendingChanges.has(day)
export const whenSettled = (day: string) => Promise.all(pendingChanges.get(day) ?? [])
