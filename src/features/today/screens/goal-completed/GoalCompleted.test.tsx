/*
 * Plays the celebration through with fake timers and checks where it leads. The helper renders the
 * screen with a small catalogue, waits for the confetti to time out and presses the first button.
 * What follows depends on the habits in the store: a proposal that opens its page, or the choice
 * of a habit.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { aCatalogueHabit, aPresetHabit } from '../../../../../testing/habits'
import { createTestStore } from '../../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import type { HabitCategory } from '@/features/habits/state/records'
import { GoalCompletedScreenComponent } from './GoalCompletedScreenComponent'

// A player that never tells its end.
jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

/**
 * The async variant also lets pending promises run between timers, and act applies the resulting
 * state updates before the test goes on.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

async function openIdea(habits: ReturnType<typeof aCatalogueHabit>[], userHabits = {}) {
  // The fake timers must be in place before rendering, because the screen starts its fallback
  // timer on mount.
  jest.useFakeTimers()
  const categories = [{ id: 1 } as HabitCategory]
  const store = createTestStore({ habits: { categories, habits: { 1: habits }, userHabits } })
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <GoalCompletedScreenComponent />
      </SafeAreaInsetsContext>
    </Provider>,
  )
  screen.getByText(/Your first milestone is completed/)
  // The mocked player never calls onEnded, so only the fallback after 3500 ms leads on. The
  // remaining 500 ms cover the fade to the second step.
  await wait(4000)
  press('Let’s go!')
  await wait(1000)
}
afterEach(() => jest.useRealTimers())

// In the second case the person's own habit is made from catalogue habit 17, so the proposal moves
// on to 18.
test.each([
  ['the proposed habit', {}, 17],
  ['another one if the person has it', { 7: aPresetHabit(7, 17) }, 18],
])('the celebration leads to %s', async (_, userHabits, habitId) => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue()
  await openIdea([aCatalogueHabit(17), aCatalogueHabit(18)], userHabits)
  screen.getByText("Here's an idea for your next step")
  press('View')
  expect(navigate).toHaveBeenCalledWith('HABIT_INFO', { habitId, type: 'habit', fromRoute: 'GOAL_COMPLETED' })
})

test('without a proposal the choice of a habit follows at once', async () => {
  // The spy must exist before openIdea, whose press already triggers the navigation here.
  const modifyStack = jest.spyOn(navigationService, 'modifyStack').mockReturnValue()
  await openIdea([])
  expect(modifyStack).toHaveBeenCalledWith(['GOAL_COMPLETED'], [expect.objectContaining({ name: 'HABIT_SELECT_TYPE' })])
})
