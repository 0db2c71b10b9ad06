import { getUUIDFromAdjustDeepLink } from './web-user'

test.each([
  ['tarvo://start?campaign=1&uuid=5f0c2a44-8a51', '5f0c2a44-8a51'],
  ['http://localhost/?uuid=a&uuid=b', 'a'],
  ['http://localhost/?uuid=&x=1', null],
  ['http://localhost/?other_uuid=a', null],
  ['https://elsewhere.example/?uuid=a', null],
  ['http://localhost.elsewhere.example/?uuid=a', null],
])('%s names the account %s', (link, uuid) => {
  expect(getUUIDFromAdjustDeepLink(link)).toBe(uuid)
})

test.each([
  ['/?uuid=abc', 'abc'],
  ['/', null],
])('a page opened as %s does not keep the start waiting', async (address, uuid) => {
  jest.resetModules()
  history.replaceState(null, '', address)
  const { startAnalytics } = require('./start') as typeof import('./start')
  const { getUUID } = require('./web-user') as typeof import('./web-user')
  const begin = Date.now()
  await startAnalytics()
  expect(await getUUID()).toEqual({ uuid, userId: null })
  expect(Date.now() - begin).toBeLessThan(500)
})
