import { setTimeout } from 'node:timers/promises'
import type { Hono, MiddlewareHandler } from 'hono'
import { refuse, HttpError } from '../requests/http-error.ts'
import type { Received } from './received.ts'

const API = '/app/api/v1/'

/** Lets requests fail or wait as testers have set it. A request that fails this way has changed nothing. */
export function followRules(received: Received): MiddlewareHandler {
  return async (context, next) => {
    const { path, method } = context.req
    const rule = method !== 'OPTIONS' && received.rules.find(({ path: wanted }) => isSamePath(wanted, path))
    if (!rule) return next()
    rule.times--
    if (rule.times <= 0) received.rules = received.rules.filter(other => other !== rule)
    if (rule.delay_ms) await setTimeout(rule.delay_ms)
    if (rule.code) throw withStatus(refuse(rule.code), rule.status)
    if (rule.status) throw new HttpError(rule.status, 'A tester wanted this request to fail.')
    return next()
  }
}

/** All paths for which rules can be set. Those of the app's own requests are without their common prefix. */
export function listPaths(app: Hono) {
  const paths = app.routes.filter(({ method }) => method !== 'ALL').map(({ path }) => path.replace(API, ''))
  return [...new Set(paths)].filter(path => !/[*]|^\/(dev|pages)?(\/|$)/.test(path)).sort()
}

/** `wanted` is a path without the prefix, such as "feed", or a whole one, such as "/collector/event". */
function isSamePath(wanted: string, path: string) {
  return path === wanted || path === API + wanted.replace(/^\//, '')
}

function withStatus(error: HttpError, status: number | undefined) {
  return status ? new HttpError(status, error.message, error.code) : error
}
