import { once } from 'node:events'
import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createAdaptorServer } from '@hono/node-server'
import { createApp } from './app.ts'
import type { Backend } from './backend.ts'
import { Library } from './content/library.ts'
import { Database } from './data/database.ts'
import { closeDemoAccounts, hasSample, loadSample } from './data/sample.ts'
import { LIMITS } from './limits.ts'
import { Received } from './services/received.ts'
import { readSettings, type Settings } from './settings.ts'

interface Options extends Settings {
  /** The current time in ms since 1970. Tests can replace it. */
  now?: () => number
  log?: (line: string) => void
}

/**
 * Longer than browsers keep connections open, because a request is lost if the server closes its connection just then.
 */
const KEEP_ALIVE_MS = 10 * 60 * 1000

/** With port 0 it uses any free port. Several servers can run at the same time if each has its own data folder. */
export async function startServer({ now = Date.now, log = () => {}, ...settings }: Options) {
  const library = new Library()
  const database = new Database(settings.dataFolder)
  const backend: Backend = { settings, database, library, received: new Received(), now, startedAt: now() }
  const server = createAdaptorServer({ fetch: createApp(backend, log).fetch }) as Server
  server.keepAliveTimeout = KEEP_ALIVE_MS
  // Node.js waits twice: the first time it only notes how much is still unread.
  server.timeout = LIMITS.unreadResponseMs / 2
  try {
    if (!hasSample(backend)) await loadSample(backend)
    if (!settings.demoPassword) closeDemoAccounts(backend)
    server.listen(settings.port, settings.address ?? '127.0.0.1')
    await once(server, 'listening')
  } catch (error) {
    database.close()
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error
    throw new Error(`Port ${settings.port} is in use. Stop the other program, or set PORT to another number.`)
  }
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    async close() {
      server.close()
      server.closeIdleConnections()
      // Closes connections that are still in use, for example by a video, after a second.
      const timer = setTimeout(() => server.closeAllConnections(), 1000)
      await once(server, 'close')
      clearTimeout(timer)
      database.close()
    },
  }
}

async function run() {
  const settings = readSettings(process.env)
  const server = await startServer({ ...settings, log: console.log })
  // Without the app there is nothing to open at the address.
  const { port } = new URL(server.url)
  console.log(settings.appFolder ? `Tarvo is ready: ${server.url}` : `The back end is ready on port ${port}.`)
  let isClosing = false
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.on(signal, () => {
      if (!isClosing) void server.close()
      isClosing = true
    })
  }
}

if (import.meta.main) {
  run().catch((error: Error) => {
    console.error(error.message)
    process.exitCode = 1
  })
}
