import type { Hono } from 'hono'
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { loadSample } from '../data/sample.ts'
import { writeLastUpdate } from '../data/settings.ts'
import { publicAddress } from '../requests/address.ts'
import { badRequest, Refusal } from '../requests/refusal.ts'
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

// Under this address an Android emulator sees the computer that it runs on.
const EMULATOR_HOST = '10.0.2.2'

/** Aids for people who try the app: see what was sent, let requests fail, change parameters, begin anew. */
export function testerAids(app: Hono, backend: Backend) {
  const { received, database, settings, now } = backend
  const ownHosts = ['localhost', '127.0.0.1', '[::1]', EMULATOR_HOST]
  if (settings.publicUrl) ownHosts.push(new URL(settings.publicUrl).hostname)

  app.use('/dev/*', async ({ req, header }, next) => {
    // A foreign page could give its own name the address of this computer and read reset codes.
    if (!ownHosts.includes(new URL(req.url).hostname)) throw new Refusal(403, 'This page is for testers only.')
    // A foreign web page can send forms and plain text from a browser, but not this.
    if (req.method === 'POST' && !req.header('Content-Type')?.startsWith('application/json')) {
      throw new Refusal(400, 'Send this as application/json.')
    }
    // Nor can it show this one in a frame of its own, where a tap would land on a button underneath.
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
    // Pictures and the files of the page have too many names for a list.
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
