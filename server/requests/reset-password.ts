import { randomInt } from 'node:crypto'
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { addAttempt, countAttempts, findCredentials, forgetWrongPasswords, hashPassword } from '../data/credentials.ts'
import { closeAllSessions } from '../data/sessions.ts'
import { checkDevice, deviceFields } from './device.ts'
import { email, password, text } from './fields.ts'
import { CODES, refuse } from './http-error.ts'
import type { Requests } from './requests.ts'

const MINUTE = 60 * 1000
const CODE_LIFETIME = 10 * MINUTE
const MAX_WRONG_CODES = 5
const MAX_CODES_PER_HOUR = 5

export function resetPasswordRequests(requests: Requests, backend: Backend) {
  const { database, received, now } = backend

  requests.handlePublic('POST reset-password/send-code', { body: z.object({ ...deviceFields, email }) }, ({ body }) => {
    checkDevice(body, backend)
    if (!findCredentials(database, 'email', body.email)) throw refuse(CODES.unknownEmail)
    if (countAttempts(database, 'code', body.email, now() - 60 * MINUTE) >= MAX_CODES_PER_HOUR) {
      throw refuse(CODES.tooManyTries)
    }
    const code = String(randomInt(1_000_000)).padStart(6, '0')
    database.transaction(() => {
      addAttempt(database, 'code', body.email, now())
      database.run`
          insert or replace into reset_codes (email, code, sent_at) values (${body.email}, ${code}, ${now()})`
    })
    received.outbox.add({ email: body.email, code })
    return true
  })

  /** Runs outside a transaction, so that a wrong attempt stays counted although the request fails. */
  function checkCode(address: string, code: string) {
    const sent = database.get<{ code: string; wrong_tries: number }>`
      select code, wrong_tries from reset_codes where email = ${address} and sent_at > ${now() - CODE_LIFETIME}`
    if (!sent) throw refuse(CODES.noResetCode)
    if (sent.wrong_tries >= MAX_WRONG_CODES) throw refuse(CODES.resetCodeVoid)
    if (sent.code === code) return
    database.run`update reset_codes set wrong_tries = wrong_tries + 1 where email = ${address}`
    throw refuse(CODES.wrongResetCode)
  }

  requests.handlePublic(
    'POST reset-password/verify-code',
    { body: z.object({ ...deviceFields, email, code: text }) },
    ({ body }) => {
      checkDevice(body, backend)
      checkCode(body.email, body.code)
      return true
    },
  )

  requests.handlePassword(
    'POST reset-password/change-password',
    { body: z.object({ ...deviceFields, email, code: text, password }) },
    async ({ body }) => {
      checkDevice(body, backend)
      checkCode(body.email, body.code)
      const hash = await hashPassword(body.password)
      return database.transaction(() => {
        // Deleting the code first makes sure that only one of two simultaneous requests can use it.
        const isUsed = database.run`delete from reset_codes where email = ${body.email} and code = ${body.code}`
        const credentials = findCredentials(database, 'email', body.email)
        if (!isUsed || !credentials) throw refuse(CODES.noResetCode)
        database.run`
          update credentials set password_hash = ${hash} where provider = 'email' and identity = ${body.email}`
        forgetWrongPasswords(database, body.email)
        closeAllSessions(database, credentials.account_id)
        return true
      })
    },
  )
}
