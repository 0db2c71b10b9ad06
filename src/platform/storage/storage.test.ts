import { storage } from './storage'

/** As much of IndexedDB as the storage asks for: a transaction that grows beyond the room is undone as a whole. */
function createDatabase(room: number) {
  let kept = new Map<string, string>()
  const transaction = (_: string, mode: string) => {
    const draft = new Map(kept)
    const tx: Record<string, unknown> = { error: null }
    setTimeout(() => {
      const isFull = [...draft.values()].join('').length > room
      if (isFull) tx.error = new DOMException('full', 'QuotaExceededError')
      else if (mode === 'readwrite') kept = draft
      ;(tx[isFull ? 'onabort' : 'oncomplete'] as () => void)()
    })
    tx.objectStore = () => ({
      get: (key: string) => ({
        // Reads wait for the writes before them.
        get result() {
          return kept.get(key)
        },
      }),
      put: (value: string, key: string) => ({ result: draft.set(key, value) && key }),
      delete: (key: string) => ({ result: void draft.delete(key) }),
    })
    return tx
  }
  return { transaction }
}

beforeAll(() => {
  const open = () => {
    const request = { result: createDatabase(20), onsuccess() {} }
    setTimeout(() => request.onsuccess())
    return request
  }
  Object.assign(globalThis, { indexedDB: { open } })
})

it('keeps the old values when the device is full, and writes again once there is room', async () => {
  await storage.setMany({ habits: 'water', journal: 'a good day' })
  await expect(storage.setMany({ habits: 'run', journal: 'x'.repeat(20) })).rejects.toMatchObject({
    name: 'QuotaExceededError',
  })
  expect(await storage.getMany(['habits', 'none', 'journal'])).toEqual(['water', null, 'a good day'])

  await storage.removeItem('journal')
  await storage.setItem('habits', 'x'.repeat(20))
  expect(await storage.getMany(['habits', 'journal'])).toEqual(['x'.repeat(20), null])
})

it('writes again what the database had not taken when the page was closed', async () => {
  await storage.removeItem('habits')
  // It finds an empty database here.
  const openNextPage = () => {
    let next = storage
    jest.isolateModules(() => (next = jest.requireActual<typeof import('./storage')>('./storage').storage))
    return next
  }
  void storage.setItem('onboarding', 'done')
  jest.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  document.dispatchEvent(new Event('visibilitychange'))
  expect(await openNextPage().getItem('onboarding')).toBe('done')

  void storage.setItem('habits', 'water')
  expect(await openNextPage().getItem('habits')).toBe('water')
  expect(localStorage).toHaveLength(0)
})
