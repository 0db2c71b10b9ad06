import { createHash, timingSafeEqual } from 'node:crypto'
import type { MiddlewareHandler } from 'hono'
import { Refusal } from '../requests/refusal.ts'

const digest = (text: string) => createHash('sha256').update(text).digest()

/** Lets only callers with this token in. Not with 401: the app would take that for the end of its session. */
export function requireBearer(token: string): MiddlewareHandler {
  const expected = digest(`Bearer ${token}`)
  return async (context, next) => {
    const given = digest(context.req.header('Authorization') ?? '')
    if (!timingSafeEqual(given, expected)) throw new Refusal(403, 'The token of this service is missing or wrong.')
    await next()
  }
}
