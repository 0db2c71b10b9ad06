import type { AppState } from '@/app/store/state'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { getMilestonesDays, getUserHabitMilestones } from './selectors'

/** The first milestones have names, the later ones only their number of days. */
export const MAX_MILESTONES = 5

export type MilestonesData = {
  /** The days of all milestones, ascending; empty until loaded. */
  milestonesDays: number[]
  /** Index of the last reached milestone in `milestonesDays`, or -1. */
  indexMilestone: number
  /** Days of the last reached milestone, or null. */
  milestone: number | null
}

export const selectUserHabitMilestonesData = createSelectorByKey(
  (_: AppState, { userHabitId }: { userHabitId: number }) => userHabitId,
  getMilestonesDays,
  getUserHabitMilestones,
  (milestonesDays, milestonesHabit): MilestonesData => {
    const reached = milestonesHabit?.milestone
    const indexMilestone = reached === undefined ? -1 : milestonesDays.findLastIndex(days => days <= reached)
    return { milestonesDays, indexMilestone, milestone: milestonesDays[indexMilestone] ?? null }
  },
)
