import { fetchApi } from '@/core/backend/fetch-api'
import { isNumber, recordOf } from '@/core/store/shapes'
import type { HabitMilestones, JourneyStats, ProfileStatsAnswer } from './records'
import { milestoneDays, milestones } from './shapes'

const profileStats = recordOf({ active_days: isNumber, active_habits: isNumber, user_reflections: isNumber })

export const getStatsProfileAPI = () => fetchApi<ProfileStatsAnswer>('stats/profile', { shape: profileStats })
export const getStatsJourneyAPI = (user_habit_id: number) =>
  fetchApi<JourneyStats>('stats/journey', { query: { user_habit_id }, shape: recordOf() })
/** By default those of all habits. */
export const getMilestones = (user_habit_id?: number) =>
  fetchApi<HabitMilestones>('stats/milestones', { query: { user_habit_id }, shape: milestones })
export const getMilestonesDays = () => fetchApi<number[]>('stats/milestones-days', { shape: milestoneDays })
