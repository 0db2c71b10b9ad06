import type { Backend } from '../backend.ts'
import type { DemoAccount } from '../content/account-records.ts'
import type { Content } from '../content/library.ts'
import { toDate, toDay, toLocalDatetime } from '../rules/days.ts'
import { addCredentials, hashPassword } from './credentials.ts'
import type { Database } from './database.ts'
import { addBookmark, setLike } from './insights.ts'
import { addEntry } from './journal.ts'
import { addSampleHabit, findPlannedDay } from './sample-habits.ts'
import { readSetting, writeLastUpdate } from './settings.ts'

/** Ids up to this one are reserved for demo data. Other ids are never used twice, not even after a reset. */
const LAST_DEMO_ID = 100

export const isDemoAccount = (id: number) => id <= LAST_DEMO_ID

/**
 * Ends all sessions of demo accounts, for a server without their password. New ones are refused in
 * `requests/accounts.ts`.
 */
export function closeDemoAccounts({ database }: Backend) {
  database.transaction(() => {
    database.run`delete from tokens where account_id <= ${LAST_DEMO_ID}`
    database.run`delete from devices where account_id <= ${LAST_DEMO_ID}`
  })
}

export function hasSample({ database }: Backend) {
  return readSetting(database, 'last_update') !== undefined
}

/** Deletes all data and loads the sample data, with a history that ends today. */
export async function loadSample({ database, library, settings, now }: Backend) {
  const content = library.at('')
  const accounts = settings.demoPassword ? content.accounts : []
  const hashes = await Promise.all(accounts.map(({ email }) => (email ? hashPassword(settings.demoPassword!) : null)))
  database.replaceWith(next => {
    writeLastUpdate(next, now())
    for (const [index, account] of accounts.entries()) addAccount(next, content, account, hashes[index]!, now())
    reserveIds(next)
  })
}

function addAccount(database: Database, content: Content, account: DemoAccount, hash: string | null, now: number) {
  const { id, journal } = account
  // The person's time zone is not known yet; most likely it is that of this computer.
  const timeZone = Math.floor(-new Date(now).getTimezoneOffset() / 60)
  const today = toDay(toLocalDatetime(now, timeZone))
  const timeOfDay = toLocalDatetime(now, timeZone).slice(10)
  const datetimeOf = (daysAgo: number) => toDate(today - daysAgo) + timeOfDay

  database.run`
    insert into accounts (id, name, registration_datetime, is_onboarding_finished, data, time_zone, web_uuid)
    values (${id}, ${account.name}, ${datetimeOf(account.registered)}, ${account.is_onboarding_finished},
      ${account.data ? JSON.stringify(account.data) : ''}, ${timeZone}, ${account.web_uuid})`
  if (account.email) addCredentials(database, id, 'email', account.email, hash)
  for (const [provider, identity] of Object.entries(account.identities)) {
    addCredentials(database, id, provider, identity, null)
  }
  for (const habit of account.habits) addSampleHabit(database, content, id, habit, today, datetimeOf)
  for (const insightId of account.likes) setLike(database, id, insightId, true)
  for (const bookmark of account.bookmarks) addBookmark(database, id, bookmark.type, bookmark.id)
  const dayOf = (entry: (typeof journal)[number]) => {
    const habit = 'user_habit_id' in entry && account.habits.find(({ id }) => id === entry.user_habit_id)
    return habit ? findPlannedDay(habit, today, entry.day) : today - entry.day
  }
  for (const entry of journal.toSorted((first, second) => dayOf(first) - dayOf(second))) {
    addToJournal(database, content, id, entry, toDate(dayOf(entry)))
  }
}

function addToJournal(
  database: Database,
  { diaries }: Content,
  userId: number,
  entry: DemoAccount['journal'][number],
  date: string,
) {
  if ('insight_id' in entry) {
    const { insight_id, answer } = entry
    addEntry(database, userId, { type: 'insight_answer', date, user_habit_id: null, content: { insight_id, answer } })
    return
  }
  const { day: _day, user_habit_id = null, ...written } = entry
  const type = user_habit_id ? 'habit' : 'daily'
  const mood = entry.missed_habit ? 6 : entry.mood
  const { diary_id } = diaries.find(question => question.type === type && question.mood === mood)!
  addEntry(database, userId, { type: 'diary', date, user_habit_id, content: { diary_id, ...written } })
}

function reserveIds(database: Database) {
  for (const table of ['accounts', 'habits', 'slots', 'jobs', 'journal']) {
    database.run`
      insert into sqlite_sequence (name, seq)
      select ${table}, 0 where not exists (select 1 from sqlite_sequence where name = ${table})`
    database.run`update sqlite_sequence set seq = max(seq, ${LAST_DEMO_ID}) where name = ${table}`
  }
}
