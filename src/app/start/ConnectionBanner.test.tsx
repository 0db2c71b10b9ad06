/*
 * Loses and regains the connection before loading is complete, and checks that the refresh is
 * postponed rather than dropped.
 */
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { answerRequests, createTestStore } from '../../../testing/store'
import { setIsConnectedAC, setLoadingCompleted } from '@/core/app-status/actions'
import { ConnectionBanner } from './ConnectionBanner'

it('loads again what was missed while the app was still loading', async () => {
  const store = createTestStore({ app: { loadingCompleted: false } })
  const requests = answerRequests({})
  render(
    <Provider store={store}>
      <ConnectionBanner />
    </Provider>,
  )
  await act(async () => void store.dispatch(setIsConnectedAC(false)))
  await act(async () => void store.dispatch(setIsConnectedAC(true)))
  // The effect has run for both changes but stopped at `loadingCompleted`. The ref still holds the
  // loss, so the next action sets off the refresh.
  expect(requests).toEqual([])
  await act(async () => void store.dispatch(setLoadingCompleted()))
  expect(requests.map(({ path }) => path)).toContain('habits/users-habits')
})
