import type { AppThunk } from '@/app/store/state'
import { connected } from '@/core/backend/connection'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { t } from '@/core/texts'
import { fetchDailyHabits } from '@/features/courses/state/loading'
import { fetchMilestones } from '@/features/statistics/state/loading'
import { removeJourneyStats } from '@/features/statistics/state/slice'
import { habitChanged, type HabitPart } from './announcements'
import { inBackground } from './background'
import { fetchCalendarProgressToToday } from './calendar-actions'
import { transformCustomHabitForEdit, transformPresetHabitForEdit } from './editing-body'
import { getUserHabit, getUserHabitDraft } from './getters'
import type { HabitType, UserHabit, UserHabitChanges, UserHabitEditBody } from './records'
import { putEditHabitAPI } from './requests'
import { createUserHabitDraftAC, editUserHabitAction } from './slice-actions'

/**
 * Changes the given fields of a habit. Answers whether the server has them; the store changes only then. Never fails.
 */
export const updateUserHabit = (body: UserHabitEditBody) => editInTurn(body)

/** The same for a setting that reminders of one kind are planned by: they are planned anew in any case. */
export const updateUserHabitAndRescheduleNotification = (
  id: number,
  type: HabitType,
  fields: UserHabitChanges,
  kind: 'remind' | 'reflection',
) => editInTurn({ id, ...fields }, { type, part: kind === 'remind' ? 'times' : 'reflection' })

export const updateVisualMotivation = (
  userHabitId: number | string,
  visual_motivation_id: number | null,
  motivation_text: string | null,
) => updateUserHabit({ id: Number(userHabitId), visual_motivation_id, motivation_text })

type AskedPart = { type: HabitType; part: HabitPart }

const latestEdits = new Map<number, Promise<boolean>>()

/** Edits of one habit are sent one after another: what was chosen last stays, here and on the server. */
const editInTurn =
  (body: UserHabitEditBody, asked?: AskedPart): AppThunk<Promise<boolean>> =>
  dispatch => {
    const edit = () => dispatch(sendEdit(body, asked))
    const result = latestEdits.get(body.id)?.then(edit) ?? edit()
    latestEdits.set(body.id, result)
    return result
  }

const sendEdit =
  (body: UserHabitEditBody, asked?: AskedPart): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const userHabitId = body.id
    const read = () => getUserHabit(getState(), { userHabitId })
    try {
      const userHabit = await putEditHabitAPI(body)
      const before = read()
      dispatch(editUserHabitAction(userHabit))
      const changed = getChangedParts(before, read())
      const parts = [...new Set(asked ? [asked.part, ...changed] : changed)]
      const type = asked?.type ?? userHabit.type
      if (parts.length) dispatch(habitChanged.announce({ userHabitId, type, parts }))
      if (changed.includes('times')) dispatch(renewStreak(userHabitId))
      return true
    } catch {
      return false
    }
  }

/** Another slot or another day can complete today or leave it open. */
const renewStreak =
  (userHabitId: number): AppThunk =>
  dispatch => {
    dispatch(removeJourneyStats(userHabitId))
    inBackground(dispatch(fetchMilestones(userHabitId)))
  }

/** What the reminders of each part are planned by and speak of. */
const FIELDS: Record<HabitPart, (keyof UserHabit)[]> = {
  times: ['times', 'repeat_days', 'name'],
  reflection: ['reflection_reminder_time', 'has_reflection_notify', 'repeat_days', 'name'],
  hook: ['habit_hook_text', 'habit_hook_remind_before_seconds', 'times', 'repeat_days', 'name'],
}

const getChangedParts = (before: UserHabit | null, after: UserHabit | null) =>
  (Object.keys(FIELDS) as HabitPart[]).filter(part =>
    FIELDS[part].some(field => keepUnchanged(before?.[field], after?.[field]) !== before?.[field]),
  )

/**
 * Saves the habit of the edit draft. Answers whether it was saved; if not, the user has been told and the draft is
 * still there.
 */
export const updateFullUserHabit =
  (clearDraft = true): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const draft = getUserHabitDraft(getState())
    const body = draft?.is_custom ? transformCustomHabitForEdit(draft) : transformPresetHabitForEdit(draft)
    if (!body) return false
    if (!(await dispatch(updateUserHabit(body)))) {
      connected().showError(t('HABIT_ERRORS.NOT_SAVED'))
      return false
    }
    await Promise.allSettled([dispatch(fetchCalendarProgressToToday()), dispatch(fetchDailyHabits())])
    if (clearDraft) dispatch(createUserHabitDraftAC())
    return true
  }
