import type { AppState, AppThunk } from '@/app/store/state'
import { DAYS_NAMES_LIST_MUTABLE } from '@/core/dates/constants'
import { isSame } from '@/core/store/keep-unchanged'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { transformHabitForEdit } from './editing-body'
import { getUserHabitDraft, getUserHabitId } from './getters'
import { userHabitIsCustom } from './predicates'
import type { UserHabitDraft } from './records'
import { selectUserHabitEvenDeleted } from './selectors'
import { createUserHabitDraftAC, updateUserHabitDraft } from './slice'
import { EMPTY_TIME } from './time-slots'

/** The initial draft of the edit screen. Unknown habits give a draft with the id -1. */
export const selectHabitDraftForEdit = createSelectorByKey(
  getUserHabitId,
  selectUserHabitEvenDeleted,
  (habit): UserHabitDraft => ({
    id: habit?.id ?? -1,
    is_custom: habit?.is_custom ?? false,
    ...(habit && userHabitIsCustom(habit) && { name: habit.name, icon_id: habit.icon_id }),
    repeat_days: habit?.repeat_days.length ? habit.repeat_days : DAYS_NAMES_LIST_MUTABLE,
    // A habit needs a slot to be checked off.
    times: habit?.times.length === 0 ? [EMPTY_TIME] : (habit?.times ?? []),
    places: habit?.places ?? null,
    reflection_reminder_time: habit?.reflection_reminder_time,
    has_reflection_notify: habit?.has_reflection_notify,
    small_steps_value: habit?.small_steps_value,
    small_steps_unit: habit?.small_steps_unit,
    habit_hook_text: habit?.habit_hook_text,
    habit_hook_remind_before_seconds: habit?.habit_hook_remind_before_seconds,
    reward_key: habit?.reward_key,
  }),
)

/** Whether saving the draft would change the habit. */
export const selectIsHabitChanged = (state: AppState) => {
  const draft = getUserHabitDraft(state)
  const saved = selectHabitDraftForEdit(state, { userHabitId: draft?.id })
  return !isSame(transformHabitForEdit(saved), transformHabitForEdit(draft))
}

/** Takes changes of the saved habit over into its draft, except for fields that the person has changed. */
export const followHabit =
  (before: UserHabitDraft, after: UserHabitDraft): AppThunk =>
  (dispatch, getState) => {
    const draft = getUserHabitDraft(getState())
    if (draft?.id !== after.id) return
    const fields = (Object.keys(after) as (keyof UserHabitDraft)[]).filter(name => isSame(before[name], draft?.[name]))
    dispatch(updateUserHabitDraft(Object.fromEntries(fields.map(name => [name, after[name]]))))
  }

/**
 * For an edit screen that opens above another one. Returns a function that gives that one its draft back, with what has
 * been saved of its habit meanwhile.
 */
export const interruptDraft =
  (draft?: UserHabitDraft): AppThunk<() => void> =>
  (dispatch, getState) => {
    const readSaved = () => selectHabitDraftForEdit(getState(), { userHabitId: draft?.id })
    const before = readSaved()
    return () => {
      dispatch(createUserHabitDraftAC(draft))
      dispatch(followHabit(before, readSaved()))
    }
  }
