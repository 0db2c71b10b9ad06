import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import type { Database } from './database.ts'

const HASHES_AT_ONCE = 2

let running = 0
const waiting: (() => void)[] = []

/** Limited, because hashing uses the same thread pool as the compression of responses. */
async function derive(password: string, salt: string) {
  if (running === HASHES_AT_ONCE) await new Promise<void>(resolve => waiting.push(resolve))
  else running++
  try {
    return await promisify<string, string, number, Buffer>(scrypt)(password, salt, 32)
  } finally {
    const next = waiting.shift()
    if (next) next()
    else running--
  }
}

export async function hashPassword(password: string) {
  const salt = randomBytes(16).toString('hex')
  return `${salt}:${(await derive(password, salt)).toString('hex')}`
}

export async function isPassword(password: string, stored: string) {
  const [salt, hash] = stored.split(':') as [string, string]
  return timingSafeEqual(await derive(password, salt), Buffer.from(hash, 'hex'))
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

/** Counts wrong passwords or requested codes for an e-mail address, to limit guessing. */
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

export function forgetWrongPasswords(database: Database, email: string) {
  database.run`delete from attempts where email = ${email} and kind = 'password'`
}
