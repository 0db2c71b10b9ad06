import { getSecret, removeSecret, setSecret } from './secrets'
import { storage } from './storage'

it('keeps a token that the browser has no room for, and opens the app though its database never answers', async () => {
  jest.useFakeTimers()
  Object.assign(globalThis, { indexedDB: { open: () => ({}) } })
  const reading = storage.getItem('habits')
  await jest.advanceTimersByTimeAsync(5000)
  expect(await reading).toBeNull()

  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError')
  })
  await setSecret('accessToken', 'token')
  expect(await getSecret('accessToken')).toBe('token')
  await removeSecret('accessToken')
  expect(await getSecret('accessToken')).toBeNull()
})
