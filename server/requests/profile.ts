/*
 * Reads, changes and deletes the account of the signed-in person. Plain fields are overwritten one
 * by one, while `data` is a JSON record that is merged into the stored one.
 */
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { deleteAccount, isRecord, mergeData, readAccount } from '../data/accounts.ts'
import { longText, shortText, timeZone } from './fields.ts'
import { badRequest } from './http-error.ts'
import type { Requests } from './requests.ts'

const profileFields = z.object({
  name: shortText.nullish(),
  gender: z.enum(['male', 'female', 'other']).nullish(),
  birth_year: z.int().min(1900).max(2200).nullish(),
  is_onboarding_finished: z.boolean().nullish(),
  data: longText.nullish(),
  time_zone: timeZone.nullish(),
})

export function profileRequests(requests: Requests, { database }: Backend) {
  requests.handle('GET profile', {}, ({ userId }) => readAccount(database, userId))

  requests.handle('PUT profile', { body: profileFields }, ({ userId, body }) => {
    const { name, gender, birth_year, is_onboarding_finished, data, time_zone } = body
    // `coalesce` keeps the stored value where the new one is null, so a request can send just some
    // fields but cannot clear one. `false` is not null and does get stored.
    database.run`
      update accounts set name = coalesce(${name}, name), gender = coalesce(${gender}, gender),
        birth_year = coalesce(${birth_year}, birth_year), time_zone = coalesce(${time_zone}, time_zone),
        is_onboarding_finished = coalesce(${is_onboarding_finished}, is_onboarding_finished)
      where id = ${userId}`
    // If this throws, the update above is undone as well, because `handle` runs the request in a
    // transaction.
    if (data) addData(userId, data)
    return true
  })

  function addData(userId: number, data: string) {
    const merged = mergeData(readAccount(database, userId).data, parseRecord(data))
    // The limit applies to the merged text, so even a short addition is refused when the record is
    // nearly full.
    if (merged.length > 20_000) throw badRequest('data: is too long')
    database.run`update accounts set data = ${merged} where id = ${userId}`
  }

  requests.handle('DELETE profile', {}, ({ userId }) => {
    deleteAccount(database, userId)
    return true
  })
}

function parseRecord(json: string) {
  try {
    const record: unknown = JSON.parse(json)
    if (isRecord(record)) return record
  } catch {
    // Invalid JSON gets the same response as JSON that is not a record.
  }
  throw badRequest('data: is no record')
}
