import type { AppThunk } from '@/app/store/state'
import { milestonesOrder } from '@/features/statistics/state/loading'
import { ZERO_MILESTONE } from '@/features/statistics/state/milestone-steps'
import type { HabitMilestone } from '@/features/statistics/state/records'
import { getUserHabitMilestones } from '@/features/statistics/state/selectors'
import { decrementHabitMilestone, incrementHabitMilestone, setMilestones } from '@/features/statistics/state/slice'

/** The step that made a record. Taken back, it leaves no trace: neither a day too many nor a milestone. */
const steps = new WeakMap<HabitMilestone, { from: HabitMilestone; isUp: boolean }>()

/**
 * Today's day of a habit has been completed, or is no longer complete. `isTakenBack`: because the server did not take
 * the check that had moved the streak.
 */
export function updateMilestones(userHabitId: number, isUp: boolean, isTakenBack: boolean): AppThunk {
  return (dispatch, getState) => {
    const read = () => getUserHabitMilestones(getState(), { userHabitId }) ?? ZERO_MILESTONE
    const from = read()
    const lastStep = steps.get(from)
    if (lastStep && lastStep.isUp !== isUp) {
      dispatch(setMilestones({ [userHabitId]: lastStep.from }))
    } else if (!isTakenBack) {
      // A record that was loaded since the check does not count it.
      dispatch(isUp ? incrementHabitMilestone(userHabitId) : decrementHabitMilestone(userHabitId))
      steps.set(read(), { from, isUp })
    }
    milestonesOrder.change(userHabitId)
  }
}
