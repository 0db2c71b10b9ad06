/*
 * Takes one link through a missing connection, a failed login, a successful one and a further
 * reconnection. The number of login requests shows at which of these steps the component tried.
 */
import { act, render, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { answerRequests, createTestStore } from '../../../testing/store'
import { setIsConnectedAC } from '@/core/app-status/actions'
import { awaitWebUser } from '@/core/analytics/web-user'
import { connectBackend } from '@/core/backend/connection'
import { ReloginerComponent } from './ReloginerComponent'

it('opens the account of a link once the connection allows it, and tells what goes wrong', async () => {
  history.replaceState(null, '', '/?uuid=web-1')
  awaitWebUser(1000)
  const store = createTestStore({ user: {}, app: { loadingCompleted: true, isConnected: false } })
  const showError = jest.fn()
  connectBackend({ ...store, showError, onSessionLost: () => undefined })
  const answer = jest.fn(() => ({ id: 7, access_token: 'new', data: '{"userProperty":{}}' }))
  const requests = answerRequests({ 'POST auth/login-by-web': answer })
  const countTries = () => requests.filter(({ path }) => path === 'auth/login-by-web').length
  // The component tries a link when `isConnected` turns true, so each attempt needs a loss first.
  const connect = async () => {
    await act(async () => void store.dispatch(setIsConnectedAC(false)))
    await act(async () => void store.dispatch(setIsConnectedAC(true)))
  }
  render(
    <Provider store={store}>
      <ReloginerComponent />
    </Provider>,
  )
  // Lets the effects of the first drawing run: without a connection they must not ask.
  await act(async () => {})
  expect(countTries()).toBe(0)

  // Replaces the answer for one call only; the second try gets the account from `answer` above.
  answer.mockImplementationOnce(() => {
    throw new TypeError('Failed to fetch')
  })
  await connect()
  await waitFor(() => expect(showError).toHaveBeenCalledWith('That did not work. Please try again.'))
  await connect()
  await waitFor(() => expect(store.getState().user).toMatchObject({ accessToken: 'new', uuidFromWeb: 'web-1' }))
  // The stored `uuidFromWeb` now equals the link's, so the count stays at two: one failure and one
  // success.
  await connect()
  expect(countTries()).toBe(2)
})
