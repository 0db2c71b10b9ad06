/*
 * Takes in the events, user properties and web reports that are sent to the collector, checks
 * their form and adds them to the received events. Nothing is passed on, and each accepted request
 * is answered with an empty object.
 */
import type { Hono } from 'hono'
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { readBody } from '../requests/requests.ts'
import { requireBearer } from './bearer.ts'

const fields = z.record(z.string(), z.unknown())

const source = {
  platform: z.string(),
  idfo: z.string(),
  idfa: z.string(),
  idfv: z.string(),
  adjust_uid: z.string(),
  app_version: z.string(),
  os_version: z.string(),
  sdk_version: z.string(),
}

const event = z.object({ event_name: z.string(), event_time_ms: z.number(), event_params: fields.nullish() })
const property = z.union([z.string(), z.number(), z.boolean(), z.null()])

/** A local substitute for the event collector. */
export function collector(app: Hono, { settings, received }: Backend) {
  // Has to stand before the routes, because Hono runs handlers in the order in which they are
  // registered.
  app.use('/collector/*', requireBearer(settings.eventsToken))

  app.post('/collector/event', async context => {
    const { events, ...origin } = await readBody(context, z.object({ ...source, events: z.array(event) }))
    // A batch is split into single events, each with the idfo of its sender. The other source
    // fields are required but not kept.
    received.events.add(...events.map(item => ({ kind: 'event', ...item, idfo: origin.idfo })))
    return context.json({})
  })

  app.post('/collector/user-property', async context => {
    const body = await readBody(context, z.object({ ...source, user_properties: z.record(z.string(), property) }))
    received.events.add({ kind: 'user-property', user_properties: body.user_properties, idfo: body.idfo })
    return context.json({})
  })

  for (const kind of ['web-installs', 'web-measurements']) {
    app.post(`/collector/${kind}`, async context => {
      // `kind` comes last, so that a field of that name in the body cannot replace it.
      received.events.add({ ...(await readBody(context, fields)), kind })
      return context.json({})
    })
  }
}
