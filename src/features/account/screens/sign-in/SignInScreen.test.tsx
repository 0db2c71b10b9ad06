/*
 * Checks that a guest with something to lose is asked before a sign-in request goes out, and that
 * the screen cannot be left while that request is pending.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import { SignInScreen } from './SignInScreen'

const goBack = jest.spyOn(navigationService, 'goBack').mockImplementation(() => {})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// In steps, because a step's changes are drawn at its end.
async function wait(ms = 700) {
  for (let passed = 0; passed < ms; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100))
}
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }))
  await wait()
}

// Each row fills one kind of data and leaves out the other, since either alone must bring up the
// question.
it.each([
  ['habits', { habits: { userHabits: { 1: aHabit(1) } } }],
  ['journal', { journal: { countOfReflections: 1 } }],
])('asks guests before they lose their %s, and lets nobody leave while the account changes', async (_, given) => {
  // This promise never settles, so the sign-in is still pending when Back is pressed.
  const requests = answerRequests({ 'POST auth/login-by-social': () => new Promise(() => undefined) })
  render(
    <Provider store={createTestStore(given)}>
      <SignInScreen route={{}} />
    </Provider>,
  )
  fireEvent.change(screen.getByLabelText('Email'), { target: { value: 'ann@example.com' } })
  fireEvent.change(screen.getByLabelText('Password'), { target: { value: 'demo-password' } })
  await press('Sign In')
  await press('Cancel')
  // Cancelling sends nothing and does not count as consent: the next press on Sign In asks again.
  expect(requests).toEqual([])

  await press('Sign In')
  await press('Open')
  expect(requests).toHaveLength(1)
  await press('Back')
  expect(goBack).not.toHaveBeenCalled()
})
