import { DAYS_NAMES_LIST_MUTABLE } from '@/core/dates/constants'
import type { UserHabitDraft, UserHabitEditBody, UserHabitTimeDraft } from './records'
import { EMPTY_TIME } from './time-slots'

/** The request body with all fields of the edit screen. Null if the draft isn't a habit. */
function transformPresetHabitForEdit(draft: UserHabitDraft | null): UserHabitEditBody | null {
  if (!draft?.id) return null
  return {
    id: draft.id,
    places: draft.places ?? [],
    // Null means every day for the server too, so only a missing field gets a default.
    repeat_days: draft.repeat_days === undefined ? DAYS_NAMES_LIST_MUTABLE : draft.repeat_days,
    times: draft.times,
    reflection_reminder_time: draft.reflection_reminder_time,
    has_reflection_notify: draft.has_reflection_notify,
    small_steps_value: draft.small_steps_value,
    small_steps_unit: draft.small_steps_unit,
    reward_key: draft.reward_key,
    habit_hook_text: draft.habit_hook_text,
    habit_hook_remind_before_seconds: draft.habit_hook_remind_before_seconds,
  }
}

function transformCustomHabitForEdit(draft: UserHabitDraft | null): UserHabitEditBody | null {
  const body = transformPresetHabitForEdit(draft)
  return (
    body && { ...body, ...(draft?.name && { name: draft.name }), ...(draft?.icon_id && { icon_id: draft.icon_id }) }
  )
}

export const transformHabitForEdit = (draft: UserHabitDraft | null) =>
  draft?.is_custom ? transformCustomHabitForEdit(draft) : transformPresetHabitForEdit(draft)

/**
 * Changes the slot with the patch's id, or the first one. A habit without slots gets one. Ids aren't changed, because
 * the server assigns them.
 */
export function updateTimes(
  times: UserHabitTimeDraft[] = [],
  { id, ...changes }: Partial<UserHabitTimeDraft>,
): UserHabitTimeDraft[] {
  if (!times.length) return [{ ...EMPTY_TIME, ...changes }]
  const changed = times.find(time => id !== undefined && time.id === id) ?? times[0]
  return times.map(time => (time === changed ? { ...time, ...changes } : time))
}
