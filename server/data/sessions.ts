import { createHash, randomBytes } from 'node:crypto'
import { LIMITS } from '../limits.ts'
import type { Database } from './database.ts'

export interface Session {
  account_id: number
  time_zone: number
  idfv: string
}

function hashOf(token: string) {
  return createHash('sha256').update(token).digest('hex')
}

export function findSession(database: Database, token: string) {
  if (!token) return undefined
  return database.get<Session>`
    select account_id, time_zone, idfv from tokens join accounts on accounts.id = account_id
    where hash = ${hashOf(token)}`
}

/**
 * Assigns the device to the account and creates a token. The older ones stay valid for pending requests and other tabs of
 * the browser, but not without end.
 */
export function openSession(database: Database, accountId: number, idfv: string) {
  const token = randomBytes(32).toString('hex')
  database.run`
    insert into devices (idfv, account_id) values (${idfv}, ${accountId})
    on conflict (idfv) do update set account_id = excluded.account_id`
  const { number } = database.get<{ number: number }>`
    select ifnull(max(number), 0) + 1 as number from tokens where idfv = ${idfv}`!
  database.run`
    insert into tokens (hash, account_id, idfv, number) values (${hashOf(token)}, ${accountId}, ${idfv}, ${number})`
  database.run`delete from tokens where idfv = ${idfv} and number <= ${number - LIMITS.tokensOfDevice}`
  return token
}

export function closeDevice(database: Database, idfv: string) {
  database.run`delete from tokens where idfv = ${idfv}`
  database.run`delete from devices where idfv = ${idfv}`
}

export function closeAllSessions(database: Database, accountId: number) {
  database.run`delete from tokens where account_id = ${accountId}`
  database.run`delete from devices where account_id = ${accountId}`
}

export function findAccountOfDevice(database: Database, idfv: string) {
  return database.get<{ account_id: number }>`select account_id from devices where idfv = ${idfv}`?.account_id
}
