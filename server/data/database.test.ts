/*
 * Checks what `Database` does when the disk is full, using real database files. The first test
 * provokes the error with SQLite's page limit, the second with a replaced `exec` that fails as
 * long as the reserve file exists.
 */
import assert from 'node:assert/strict'
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { test } from 'node:test'
import { createFolder } from '../testing.ts'
import { Database } from './database.ts'

test('a full disk is named as the cause, and deleting gets the space that is kept for it', () => {
  const { folder, remove } = createFolder()
  const database = new Database(folder)
  const add = (name: string) => database.insert`insert into accounts (name, registration_datetime) values (${name}, '')`
  const id = add('Max')
  // SQLite treats this limit like the end of the disk.
  database.get`pragma max_page_count = 100`
  // At the default page size of 4096 bytes, this name needs about 244 pages, well over the limit
  // of 100.
  assert.throws(() => database.transaction(() => add('x'.repeat(1_000_000))), /disk is full/)

  const reserve = join(folder, 'reserve')
  const deleted = database.deletion(() => {
    // On the first run the reserve exists and the insert fails. `deletion` then removes the
    // reserve and runs the action again, which skips the insert.
    if (existsSync(reserve)) add('x'.repeat(1_000_000))
    return database.run`delete from accounts where id = ${id}`
  })
  // One row was deleted, and the reserve was made anew afterwards.
  assert.deepEqual([deleted, existsSync(reserve)], [1, true])
  database.close()
  remove()
})

test('a server that has ended on a full disk starts again', t => {
  const { folder, remove } = createFolder()
  new Database(folder).close()
  const reserve = join(folder, 'reserve')
  // Kept before the mock replaces it, or the mock would call itself without end.
  const { exec } = DatabaseSync.prototype
  t.mock.method(DatabaseSync.prototype, 'exec', function (this: DatabaseSync, sql: string) {
    // `Database` recognises a full disk by the code 13, not by the message.
    if (existsSync(reserve)) throw Object.assign(new Error('database or disk is full'), { errcode: 13 })
    exec.call(this, sql)
  })
  new Database(folder).close()
  // The retry removed the reserve, so its presence shows that opening has made it again.
  assert.ok(existsSync(reserve))
  remove()
})
