import type { HttpBindings } from '@hono/node-server'
import type { Hono } from 'hono'
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { loadSample } from '../data/sample.ts'
import { writeLastUpdate } from '../data/settings.ts'
import { publicAddress } from '../requests/address.ts'
import { badRequest, HttpError } from '../requests/http-error.ts'
import { readBody } from '../requests/requests.ts'
import { changeParameters } from './experiments.ts'
import { listPaths } from './rules.ts'
import { testersPage } from './testers-page.ts'

const rule = z
  .object({
    path: z.string().min(1),
    status: z.int().min(400).max(599).optional(),
    code: z.int().min(11).max(18).optional(),
    delay_ms: z.int().min(0).max(600_000).optional(),
    times: z.int().min(1).max(1000).default(1),
  })
  .transform(given => (given.status || given.code || given.delay_ms ? given : { ...given, status: 500 }))

// The address of the host computer in an Android emulator.
const EMULATOR_HOST = '10.0.2.2'

/** Tools for testers: see what was received, let requests fail, change parameters, reset the data. */
export function testerAids(app: Hono, backend: Backend) {
  const { received, database, settings, now } = backend
  const ownHosts = ['localhost', '127.0.0.1', '[::1]', EMULATOR_HOST]
  if (settings.publicUrl) ownHosts.push(new URL(settings.publicUrl).hostname)

  app.use('/dev/*', async ({ req, header, env }, next) => {
    // Anybody in the network can send the host name "localhost". Both ends of the connection must be this computer.
    const { remoteAddress, localAddress } = (env as HttpBindings).incoming.socket
    // Against DNS rebinding: a foreign page could point its own host name to this computer and read reset codes.
    if (remoteAddress !== localAddress || !ownHosts.includes(new URL(req.url).hostname)) {
      throw new HttpError(403, 'This page is for testers only.')
    }
    // Against cross-site request forgery: other pages cannot send this content type without permission.
    if (req.method === 'POST' && !req.header('Content-Type')?.startsWith('application/json')) {
      throw new HttpError(400, 'Send this as application/json.')
    }
    // Against clickjacking: other pages cannot show this one in a frame.
    header('X-Frame-Options', 'DENY')
    header('Cross-Origin-Resource-Policy', 'same-origin')
    await next()
  })

  app.get('/dev', context => context.redirect('/dev/'))
  app.get('/dev/', context => context.html(testersPage(backend, publicAddress(context, settings), listPaths(app))))

  app.get('/dev/outbox', context => context.json(received.outbox.list()))
  app.get('/dev/events', context => context.json(received.events.list()))
  app.get('/dev/tickets', context => context.json(received.tickets.list()))

  app.post('/dev/rule', async context => {
    const wanted = await readBody(context, rule)
    // Paths of files start with "/" and are not checked, because they are not in the list.
    if (!wanted.path.startsWith('/') && !listPaths(app).includes(wanted.path)) {
      throw badRequest(`There is no request "${wanted.path}".`)
    }
    received.rules.push(wanted)
    return context.json(true)
  })

  app.post('/dev/config', async context => {
    const changes = await readBody(context, z.record(z.string(), z.unknown()))
    database.transaction(() => changeParameters(backend, changes))
    return context.json(true)
  })

  app.post('/dev/feed-update', context => {
    writeLastUpdate(database, now())
    return context.json(true)
  })

  app.post('/dev/reset', async context => {
    await loadSample(backend)
    received.clear()
    return context.json(true)
  })
}
