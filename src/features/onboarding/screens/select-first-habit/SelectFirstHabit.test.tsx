/*
 * Renders the screen with a test store and checks where it leads: on, past the step, or back to
 * Today. The guide of the first session is a set of mock functions and the navigation is a spy, so
 * the tests see what the screen reports without running a session.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { aPresetHabit, aCatalogueHabit } from '../../../../../testing/habits'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import { setFirstSessionGuide } from '@/features/onboarding/state/first-session-flow-manager'
import { SelectFirstHabitScreenComponent } from './SelectFirstHabitScreenComponent'

/**
 * `finishCurrStep` returns true, as if the step were the current one, so a successful creation
 * doesn't go to Today.
 */
const guide = { finishCurrStep: jest.fn(() => true), skipCurrStep: jest.fn(), toPrevStep: jest.fn() }
const resetToRoute = jest.spyOn(navigationService, 'resetToRoute').mockReturnValue()
const category = { id: 1, title: 'Mind', order: 1 }
const proposal = { categories: [category], habits: { 1: [aCatalogueHabit(94)] } } as never

/**
 * Clearing the mocks forgets their calls but keeps what they return. This lets one test open the
 * screen twice and count from zero each time.
 */
async function open(habits = {}) {
  jest.clearAllMocks()
  setFirstSessionGuide(() => guide as never)
  render(
    <Provider store={createTestStore({ habits, remoteConfig: { showChangeHabitPhrase: false } })}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <SelectFirstHabitScreenComponent />
      </SafeAreaInsetsContext>
    </Provider>,
  )
  // The empty async `act` lets the effect and the promises it started settle before the test goes
  // on.
  await act(async () => {})
}
const go = () => screen.getByRole('button', { name: "Let's Go!" })
const press = (button: HTMLElement) => act(async () => void fireEvent.click(button))

it('stays usable when the habit was not added, and leads on once it is', async () => {
  answerRequests({})
  await open(proposal)
  expect(screen.queryByText('Not sure I want to start with it')).toBeNull()
  await press(go())
  expect(guide.finishCurrStep).not.toHaveBeenCalled()

  // From here the request succeeds. Success leaves the screen's `disabled` set, so the second
  // press must not send another POST. The count is taken after 2.5 seconds, so a late request
  // would show up too.
  const requests = answerRequests({ 'POST habits/users-habits/add': () => aPresetHabit(7, 94) })
  await press(go())
  await press(go())
  await act(() => new Promise(resolve => setTimeout(resolve, 2500)))
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1)
  // The screen passes only the step; the null is the default `result` of
  // `firstSessionFlowManager`.
  expect(guide.finishCurrStep).toHaveBeenCalledWith('select_preset', null)
})

it('leads on to the list of habits when the catalogue lacks the proposed one', async () => {
  await open({ categories: [category], habits: { 1: [aCatalogueHabit(1)] } })
  expect(guide.skipCurrStep).toHaveBeenCalledWith('select_preset')
  await open(proposal)
  expect(guide.skipCurrStep).not.toHaveBeenCalled()
})

it('leads back to Today when there is no habit to choose from', async () => {
  // Only the routines get an answer. `toPrevStep` is called just in the branch for a failed load,
  // so the test shows that routines alone don't complete it.
  answerRequests({ 'GET habits/all-routines': () => [{ ...category, habits: [aCatalogueHabit(1, 'routine')] }] })
  await open()
  expect(guide.toPrevStep).toHaveBeenCalledWith('select_preset')
  expect(resetToRoute).toHaveBeenCalled()
})
