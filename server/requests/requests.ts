import { getConnInfo } from '@hono/node-server/conninfo'
import type { Context, Hono } from 'hono'
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import type { Content } from '../content/library.ts'
import { measureAccount } from '../data/accounts.ts'
import { findSession, type Session } from '../data/sessions.ts'
import { LIMITS } from '../limits.ts'
import { toLocalDatetime } from '../rules/days.ts'
import { publicAddress } from './address.ts'
import { badRequest, CODES, HttpError, refuse } from './http-error.ts'
import { Turns } from './turns.ts'

type Name = `${'GET' | 'POST' | 'PUT' | 'DELETE'} ${string}`
type Schema = z.ZodType

interface Fields<Query extends Schema, Body extends Schema> {
  query?: Query
  body?: Body
}

interface Call<Query = unknown, Body = unknown> {
  query: Query
  body: Body
  content: Content
  /** The bearer token, or "" without one. */
  token: string
  /** The network address of the client. */
  address: string
}

interface AccountCall<Query = unknown, Body = unknown> extends Call<Query, Body> {
  userId: number
  session: Session
  /** The person's local time, "YYYY-MM-DD HH:mm:ss". */
  localNow: string
}

/** Registers the handlers of the app's requests by method and path. */
export class Requests {
  private app: Hono
  private backend: Backend
  /** The network address of each request that waits for the hash of a password. */
  private waiting: string[] = []
  private turns = new Turns()

  constructor(app: Hono, backend: Backend) {
    this.app = app
    this.backend = backend
  }

  /** For requests that need a session. The handler runs in a transaction, so a failed request changes nothing. */
  handle<Query extends Schema, Body extends Schema>(
    name: Name,
    fields: Fields<Query, Body>,
    action: (call: AccountCall<z.output<Query>, z.output<Body>>) => unknown,
  ) {
    const { database, now } = this.backend
    this.register(name, async context => {
      const token = readToken(context)
      const { account_id: userId } = this.requireSession(token)
      const call = await this.read(context, token, fields)
      return this.turns.take(userId, () => {
        // An earlier request may have ended the session.
        const session = this.requireSession(token)
        const run = () => action({ ...call, userId, session, localNow: toLocalDatetime(now(), session.time_zone) })
        if (name.startsWith('GET')) return run()
        return name.startsWith('DELETE') ? database.deletion(run) : database.transaction(run)
      })
    })
  }

  /** As `handle`, for requests that store texts: the account must not grow beyond its limit. */
  store<Query extends Schema, Body extends Schema>(
    name: Name,
    fields: Fields<Query, Body>,
    action: (call: AccountCall<z.output<Query>, z.output<Body>>) => unknown,
  ) {
    this.handle(name, fields, call => {
      const answer = action(call)
      if (measureAccount(this.backend.database, call.userId) <= LIMITS.accountBytes) return answer
      throw badRequest('These are too many texts for one account.')
    })
  }

  /**
   * For requests without a session. The handler opens its own transactions, because it may wait for a password's hash.
   */
  handlePublic<Query extends Schema, Body extends Schema>(
    name: Name,
    fields: Fields<Query, Body>,
    action: (call: Call<z.output<Query>, z.output<Body>>) => unknown,
  ) {
    this.register(name, async context => action(await this.read(context, readToken(context), fields)))
  }

  /** As `handlePublic`, for requests that hash a password. That takes long, so few may wait from each address. */
  handlePassword<Query extends Schema, Body extends Schema>(
    name: Name,
    fields: Fields<Query, Body>,
    action: (call: Call<z.output<Query>, z.output<Body>>) => Promise<unknown>,
  ) {
    const { waiting } = this
    this.handlePublic(name, fields, call => {
      const { address } = call
      if (waiting.filter(other => other === address).length === LIMITS.waitingPasswords) {
        throw refuse(CODES.tooManyTries)
      }
      waiting.push(address)
      return action(call).finally(() => waiting.splice(waiting.indexOf(address), 1))
    })
  }

  private requireSession(token: string) {
    const session = findSession(this.backend.database, token)
    if (!session) throw new HttpError(401, 'This device has no session.')
    return session
  }

  private register(name: Name, action: (context: Context) => Promise<unknown>) {
    const [method, path] = name.split(' ') as [string, string]
    this.app.on(method, `/app/api/v1/${path}`, async context => context.json((await action(context)) as object))
  }

  private async read<Query extends Schema, Body extends Schema>(
    context: Context,
    token: string,
    { query, body }: Fields<Query, Body>,
  ): Promise<Call<z.output<Query>, z.output<Body>>> {
    return {
      query: query && check(query, context.req.query()),
      body: body && (await readBody(context, body)),
      content: this.backend.library.at(publicAddress(context, this.backend.settings)),
      token,
      address: getConnInfo(context).remote.address,
    } as Call<z.output<Query>, z.output<Body>>
  }
}

function readToken(context: Context) {
  return context.req.header('Authorization')?.match(/^Bearer +(\S+)$/i)?.[1] ?? ''
}

export async function readBody<Body extends Schema>(context: Context, schema: Body) {
  const text = await readText(context)
  let body: unknown
  try {
    body = JSON.parse(text)
  } catch {
    throw badRequest('The body is no JSON.')
  }
  if (isDeeperThan(body, MAX_DEPTH)) throw badRequest('The body is nested too deeply.')
  return check(schema, body)
}

// `JSON.stringify` would overflow the stack for a deeper body.
const MAX_DEPTH = 100

function isDeeperThan(value: unknown, levels: number): boolean {
  if (typeof value !== 'object' || value === null) return false
  return levels === 0 || Object.values(value).some(item => isDeeperThan(item, levels - 1))
}

/** What has arrived of the bodies that are still being sent. */
const unfinished = new Set<{ text: string; size: number }>()

/** Reads a body to its end even if it is too large, because a client that is still sending would miss the response. */
async function readText(context: Context) {
  const decoder = new TextDecoder()
  const body = { text: '', size: 0 }
  unfinished.add(body)
  try {
    for await (const chunk of context.req.raw.body ?? []) {
      body.size += chunk.length
      body.text = body.size <= LIMITS.bodyBytes ? body.text + decoder.decode(chunk, { stream: true }) : ''
      limitUnfinished()
    }
  } finally {
    unfinished.delete(body)
  }
  if (body.size > LIMITS.bodyBytes) throw new HttpError(413, 'The body is too large.')
  return body.text
}

/** Gives up the longest body when all together take too much memory. Those of the app are short. */
function limitUnfinished() {
  let [total, longest] = [0, { text: '', size: 0 }]
  for (const body of unfinished) {
    total += body.text.length
    if (body.text.length > longest.text.length) longest = body
  }
  if (total > LIMITS.unfinishedBytes) Object.assign(longest, { text: '', size: Infinity })
}

function check<Fields extends Schema>(schema: Fields, value: unknown): z.output<Fields> {
  const result = schema.safeParse(value)
  if (result.success) return result.data
  const [issue] = result.error.issues
  throw badRequest(`${issue?.path.join('.') || 'The request'}: ${issue?.message}`)
}
