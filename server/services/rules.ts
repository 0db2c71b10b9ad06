import { setTimeout } from 'node:timers/promises'
import type { Hono, MiddlewareHandler } from 'hono'
import { refuse, Refusal } from '../requests/refusal.ts'
import type { Received } from './received.ts'

const API = '/app/api/v1/'

/** Lets answers fail or wait as a tester has asked for. A request that fails this way has changed nothing. */
export function followRules(received: Received): MiddlewareHandler {
  return async (context, next) => {
    const { path, method } = context.req
    const rule = method !== 'OPTIONS' && received.rules.find(({ path: wanted }) => isSamePath(wanted, path))
    if (!rule) return next()
    rule.times--
    if (rule.times <= 0) received.rules = received.rules.filter(other => other !== rule)
    if (rule.delay_ms) await setTimeout(rule.delay_ms)
    if (rule.code) throw withStatus(refuse(rule.code), rule.status)
    if (rule.status) throw new Refusal(rule.status, 'A tester wanted this request to fail.')
    return next()
  }
}

/** All paths that a rule can name, the app's own requests without what they have in common. */
export function listPaths(app: Hono) {
  const paths = app.routes.filter(({ method }) => method !== 'ALL').map(({ path }) => path.replace(API, ''))
  return [...new Set(paths)].filter(path => !/[*]|^\/(dev|pages)?(\/|$)/.test(path)).sort()
}

/** "feed" and "/collector/event" are both names of paths. */
function isSamePath(wanted: string, path: string) {
  return path === wanted || path === API + wanted.replace(/^\//, '')
}

function withStatus(refusal: Refusal, status: number | undefined) {
  return status ? new Refusal(status, refusal.message, refusal.code) : refusal
}
