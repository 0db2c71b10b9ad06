export type ProfileStats = { activeDays: number; activeHabits: number; userReflections: number }

export type ProfileStatsAnswer = { active_days: number; active_habits: number; user_reflections: number }

export type JourneyStats = {
  days_streak: number
  max_days_streak: number
  completions: number
  active_days: number
  journals: number
  chapters_count: number
  chapters_completions: number
}

export type HabitMilestone = {
  days_streak: number
  /** Days of the highest milestone reached, 0 for none. */
  milestone: number
  is_today_in_streak: boolean
  milestone_date: string | null
}

export type HabitMilestones = Record<number, HabitMilestone>
