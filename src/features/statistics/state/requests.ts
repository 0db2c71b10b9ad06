import { fetchApi } from '@/core/backend/fetch-api'
import type { HabitMilestones, JourneyStats, ProfileStatsAnswer } from './records'

export const getStatsProfileAPI = () => fetchApi<ProfileStatsAnswer>('stats/profile')
export const getStatsJourneyAPI = (user_habit_id: number) =>
  fetchApi<JourneyStats>('stats/journey', { query: { user_habit_id } })
/** Without an id those of all habits. */
export const getMilestones = (user_habit_id?: number) =>
  fetchApi<HabitMilestones>('stats/milestones', { query: { user_habit_id } })
export const getMilestonesDays = () => fetchApi<number[]>('stats/milestones-days')
