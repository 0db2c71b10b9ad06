import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { answerRequests, createTestStore } from '../../../testing/store'
import { SignUpScreen } from '@/features/account/screens/sign-up/SignUpScreen'
import { setFirstSessionGuide } from '@/features/onboarding/state/first-session-flow-manager'
import { createFirstSessionGuide } from './guide'

it('goes on for people who sign up in the middle of it', async () => {
  const account = { id: 5, access_token: 'same', is_onboarding_finished: true, is_guest_user: false, data: '' }
  const requests = answerRequests({ 'POST auth/register-by-social': () => account })
  const store = createTestStore({ 'firstSession[FLOW]': {} })
  const guide = createFirstSessionGuide(store as never)
  setFirstSessionGuide(() => guide)
  guide.init(['start', 'select_preset'])
  render(
    <Provider store={store}>
      <SignUpScreen route={{}} />
    </Provider>,
  )
  fireEvent.change(screen.getByLabelText('Email'), { target: { value: 'max@example.com' } })
  for (const name of ['Password', 'Confirm Password'])
    fireEvent.change(screen.getByLabelText(name), { target: { value: 'some-password' } })
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Sign Up' })))
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(requests[0]).toMatchObject({ path: 'auth/register-by-social' })
  expect(store.getState().user.id).toBe(5)
  expect(guide.getCurrStep()).toBe('start')
})
