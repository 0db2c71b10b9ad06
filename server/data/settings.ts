import type { Database } from './database.ts'

/** Settings that testers have changed. They are kept when the server restarts. */
export function readSetting(database: Database, key: string): unknown {
  const row = database.get<{ value: string }>`select value from settings where key = ${key}`
  return row && JSON.parse(row.value)
}

export function writeSetting(database: Database, key: string, value: unknown) {
  database.run`insert or replace into settings (key, value) values (${key}, ${JSON.stringify(value)})`
}

/** When the feed changed, in ms since 1970. */
export function readLastUpdate(database: Database) {
  return readSetting(database, 'last_update') as number
}

export function writeLastUpdate(database: Database, moment: number) {
  writeSetting(database, 'last_update', moment)
}
