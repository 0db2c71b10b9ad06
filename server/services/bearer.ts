import { createHash, timingSafeEqual } from 'node:crypto'
import type { MiddlewareHandler } from 'hono'
import { HttpError } from '../requests/http-error.ts'

const digest = (text: string) => createHash('sha256').update(text).digest()

/** Requires this token. Responds with 403 and not 401, which the app would treat as the end of its session. */
export function requireBearer(token: string): MiddlewareHandler {
  const expected = digest(`Bearer ${token}`)
  return async (context, next) => {
    const given = digest(context.req.header('Authorization') ?? '')
    if (!timingSafeEqual(given, expected)) throw new HttpError(403, 'The token of this service is missing or wrong.')
    await next()
  }
}
