import type { AppThunk } from '@/app/store/state'
import { connected } from '@/core/backend/connection'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { t } from '@/core/texts'
import { fetchDailyHabits } from '@/features/courses/state/loading'
import { expireStatsJourney, fetchMilestones } from '@/features/statistics/state/loading'
import { habitChanged, type HabitPart } from './announcements'
import { inBackground, waitAtMost } from './background'
import { fetchCalendarProgressToToday } from './calendar-actions'
import { transformHabitForEdit } from './editing-body'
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
    const before = getUserHabit(getState(), { userHabitId })
    try {
      const userHabit = await putEditHabitAPI(body)
      dispatch(editUserHabitAction(userHabit))
      // The next screen shows the new day at once, unless the line is slow.
      await waitAtMost(LONGEST_WAIT, dispatch(followEdit(before, userHabit, asked)))
      return true
    } catch {
      return false
    }
  }

const LONGEST_WAIT = 2000

const followEdit =
  (before: UserHabit | null, after: UserHabit, asked?: AskedPart): AppThunk<Promise<void>> =>
  async dispatch => {
    const { id: userHabitId } = after
    // Reminders leave out what is done today, so they are planned after it.
    if (isPlannedAnew(before, after)) await dispatch(renewToday(userHabitId))
    const changed = getChangedParts(before, after)
    const parts = [...new Set(asked ? [asked.part, ...changed] : changed)]
    const type = asked?.type ?? after.type
    if (parts.length) dispatch(habitChanged.announce({ userHabitId, type, parts }))
  }

const isSame = (one: unknown, other: unknown) => keepUnchanged(one, other) === one

const slotsOf = (habit: UserHabit | null) => habit?.times.map(({ id, time }) => ({ id, time }))

const isPlannedAnew = (before: UserHabit | null, after: UserHabit) =>
  !isSame(before?.repeat_days, after.repeat_days) || !isSame(slotsOf(before), slotsOf(after))

/** Another slot or another day changes what is planned for today, which can complete the day or leave it open. */
const renewToday =
  (userHabitId: number): AppThunk<Promise<unknown>> =>
  dispatch => {
    dispatch(expireStatsJourney(userHabitId))
    inBackground(dispatch(fetchMilestones(userHabitId)))
    return Promise.allSettled([dispatch(fetchCalendarProgressToToday()), dispatch(fetchDailyHabits())])
  }

/** What the reminders of each part are planned by and speak of. */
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
 * Saves the habit of the edit draft. Answers whether it was saved; if not, the user has been told and the draft is
 * still there.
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
