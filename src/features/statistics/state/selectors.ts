import type { AppState } from '@/app/store/state'

type Habit = { userHabitId: number }

export const getStatsForHabit = (state: AppState, { userHabitId }: Habit) =>
  state.stats.journey[userHabitId]?.stats ?? null

export const getUserHabitMilestones = (state: AppState, { userHabitId }: Habit) =>
  state.stats.milestones[userHabitId] ?? null

export const getMilestonesDays = (state: AppState) => state.stats.milestonesDays

export const getCountOfOpeningStatsScreen = (state: AppState) => state.stats.countOfOpeningStatsScreen

export const getProfileStats = (state: AppState) => state.stats.profile
