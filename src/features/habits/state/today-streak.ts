import type { AppThunk } from '@/app/store/state'
import { milestonesOrder } from '@/features/statistics/state/loading'
import { ZERO_MILESTONE } from '@/features/statistics/state/milestone-steps'
import type { HabitMilestone } from '@/features/statistics/state/records'
import { getUserHabitMilestones } from '@/features/statistics/state/selectors'
import { decrementHabitMilestone, incrementHabitMilestone, setMilestones } from '@/features/statistics/state/slice'

/** For each record that a check has produced: the record before it. Unchecking restores that, with its milestone. */
const steps = new WeakMap<HabitMilestone, { from: HabitMilestone; isUp: boolean }>()

/**
 * Updates the streak when a habit's day was completed or is no longer complete. `isTakenBack`: the server has rejected
 * the check that had changed the streak.
 */
export function updateStreak(userHabitId: number, isUp: boolean, isTakenBack: boolean): AppThunk {
  return (dispatch, getState) => {
    const read = () => getUserHabitMilestones(getState(), { userHabitId }) ?? ZERO_MILESTONE
    const from = read()
    const lastStep = steps.get(from)
    if (lastStep && lastStep.isUp !== isUp) {
      dispatch(setMilestones({ [userHabitId]: lastStep.from }))
    } else if (!isTakenBack) {
      // Nothing to do for a rejected check if the streak has been loaded since: the server has never counted it.
      dispatch(isUp ? incrementHabitMilestone(userHabitId) : decrementHabitMilestone(userHabitId))
      steps.set(read(), { from, isUp })
    }
    milestonesOrder.change(userHabitId)
  }
}
