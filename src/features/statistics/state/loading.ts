import type { AppThunk } from '@/app/store/state'
import { parseDate, today } from '@/core/dates/date'
import { createAnswerOrder } from '@/core/store/answer-order'
import type { HabitMilestones, JourneyStats } from './records'
import {
  getMilestones,
  getMilestonesDays as getMilestonesDaysAPI,
  getStatsJourneyAPI,
  getStatsProfileAPI,
} from './requests'
import { getStatsForHabit } from './selectors'
import { removeJourneyStats, setJourneyStats, setMilestones, setMilestonesDays, setProfileStats } from './slice'

export function fetchStatsProfile(): AppThunk<Promise<void>> {
  return async dispatch => {
    const { active_days, active_habits, user_reflections } = await getStatsProfileAPI()
    const profile = { activeDays: active_days, activeHabits: active_habits, userReflections: user_reflections }
    dispatch(setProfileStats(profile))
  }
}

const startOfToday = () => Math.floor(parseDate(today()).getTime() / 1000)

const journeyOrder = createAnswerOrder<number>()

/**
 * Numbers loaded today are cached until midnight, unless the caller forces a reload. Resolves to null if there is
 * nothing to show; if loading fails, the old numbers stay.
 */
export function fetchHabitStats(userHabitId?: number | null, useCache = true): AppThunk<Promise<JourneyStats | null>> {
  return async (dispatch, getState) => {
    if (!userHabitId) return null
    const date = startOfToday()
    const copy = getState().stats.journey[userHabitId]
    if (useCache && copy && copy.date >= date) return copy.stats

    const isNewest = journeyOrder.ask()
    try {
      const stats = await getStatsJourneyAPI(userHabitId)
      if (isNewest(userHabitId)) dispatch(setJourneyStats({ userHabitId, date, stats }))
      return getStatsForHabit(getState(), { userHabitId })
    } catch {
      dispatch(removeJourneyStats(userHabitId))
      return null
    }
  }
}

/** Invalidates the cached numbers and running requests after a change. */
export const expireStatsJourney =
  (userHabitId: number): AppThunk =>
  dispatch => {
    journeyOrder.change(userHabitId)
    dispatch(removeJourneyStats(userHabitId))
  }

/**
 * Orders responses by user habit id. A check changes the streak at once, and an older response must not revert that.
 */
export const milestonesOrder = createAnswerOrder<number>()

export function fetchMilestones(userHabitId?: number): AppThunk<Promise<HabitMilestones>> {
  return async dispatch => {
    const isNewest = milestonesOrder.ask()
    const milestones = await getMilestones(userHabitId)
    const newest = Object.entries(milestones).filter(([id]) => isNewest(Number(id)))
    dispatch(setMilestones(Object.fromEntries(newest)))
    return milestones
  }
}

export function fetchMilestonesDays(): AppThunk<Promise<number[]>> {
  return async dispatch => {
    const days = await getMilestonesDaysAPI()
    dispatch(setMilestonesDays(days))
    return days
  }
}
