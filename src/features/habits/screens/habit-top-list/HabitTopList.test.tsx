import { act, fireEvent, render, screen } from '@testing-library/react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { aCatalogueHabit } from '../../../../../testing/habits'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { HabitTopListScreenComponent } from './HabitTopListScreenComponent'

it('loads the catalogue again if the habits of its list are missing', async () => {
  const ids = { 'GET habits/onboarding-habits': () => [94] }
  answerRequests(ids)
  render(
    <Provider store={createTestStore()}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <HabitTopListScreenComponent />
      </SafeAreaInsetsContext>
    </Provider>,
  )
  const tryAgain = await screen.findByRole('button', { name: 'Try again' })
  answerRequests({ ...ids, 'GET habits/all-habits': () => [{ id: 1, order: 1, habits: [aCatalogueHabit(94)] }] })
  await act(async () => void fireEvent.click(tryAgain))
  await screen.findByText('habit 94')
})
