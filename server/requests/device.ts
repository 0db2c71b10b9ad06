import { createHash, timingSafeEqual } from 'node:crypto'
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { shortText, text } from './fields.ts'
import { badRequest } from './http-error.ts'

const DAY = 24 * 60 * 60 * 1000

/** Sent with every request before the login: the device's id, and a signature that only the app can create. */
export const deviceFields = {
  // Devices without an id send a short placeholder, with which they would all share one account.
  idfv: shortText.min(8),
  timestamp: z.int(),
  auth_string: text,
}

export type Device = z.infer<z.ZodObject<typeof deviceFields>>

const md5 = (value: string) => createHash('md5').update(value).digest('hex')

export function signDevice(idfv: string, timestamp: number, secret: string) {
  return md5(md5(idfv) + md5(String(timestamp)) + md5(secret))
}

export function checkDevice({ idfv, timestamp, auth_string }: Device, { settings, now }: Backend) {
  const expected = Buffer.from(signDevice(idfv, timestamp, settings.authSecret))
  const given = Buffer.from(auth_string)
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) throw badRequest('The signature is wrong.')
  // Clocks of phones may be wrong by hours.
  if (Math.abs(now() - timestamp) > DAY) throw badRequest('The clock of the device is wrong.')
}
