/*
 * Tests when adding a habit opens the catalogue and when it shows the goal instead. The state is
 * set up with an open goal step, and the navigation service is spied on to see which route is
 * opened.
 */
import { aHabit } from '../../../../testing/courses'
import { createTestStore } from '../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import { dropGoalOfReturningUser, goHabitCreation } from './habit-navigation'

const userHabits = { 7: aHabit(7) }

test.each([
  ['a first habit', {}, 0, 'HABIT_SELECT_TYPE'],
  ['a second one before the goal', userHabits, 2, null],
  ['a second one after it', userHabits, 3, 'HABIT_SELECT_TYPE'],
])('adding %s', (_, habits, countFullCompletions, opened) => {
  // Spying again returns the same spy with its earlier calls, so they are cleared.
  const navigate = jest.spyOn(navigationService, 'navigate').mockClear()
  const store = createTestStore({
    habits: { userHabits: habits, countFullCompletions },
    firstSession: { hasGoalStep: true },
  })
  store.dispatch(goHabitCreation('header'))
  expect(navigate.mock.calls[0]?.[0] ?? null).toBe(opened)
  // Exactly one of the two happens: either a route opens or the goal is shown.
  expect(store.getState().firstSession.isShowGoalModal).toBe(!opened)
})

test('who signs in to old habits on a new device adds another at once', () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockClear()
  const store = createTestStore({ habits: { userHabits }, firstSession: { hasGoalStep: true } })
  store.dispatch(dropGoalOfReturningUser())
  store.dispatch(goHabitCreation('header'))
  expect(navigate).toHaveBeenCalledWith('HABIT_SELECT_TYPE')
})
