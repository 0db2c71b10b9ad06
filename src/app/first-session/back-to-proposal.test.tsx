/*
 * Renders the list of habits while the guide stands at `select_list`, presses Back twice and
 * checks where the guide is. The screen and the guide share one store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { aCatalogueHabit } from '../../../testing/habits'
import { answerRequests } from '../../../testing/store'
import { createStore } from '@/app/store/store'
import { HabitTopListScreenComponent } from '@/features/habits/screens/habit-top-list/HabitTopListScreenComponent'
import type { HabitCategory } from '@/features/habits/state/records'
import { setHabitsRoutinesCategories } from '@/features/habits/state/slice'
import { setFirstSessionGuide } from '@/features/onboarding/state/first-session-flow-manager'
import { createFirstSessionGuide } from './guide'

it('leads from the list of habits to the proposal and no further, however often Back is pressed', async () => {
  answerRequests({})
  const store = createStore()
  store.dispatch(setHabitsRoutinesCategories([{ id: 1 } as HabitCategory], { 1: [aCatalogueHabit(94)] }, {}))
  const guide = createFirstSessionGuide(store)
  setFirstSessionGuide(() => guide)
  // Ending the first two of these steps makes `select_list` the current one, with `select_preset`
  // before it and `start` before that.
  guide.init(['start', 'select_preset', 'select_list'])
  guide.finishCurrStep('start')
  guide.finishCurrStep('select_preset')
  render(
    <Provider store={store as never}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <HabitTopListScreenComponent />
      </SafeAreaInsetsContext>
    </Provider>,
  )
  // Lets pending promises and the updates they cause finish before the button is looked up.
  await act(async () => {})
  const back = screen.getByRole('button', { name: 'Back' })
  fireEvent.click(back)
  // The guide is already back at `select_preset` now. If this press counted too, it would end up
  // at `start`.
  fireEvent.click(back)
  expect(guide.getCurrStep()).toBe('select_preset')
})
