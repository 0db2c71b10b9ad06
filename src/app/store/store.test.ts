/*
 * Runs the app's own store against the device's secrets to check what clearing personal data
 * removes and resets.
 */
import { today } from '@/core/dates/date'
import { setAuthData } from '@/features/account/state/user-slice'
import { getSecret, setSecret } from '@/platform/storage/secrets'
import { clearPersonalData, persistor, store } from './store'

const written = () => new Promise(resolve => setTimeout(resolve, 20))

it('takes its own token off the device at sign-out, and not that of somebody who signed in in another tab', async () => {
  // The token is watched only after the restore, which would also overwrite an earlier sign-in.
  await persistor.restored
  store.dispatch(setAuthData({ access_token: 'mine' }))
  await written()
  store.dispatch(clearPersonalData())
  await written()
  expect(await getSecret('accessToken')).toBeNull()

  store.dispatch(setAuthData({ access_token: 'mine again' }))
  await written()
  // The stored token now differs from the one this store wrote, so removeOwnSecret leaves it.
  await setSecret('accessToken', 'theirs')
  store.dispatch(clearPersonalData())
  await written()
  expect(await getSecret('accessToken')).toBe('theirs')
})

it('opens the present day for the next person, however long the app has been running', () => {
  // Two days ahead, a day worked out when the app started would no longer match.
  jest.useFakeTimers({ now: Date.now() + 2 * 24 * 3600_000 })
  store.dispatch(clearPersonalData())
  expect(store.getState().calendar.activeDay).toBe(today())
  jest.useRealTimers()
})
