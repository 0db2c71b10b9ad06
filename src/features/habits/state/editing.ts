import type { AppThunk } from '@/app/store/state'
import { inBackground, waitAtMost } from '@/core/backend/background'
import { connected } from '@/core/backend/connection'
import { isSame } from '@/core/store/keep-unchanged'
import { t } from '@/core/texts'
import { renewDailyHabits } from '@/features/courses/state/loading'
import { expireStatsJourney, fetchMilestones } from '@/features/statistics/state/loading'
import { habitChanged, type HabitPart } from './announcements'
import { fetchCalendarProgressToToday } from './calendar-actions'
import { transformHabitForEdit } from './editing-body'
import { getUserHabit, getUserHabitDraft } from './getters'
import type { HabitType, UserHabit, UserHabitChanges, UserHabitEditBody } from './records'
import { fetchUsersHabits } from './loading'
import { putEditHabitAPI } from './requests'
import { createUserHabitDraftAC, editUserHabitAction } from './slice'

type AskedPart = { type: HabitType; part: HabitPart }

const latestEdits = new Map<number, Promise<boolean>>()

/**
 * Changes fields of a habit on the server, then in the store. Resolves to whether it has succeeded; never rejects. Edits
 * of one habit are sent one after the other, so that the last one wins in both places.
 */
export const updateUserHabit =
  (body: UserHabitEditBody, asked?: AskedPart): AppThunk<Promise<boolean>> =>
  dispatch => {
    const edit = () => dispatch(sendEdit(body, asked))
    const result = latestEdits.get(body.id)?.then(edit) ?? edit()
    latestEdits.set(body.id, result)
    return result
  }

/** Edits a setting that affects reminders, which are always rescheduled. */
export const updateUserHabitAndRescheduleNotification = (
  id: number,
  type: HabitType,
  fields: UserHabitChanges,
  kind: 'remind' | 'reflection',
) => updateUserHabit({ id, ...fields }, { type, part: kind === 'remind' ? 'times' : 'reflection' })

export const updateVisualMotivation = (
  userHabitId: number | string,
  visual_motivation_id: number | null,
  motivation_text: string | null,
) => updateUserHabit({ id: Number(userHabitId), visual_motivation_id, motivation_text })

const sendEdit =
  (body: UserHabitEditBody, asked?: AskedPart): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const userHabitId = body.id
    const before = getUserHabit(getState(), { userHabitId })
    try {
      const userHabit = await putEditHabitAPI(body)
      dispatch(editUserHabitAction(userHabit))
      // Waits for the updates, so that the next screen shows the new day, unless the connection is slow.
      await waitAtMost(LONGEST_WAIT, dispatch(followEdit(before, userHabit, asked)))
      return true
    } catch {
      // Another device may have deleted the habit.
      inBackground(dispatch(fetchUsersHabits()))
      return false
    }
  }

const LONGEST_WAIT = 2000

const followEdit =
  (before: UserHabit | null, after: UserHabit, asked?: AskedPart): AppThunk<Promise<void>> =>
  async dispatch => {
    const { id: userHabitId } = after
    // Today must be updated first, because reminders skip what is done.
    if (isPlannedAnew(before, after)) await dispatch(renewToday(userHabitId))
    const changed = getChangedParts(before, after)
    const parts = [...new Set(asked ? [asked.part, ...changed] : changed)]
    const type = asked?.type ?? after.type
    if (parts.length) dispatch(habitChanged.announce({ userHabitId, type, parts }))
  }

const slotsOf = (habit: UserHabit | null) => habit?.times.map(({ id, time }) => ({ id, time }))

const isPlannedAnew = (before: UserHabit | null, after: UserHabit) =>
  !isSame(before?.repeat_days, after.repeat_days) || !isSame(slotsOf(before), slotsOf(after))

/** Reloads today, because other slots or days change its progress. */
const renewToday =
  (userHabitId: number): AppThunk<Promise<unknown>> =>
  dispatch => {
    dispatch(expireStatsJourney(userHabitId))
    inBackground(dispatch(fetchMilestones(userHabitId)))
    return Promise.allSettled([dispatch(fetchCalendarProgressToToday()), dispatch(renewDailyHabits())])
  }

/** The fields that affect the reminders of each part. */
const FIELDS: Record<HabitPart, (keyof UserHabit)[]> = {
  times: ['times', 'repeat_days', 'name'],
  reflection: ['reflection_reminder_time', 'has_reflection_notify', 'repeat_days', 'name'],
  hook: ['habit_hook_text', 'habit_hook_remind_before_seconds', 'times', 'repeat_days', 'name'],
}

const getChangedParts = (before: UserHabit | null, after: UserHabit) =>
  (Object.keys(FIELDS) as HabitPart[]).filter(part =>
    FIELDS[part].some(field => !isSame(before?.[field], after[field])),
  )

/**
 * Saves the draft of the edit screen. Resolves to whether it was saved; on failure an error is shown and the draft is
 * kept.
 */
export const updateFullUserHabit =
  (clearDraft = true): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const body = transformHabitForEdit(getUserHabitDraft(getState()))
    if (!body) return false
    if (!(await dispatch(updateUserHabit(body)))) {
      connected().showError(t('HABIT_ERRORS.NOT_SAVED'))
      return false
    }
    if (clearDraft) dispatch(createUserHabitDraftAC())
    return true
  }
