import { createTestStore } from '../../../../testing/store'
import { selectUserHabitMilestonesData } from './milestones-data'

const recordOf = (milestone: number) => ({ days_streak: 0, milestone, is_today_in_streak: false, milestone_date: null })

it.each([
  ['nothing is known of the habit', [1, 3, 7], {}, -1, null],
  ['the first one lies ahead', [1, 3, 7], { 7: recordOf(0) }, -1, null],
  ['the list has changed since', [1, 3, 7], { 7: recordOf(5) }, 1, 3],
  ['all are reached', [1, 3, 7], { 7: recordOf(7) }, 2, 7],
  ['the list is not loaded', [], { 7: recordOf(7) }, -1, null],
])('finds the last milestone reached when %s', (_, milestonesDays, milestones, indexMilestone, milestone) => {
  const { getState } = createTestStore({ stats: { milestonesDays, milestones } })
  expect(selectUserHabitMilestonesData(getState(), { userHabitId: 7 })).toMatchObject({ indexMilestone, milestone })
})
