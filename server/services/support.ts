/*
 * Takes tickets in place of a real support desk and keeps them for the testers' page. The token is
 * checked before the body is read, and only a valid ticket is stored.
 */
import type { Hono } from 'hono'
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { readBody } from '../requests/requests.ts'
import { requireBearer } from './bearer.ts'

const text = z.string().trim().min(1)

/**
 * Loose objects keep fields that are not listed here, so testers see the whole ticket. Text of
 * spaces alone is refused, because it is trimmed first.
 */
const ticket = z.looseObject({
  subject: text,
  comment: z.looseObject({ body: text }),
  requester: z.looseObject({ email: text }),
})

/** A local substitute for the support desk. */
export function supportDesk(app: Hono, { settings, received }: Backend) {
  app.post('/api/v2/tickets', requireBearer(settings.supportToken), async context => {
    const body = await readBody(context, z.object({ ticket }))
    received.tickets.add(body.ticket)
    return context.json({})
  })
}
