import type { HabitMilestone } from './records'

/** What a habit without a record has. */
export const ZERO_MILESTONE: HabitMilestone = {
  days_streak: 0,
  milestone: 0,
  is_today_in_streak: false,
  milestone_date: null,
}

/**
 * One more day. A milestone is reached only by a streak that has caught up with the best one:
 * after 7 days, a gap and 3 days again the best stays 7.
 */
export function stepUp(record: HabitMilestone = ZERO_MILESTONE, milestonesDays: number[]): HabitMilestone {
  const days = record.days_streak + 1
  const isReached = record.days_streak >= record.milestone && milestonesDays.includes(days)
  return { ...record, days_streak: days, milestone: isReached ? days : record.milestone }
}

export const stepDown = (record: HabitMilestone = ZERO_MILESTONE): HabitMilestone => ({
  ...record,
  days_streak: Math.max(0, record.days_streak - 1),
})
