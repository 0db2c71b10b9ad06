/**
 * The local back end with a clock that the test sets. It has its own process because it needs plain Node.js, while
 * tests of the app run in jsdom.
 */
import { startTestServer } from '../../server/testing.ts'

const server = await startTestServer()
const device = server.newDevice('phone-of-four-weeks')

process.on('message', async ({ now, timeZone }) => {
  server.clock.now = now
  if (timeZone !== undefined) await device.register('Ann', timeZone)
  process.send({ url: server.url, token: device.token, faults: server.faults })
})
process.on('disconnect', async () => {
  await server[Symbol.asyncDispose]()
  process.exit()
})
process.send('ready')
