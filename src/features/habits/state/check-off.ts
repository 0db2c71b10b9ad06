import type { AppState, AppThunk } from '@/app/store/state'
import { inBackground } from '@/core/backend/background'
import { connected } from '@/core/backend/connection'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate, today } from '@/core/dates/date'
import { t } from '@/core/texts'
import { countUnits, getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import { fetchDailyHabits } from '@/features/courses/state/loading'
import { getDay, setHabitCompleted, setRoutineCompleted } from '@/features/courses/state/slice'
import { fetchMilestones, fetchHabitStats } from '@/features/statistics/state/loading'
import { getUserHabitMilestones } from '@/features/statistics/state/selectors'
import { successFinishComplete } from './after-check-off'
import { setProgress } from './calendar-slice'
import { beginChange } from './changed-days'
import {
  getAllTimesCompleted,
  getItemsHabitToUpdate,
  getItemsJobsToUpdate,
  type Mark,
  type Unit,
} from './check-off-units'
import { getUserHabits } from './getters'
import { fetchUsersHabits } from './loading'
import { createLatestWriteQueue } from '@/core/store/latest-write'
import { postHabitCompletedAPI } from './requests'
import { updateStreak } from './today-streak'

/** One queue per day and slot or job. */
const write = createLatestWriteQueue<Mark>((a, b) => a.is_completed === b.is_completed)

/**
 * Marks a slot of a habit, or all slots with null, as done or not done. `day` is the current time for today, otherwise
 * that day at 00:00. Resolves to true once the server has confirmed every mark. Never rejects.
 */
export const sendSetHabitCompleted =
  (userHabitId: number, userHabitTimeId: number | null, day: Date, isCompleted: boolean): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const units = getItemsHabitToUpdate(getTimes(getState(), userHabitId, day), userHabitTimeId, isCompleted)
    return dispatch(checkOff(userHabitId, units, day, isCompleted))
  }

/** The same for the jobs of a routine: one job, or all with null, in one slot or in all. */
export const sendSetRoutineCompleted =
  (
    userHabitId: number,
    userHabitTimeId: number | null,
    userHabitJobId: number | null,
    day: Date,
    isCompleted: boolean,
  ): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const times = getTimes(getState(), userHabitId, day)
    const units = getItemsJobsToUpdate(times, userHabitTimeId, userHabitJobId, isCompleted)
    return dispatch(checkOff(userHabitId, units, day, isCompleted))
  }

const getTimes = (state: AppState, userHabitId: number, day: Date) =>
  getDailyHabitItem(state, { date: formatDate(day), userHabitId })?.times

/** A habit's day. `isToday` is stored, because the response may arrive after midnight. */
type HabitDay = { userHabitId: number; day: string; isToday: boolean }

const checkOff =
  (userHabitId: number, units: Unit[], moment: Date, isCompleted: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!units.length) return false
    const day = formatDate(moment)
    const habitDay = { userHabitId, day, isToday: day === today() }
    const timesBefore = getTimes(getState(), userHabitId, moment)
    const milestoneBefore = getUserHabitMilestones(getState(), { userHabitId })?.milestone ?? 0
    const mark: Mark = { is_completed: isCompleted, last_event_datetime: formatDate(new Date(), DATE_TIME_FULL_FORMAT) }

    const endChange = beginChange(day)
    const isDayCompleted = dispatch(showMarks(habitDay, new Map(units.map(unit => [unit, mark])), false))
    const outcomes = await Promise.all(units.map(unit => sendMark(habitDay, unit, mark, moment)))

    const rejected = units.flatMap((unit, i): [Unit, Mark][] =>
      outcomes[i].end === 'refused' || outcomes[i].end === 'failed' ? [[unit, outcomes[i].confirmed]] : [],
    )
    dispatch(showMarks(habitDay, new Map(rejected), true))
    endChange()

    // The day is gone if the person has signed out meanwhile.
    if (!getTimes(getState(), userHabitId, moment)) return false
    if (rejected.length) {
      connected().showError(t('HABIT_ERRORS.NOT_SAVED'))
      inBackground(dispatch(reloadDay(habitDay)))
    }
    if (rejected.length || outcomes.every(({ end }) => end === 'replaced')) return false
    dispatch(successFinishComplete({ ...habitDay, isCompleted, isDayCompleted, timesBefore, milestoneBefore }))
    return true
  }

const sendMark = ({ userHabitId, day }: HabitDay, { slotId, jobId, time, before }: Unit, mark: Mark, moment: Date) =>
  write([userHabitId, day, slotId, jobId].join(), before, mark, async () => {
    const answer = await postHabitCompletedAPI({
      user_habit_id: userHabitId,
      user_habit_time_id: slotId,
      time,
      is_completed: mark.is_completed,
      event_datetime: formatDate(moment, DATE_TIME_FULL_FORMAT),
      ...(jobId !== undefined && { user_habit_job_id: jobId }),
    })
    return !!answer
  })

/** Updates the marks, progress and streak in the store. Returns whether the habit's day was completed by that. */
const showMarks =
  ({ userHabitId, day, isToday }: HabitDay, marks: Map<Unit, Mark>, areTakenBack: boolean): AppThunk<boolean> =>
  (dispatch, getState) => {
    if (!marks.size) return false
    const isComplete = () => getAllTimesCompleted(getDailyHabitItem(getState(), { date: day, userHabitId })?.times)
    const wasComplete = isComplete()
    marks.forEach(({ is_completed: isCompleted, last_event_datetime: eventDatetime }, { slotId, jobId }) => {
      const mark = { userHabitId, userHabitTimeId: slotId, isCompleted, date: day, eventDatetime }
      dispatch(jobId === undefined ? setHabitCompleted(mark) : setRoutineCompleted({ ...mark, userHabitJobId: jobId }))
    })
    dispatch(updateCalendarProgress(day))
    if (isToday && isComplete() !== wasComplete) dispatch(updateStreak(userHabitId, !wasComplete, areTakenBack))
    return isComplete() && !wasComplete
  }

/** Computes the progress of a day: completed units of all habits divided by all units. */
const updateCalendarProgress =
  (day: string): AppThunk =>
  (dispatch, getState) => {
    let total = 0
    let done = 0
    const userHabits = getUserHabits(getState())
    for (const [id, entry] of Object.entries(getDay(getState(), day) ?? {})) {
      // Skips habits that were deleted since the day was loaded.
      if (userHabits[Number(id)]?.is_deleted) continue
      const { countTotal, countComplete } = countUnits(entry)
      total += countTotal
      done += countComplete
    }
    if (total) dispatch(setProgress({ [day]: { date: day, progress: done / total } }))
  }

/** After a failed request the server's state is unknown, so the day is reloaded and the server's data wins. */
const reloadDay =
  ({ userHabitId, day }: HabitDay): AppThunk<Promise<void>> =>
  async dispatch => {
    inBackground(dispatch(fetchUsersHabits()))
    inBackground(dispatch(fetchHabitStats(userHabitId, false)))
    inBackground(dispatch(fetchMilestones(userHabitId)))
    await dispatch(fetchDailyHabits(day))
    dispatch(updateCalendarProgress(day))
  }
