import { act, fireEvent, render, screen } from '@testing-library/react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { aCatalogueHabit } from '../../../../../testing/habits'
import { createTestStore } from '../../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import { GoalCompletedScreenComponent } from './GoalCompletedScreenComponent'

// A player that never tells its end.
jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

async function openIdea(habits: ReturnType<typeof aCatalogueHabit>[]) {
  jest.useFakeTimers()
  const store = createTestStore({ habits: { habits: { 1: habits } } })
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <GoalCompletedScreenComponent />
      </SafeAreaInsetsContext>
    </Provider>,
  )
  screen.getByText(/Your first milestone is completed/)
  await wait(4000)
  press('Let’s go!')
  await wait(1000)
  screen.getByText("Here's an idea for your next step")
}
afterEach(() => jest.useRealTimers())

test('the celebration leads to the proposed habit', async () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue()
  await openIdea([aCatalogueHabit(17)])
  press('View')
  expect(navigate).toHaveBeenCalledWith('HABIT_INFO', { habitId: 17, type: 'habit', fromRoute: 'GOAL_COMPLETED' })
})

test('without a proposal the choice of another habit is still open', async () => {
  const modifyStack = jest.spyOn(navigationService, 'modifyStack').mockReturnValue()
  await openIdea([])
  expect(screen.queryByRole('button', { name: 'View' })).toBeNull()
  press('I would go with another one')
  expect(modifyStack).toHaveBeenCalledWith(['GOAL_COMPLETED'], [expect.objectContaining({ name: 'HABIT_SELECT_TYPE' })])
})
