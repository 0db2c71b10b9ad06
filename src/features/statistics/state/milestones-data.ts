import type { AppState } from '@/app/store/state'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import type { HabitMilestone } from './records'
import { getMilestonesDays, getUserHabitMilestones } from './selectors'

/** The first milestones have names, the later ones only their number of days. */
export const MAX_MILESTONES = 5

export type MilestonesData = {
  /** The lengths of streaks that count as milestones, rising; empty until loaded. */
  milestonesDays: number[]
  milestonesHabit: HabitMilestone | null
  /** Place of the last one reached in `milestonesDays`, or -1. */
  indexMilestone: number
  /** Its length, or null when none is reached. */
  milestone: number | null
}

export const selectUserHabitMilestonesData = createSelectorByKey(
  (_: AppState, { userHabitId }: { userHabitId: number }) => userHabitId,
  getMilestonesDays,
  getUserHabitMilestones,
  (milestonesDays, milestonesHabit): MilestonesData => {
    const reached = milestonesHabit?.milestone
    const indexMilestone = reached === undefined ? -1 : milestonesDays.findLastIndex(days => days <= reached)
    return { milestonesDays, milestonesHabit, indexMilestone, milestone: milestonesDays[indexMilestone] ?? null }
  },
)
