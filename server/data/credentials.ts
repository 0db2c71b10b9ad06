import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import type { Database } from './database.ts'

const derive = promisify<string, string, number, Buffer>(scrypt)

export async function hashPassword(password: string) {
  const salt = randomBytes(16).toString('hex')
  return `${salt}:${(await derive(password, salt, 32)).toString('hex')}`
}

export async function isPassword(password: string, stored: string) {
  const [salt, hash] = stored.split(':') as [string, string]
  return timingSafeEqual(await derive(password, salt, 32), Buffer.from(hash, 'hex'))
}

export function findCredentials(database: Database, provider: string, identity: string) {
  return database.get<{ account_id: number; password_hash: string | null }>`
    select account_id, password_hash from credentials where provider = ${provider} and identity = ${identity}`
}

export function addCredentials(
  database: Database,
  accountId: number,
  provider: string,
  identity: string,
  passwordHash: string | null,
) {
  database.run`
    insert into credentials (provider, identity, account_id, password_hash)
    values (${provider}, ${identity}, ${accountId}, ${passwordHash})`
}

const HOUR = 60 * 60 * 1000

/** Counts tries on an e-mail address, so that nobody can guess on: wrong passwords, codes asked for. */
export function countAttempts(database: Database, kind: 'password' | 'code', email: string, since: number) {
  return database.get<{ count: number }>`
    select count(*) as count from attempts where email = ${email} and kind = ${kind} and at > ${since}`!.count
}

export function addAttempt(database: Database, kind: 'password' | 'code', email: string, now: number) {
  database.run`delete from attempts where email = ${email} and at < ${now - HOUR}`
  return database.insert`insert into attempts (kind, email, at) values (${kind}, ${email}, ${now})`
}

export function forgetAttempt(database: Database, id: number) {
  database.run`delete from attempts where rowid = ${id}`
}
