import type { HabitMilestone } from './records'

/** The record of a habit without milestones. */
export const ZERO_MILESTONE: HabitMilestone = {
  days_streak: 0,
  milestone: 0,
  is_today_in_streak: false,
  milestone_date: null,
}

/**
 * Adds a day to the streak. A milestone is only reached if the streak exceeds the best one: after 7 days, a gap and 3
 * more days, the milestone stays 7.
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
