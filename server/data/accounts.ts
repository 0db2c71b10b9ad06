import type { Database } from './database.ts'

interface AccountRow {
  id: number
  name: string
  registration_datetime: string
  is_onboarding_finished: number
  data: string
  has_credentials: number
}

/** Country, language and time zone of the person, sent at registration and login. */
interface Place {
  country?: string | undefined
  device_language?: string | undefined
  time_zone?: number | undefined
}

export function readAccount(database: Database, id: number) {
  const row = database.get<AccountRow>`
    select id, name, registration_datetime, is_onboarding_finished, data,
      exists (select 1 from credentials where account_id = accounts.id) as has_credentials
    from accounts where id = ${id}`!
  return {
    id: row.id,
    name: row.name,
    psychotype: '',
    is_guest_user: !row.has_credentials,
    registration_datetime: row.registration_datetime,
    is_onboarding_finished: Boolean(row.is_onboarding_finished),
    data: row.data,
  }
}

export function addAccount(database: Database, name: string, registrationDatetime: string, origin = {}) {
  return database.insert`
    insert into accounts (name, registration_datetime, origin)
    values (${name}, ${registrationDatetime}, ${JSON.stringify(origin)})`
}

export function setPlace(database: Database, id: number, place: Place) {
  database.run`
    update accounts set country = coalesce(${place.country}, country),
      device_language = coalesce(${place.device_language}, device_language),
      time_zone = coalesce(${place.time_zone}, time_zone) where id = ${id}`
}

/** Stores how the person came to the app. */
export function addToOrigin(database: Database, id: number, facts: Record<string, unknown>) {
  const { origin } = database.get<{ origin: string }>`select origin from accounts where id = ${id}`!
  const merged = { ...(JSON.parse(origin) as object), ...facts }
  database.run`update accounts set origin = ${JSON.stringify(merged)} where id = ${id}`
}

/**
 * The bytes that an account's habits, forms and journal entries take. 200 are added for each, or short ones could grow
 * without end.
 */
export function measureAccount(database: Database, id: number) {
  return database.get<{ bytes: number }>`
    select ifnull(sum(length + 200), 0) as bytes from (
      select octet_length(content) as length from journal where user_id = ${id}
      union all
      select octet_length(content) from habits cross join forms on user_habit_id = habits.id where user_id = ${id}
      union all
      select octet_length(concat(name, places, reward_key, habit_hook_text, motivation_text)) from habits where user_id = ${id}
    )`!.bytes
}

/** Foreign keys delete most of the account's data. Reset codes and attempts are stored by e-mail address only. */
export function deleteAccount(database: Database, id: number) {
  for (const { identity } of database.all<{ identity: string }>`
    select identity from credentials where account_id = ${id} and provider = 'email'`) {
    database.run`delete from reset_codes where email = ${identity}`
    database.run`delete from attempts where email = ${identity}`
  }
  database.run`delete from accounts where id = ${id}`
}

/**
 * Merges new entries into the stored ones, and those of `userProperty` too, so that simultaneous changes are all kept.
 */
export function mergeData(stored: string, added: Record<string, unknown>) {
  const old = stored ? (JSON.parse(stored) as Record<string, unknown>) : {}
  const merged = { ...old, ...added }
  if (isRecord(old.userProperty) && isRecord(added.userProperty)) {
    merged.userProperty = { ...old.userProperty, ...added.userProperty }
  }
  return JSON.stringify(merged)
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}
