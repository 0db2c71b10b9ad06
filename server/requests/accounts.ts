import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { addAccount, addToOrigin, readAccount, setPlace } from '../data/accounts.ts'
import {
  addAttempt,
  addCredentials,
  countAttempts,
  findCredentials,
  forgetAttempt,
  hashPassword,
  isPassword,
} from '../data/credentials.ts'
import { isDemoAccount } from '../data/sample.ts'
import { closeDevice, findAccountOfDevice, findSession, openSession } from '../data/sessions.ts'
import { toLocalDatetime } from '../rules/days.ts'
import { checkDevice, deviceFields, type Device } from './device.ts'
import { email, newEmail, password, record, shortText, text, timeZone } from './fields.ts'
import { badRequest, CODES, refuse, HttpError } from './http-error.ts'
import type { Requests } from './requests.ts'

const place = { country: shortText, device_language: shortText, time_zone: timeZone }
/** Earlier versions of the app do not send it with credentials. */
const optionalPlace = z.object(place).partial().shape
const PROVIDERS = ['apple', 'google', 'facebook'] as const

const signUp = z.discriminatedUnion('provider', [
  z.object({ ...deviceFields, ...optionalPlace, provider: z.literal('email'), email: newEmail, password, token: text }),
  z.object({ ...deviceFields, ...optionalPlace, provider: z.enum(PROVIDERS), token: text }),
])

const signIn = z.discriminatedUnion('provider', [
  z.object({
    ...deviceFields,
    ...optionalPlace,
    provider: z.literal('email'),
    email,
    password: text,
    remote_config: record.nullish(),
  }),
  z.object({ ...deviceFields, ...optionalPlace, provider: z.enum(PROVIDERS), token: text }),
])

const MAX_WRONG_PASSWORDS = 10
const WRONG_PASSWORD_WINDOW = 15 * 60 * 1000

export function accountRequests(requests: Requests, backend: Backend) {
  const { database, settings, now } = backend

  function enter(accountId: number, body: Device & Parameters<typeof setPlace>[2]) {
    if (!settings.demoPassword && isDemoAccount(accountId)) throw refuse(CODES.unknownIdentity)
    setPlace(database, accountId, body)
    return { access_token: openSession(database, accountId, body.idfv), ...readAccount(database, accountId) }
  }

  /** This server cannot verify tokens of real providers. It accepts test tokens such as "stub:google:ann". */
  function identityOf(provider: string, token: string) {
    const [, named, identity] = token.match(/^stub:(\w+):(.+)$/) ?? []
    return settings.acceptsProviderStubs && named === provider ? identity : undefined
  }

  requests.handlePublic(
    'POST auth/register-by-device',
    {
      body: z.object({
        ...deviceFields,
        ...place,
        name: shortText,
        has_manual_feed: z.boolean(),
        first_habits_completions: z.int(),
      }),
    },
    ({ body }) => {
      checkDevice(body, backend)
      const { idfv, name, has_manual_feed, first_habits_completions } = body
      return database.transaction(() => {
        const id =
          findAccountOfDevice(database, idfv) ??
          addAccount(database, name, toLocalDatetime(now(), body.time_zone), {
            has_manual_feed,
            first_habits_completions,
          })
        return enter(id, body)
      })
    },
  )

  requests.handlePublic(
    'POST auth/login-by-device',
    { body: z.object({ ...deviceFields, ...place, first_launch: z.boolean() }) },
    ({ body }) => {
      checkDevice(body, backend)
      return database.transaction(() => {
        const id = findAccountOfDevice(database, body.idfv)
        if (!id) throw new HttpError(401, 'This device has no account.')
        addToOrigin(database, id, { first_launch: body.first_launch })
        return enter(id, body)
      })
    },
  )

  requests.handlePublic(
    'POST auth/login-by-web',
    {
      body: z.object({ ...deviceFields, ...place, first_launch: z.boolean(), web_uuid: text, remote_config: record }),
    },
    ({ body }) => {
      checkDevice(body, backend)
      return database.transaction(() => {
        const account = database.get<{ id: number }>`select id from accounts where web_uuid = ${body.web_uuid}`
        if (!account) throw refuse(CODES.unknownIdentity)
        addToOrigin(database, account.id, { first_launch: body.first_launch, remote_config: body.remote_config })
        return enter(account.id, body)
      })
    },
  )

  requests.handlePassword('POST auth/login-by-social', { body: signIn }, async ({ body }) => {
    checkDevice(body, backend)
    if (body.provider !== 'email') {
      const identity = identityOf(body.provider, body.token)
      const credentials = identity && findCredentials(database, body.provider, identity)
      if (!credentials) throw refuse(CODES.unknownIdentity)
      return database.transaction(() => enter(credentials.account_id, body))
    }
    if (countAttempts(database, 'password', body.email, now() - WRONG_PASSWORD_WINDOW) >= MAX_WRONG_PASSWORDS) {
      throw refuse(CODES.tooManyTries)
    }
    const credentials = findCredentials(database, 'email', body.email)
    if (!credentials) throw refuse(CODES.unknownEmail)
    // Counted before the slow check, so that simultaneous attempts cannot exceed the limit.
    const attempt = addAttempt(database, 'password', body.email, now())
    if (!(await isPassword(body.password, credentials.password_hash!))) throw refuse(CODES.wrongPassword)
    return database.transaction(() => {
      // The password may have changed during the check, and the account may have been deleted.
      const current = findCredentials(database, 'email', body.email)
      if (!current) throw refuse(CODES.unknownEmail)
      if (current.password_hash !== credentials.password_hash) throw refuse(CODES.wrongPassword)
      forgetAttempt(database, attempt)
      if (body.remote_config) addToOrigin(database, credentials.account_id, { remote_config: body.remote_config })
      return enter(credentials.account_id, body)
    })
  })

  requests.handlePassword('POST auth/register-by-social', { body: signUp }, async ({ body, token }) => {
    checkDevice(body, backend)
    const isEmail = body.provider === 'email'
    const identity = isEmail ? body.email : identityOf(body.provider, body.token)
    if (!identity) throw refuse(CODES.unknownIdentity)
    if (findCredentials(database, body.provider, identity)) throw refuse(CODES.accountExists)
    if (isEmail && body.token && !findSession(database, body.token)) throw badRequest('token: is not valid')
    const passwordHash = isEmail ? await hashPassword(body.password) : null
    return database.transaction(() => {
      // Another request may have registered the address meanwhile.
      if (findCredentials(database, body.provider, identity)) throw refuse(CODES.accountExists)
      const current =
        findSession(database, isEmail ? body.token : '')?.account_id ??
        findSession(database, token)?.account_id ??
        findAccountOfDevice(database, body.idfv)
      const id = current && readAccount(database, current).is_guest_user ? current : addSibling(current)
      addCredentials(database, id, body.provider, identity, passwordHash)
      return enter(id, body)
    })
  })

  /**
   * An account that has credentials is never changed: its device gets a new account, with the same country and time
   * zone.
   */
  function addSibling(accountId: number | undefined) {
    const place = accountId
      ? database.get<{ country: string; device_language: string; time_zone: number }>`
          select country, device_language, time_zone from accounts where id = ${accountId}`!
      : { country: '', device_language: '', time_zone: 0 }
    const id = addAccount(database, '', toLocalDatetime(now(), place.time_zone))
    setPlace(database, id, place)
    return id
  }

  requests.handle('POST auth/logout', {}, ({ session }) => {
    closeDevice(database, session.idfv)
    return true
  })
}
