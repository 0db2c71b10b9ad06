const mockKept = new Set<string>()
const mockDownload = jest.fn()
jest.mock('@/platform/files/files', () => ({
  locationOf: (folder: string, name: string) => `file://cache/${folder}/${name}`,
  exists: async (location: string) => mockKept.has(location),
  download: (...args: unknown[]) => mockDownload(...args),
  remove: async (folder: string) => mockKept.forEach(file => file.startsWith(folder) && mockKept.delete(file)),
}))

type Transfer = { url: string; finish: () => void; fail: () => void }
let transfers: Transfer[]

const settle = () => new Promise(resolve => setTimeout(resolve))
const address = (name: string | number) => `https://media.test/${name}.png`
const started = () => transfers.map(({ url }) => url)

let cache: typeof import('./cache-manager')
beforeEach(() => {
  mockKept.clear()
  transfers = []
  mockDownload.mockImplementation(
    (url: string, location: string) =>
      new Promise<void>((resolve, reject) =>
        transfers.push({
          url,
          finish: () => (mockKept.add(location), resolve()),
          fail: () => reject(new Error('offline')),
        }),
      ),
  )
  jest.isolateModules(() => (cache = require('./cache-manager')))
})

test('whoever asks for an address that is on its way gets the same copy', async () => {
  const asked = [true, false, true, false].map(inBg => cache.downloadAndCacheUrl(address('a'), { inBg }))
  await settle()
  expect(started()).toEqual([address('a')])
  transfers[0].finish()
  const locations = await Promise.all(asked)
  expect(new Set(locations)).toEqual(new Set([cache.getFullCachePath(address('a'))]))
  expect(await cache.hasCacheUrl(address('a'))).toBe(true)
})

test('a failed transfer gives the address, and the next request tries again', async () => {
  const first = cache.downloadAndCacheUrl(address('a'))
  await settle()
  transfers[0].fail()
  expect(await first).toBe(address('a'))
  expect(await cache.getPlayableUri(address('a'))).toBe(address('a'))
  void cache.downloadAndCacheUrl(address('a'))
  await settle()
  expect(transfers).toHaveLength(2)
})

test.each([
  ['the cache was cleared', () => cache.clearCache()],
  ['it turned out to be no picture', () => cache.deleteUrl(address('a'))],
])('a copy is loaded again once %s', async (_, forget) => {
  const first = cache.downloadAndCacheUrl(address('a'))
  await settle()
  transfers[0].finish()
  await first
  await forget()
  expect(await cache.hasCacheUrl(address('a'))).toBe(false)
  void cache.downloadAndCacheUrl(address('a'))
  await settle()
  expect(transfers).toHaveLength(2)
})

test('a screen fetches its picture from the middle of the backlog, the others keep their order', async () => {
  for (let i = 1; i <= 13; i++) void cache.downloadAndCacheUrl(address(i))
  await settle()
  expect(transfers).toHaveLength(8)
  void cache.downloadAndCacheUrl(address(12), { inBg: false })
  await settle()
  expect(started().slice(8)).toEqual([address(12)])
  transfers.slice(0, 4).forEach(transfer => transfer.finish())
  await settle()
  expect(started().slice(9)).toEqual([9, 10, 11, 13].map(address))
})

test('screens get four lines while the backlog is worked off and twelve afterwards', async () => {
  void cache.downloadAndCacheUrl(address('later'))
  await settle()
  for (let i = 1; i <= 13; i++) void cache.downloadAndCacheUrl(address(i), { inBg: false })
  await settle()
  expect(transfers).toHaveLength(1 + 4)
  transfers[0].finish()
  await settle()
  transfers[1].finish()
  await settle()
  expect(transfers).toHaveLength(2 + 12)
})

test('beside a video only one more file is loaded', async () => {
  void cache.downloadAndCacheUrl(address('film'), { cacheLocation: cache.CACHED_LOCATIONS.VIDEO })
  await settle()
  for (const i of [1, 2]) void cache.downloadAndCacheUrl(address(i))
  await settle()
  expect(started()).toEqual([address('film'), address(1)])
})

test.each([
  ['https://media.test/a/pic.png?v=2', 'png'],
  ['https://media.test/a/pic.jpg#top', 'jpg'],
  ['https://media.test/a/pic', 'pic'],
  ['https://media.test/a/', ''],
])('%s ends in "%s"', (url, extension) => expect(cache.extractExtensionFromUri(url)).toBe(extension))
