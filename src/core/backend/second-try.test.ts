import { createTestStore } from '../../../testing/store'
import { checkConnection, startConnectionCheck } from '@/platform/network/connection'
import { ANY_ERROR, withSecondTry } from './second-try'

it('repeats a load that was cut off when the connection is back', async () => {
  jest.useFakeTimers()
  let isConnected = false
  startConnectionCheck(async () => isConnected)
  await checkConnection()

  const load = jest.fn(async () => {
    if (!isConnected) throw new Error('cut off')
    return 'loaded'
  })
  const outcome = createTestStore().dispatch(withSecondTry(() => load, ANY_ERROR)())
  await jest.advanceTimersByTimeAsync(10_000)
  expect(load).toHaveBeenCalledTimes(1)
  isConnected = true
  await jest.advanceTimersByTimeAsync(10_000)
  await expect(outcome).resolves.toBe('loaded')
})
