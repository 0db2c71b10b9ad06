/*
 * Builds a database at version 1 by hand, with the first entry of `STEPS` and a few rows, then
 * starts the server on that folder and reads the statistics over HTTP, so the later steps have to
 * carry the rows along.
 */
import assert from 'node:assert/strict'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { test } from 'node:test'
import { createFolder, startTestServer } from '../testing.ts'
import { STEPS } from './schema.ts'

test('data of the first version is still there after the later steps', async () => {
  const { folder, remove } = createFolder()
  const old = new DatabaseSync(join(folder, 'tarvo.db'))
  // 20514 is 2026-03-02.
  old.exec(`${STEPS[0]}
    pragma user_version = 1;
    insert into settings values ('last_update', '0');
    insert into accounts (id, name, registration_datetime) values (101, 'Max', '2026-03-01 08:00:00');
    insert into devices values ('phone-of-max', 101);
    insert into habits (id, user_id, type, habit_id, creation_datetime, first_day, base_course_id, base_course_version,
      required_chapters_count) values (101, 101, 'habit', 26, '2026-03-01 08:00:00', 20513, 1, 1, 1);
    insert into schedules values (101, 20513, null);
    insert into slots (id, user_habit_id, position, has_notify, added_day) values (101, 101, 0, 0, 20513);
    insert into units values (101, 20513, 101, 0, 1, 28800), (101, 20514, 101, 0, 1, 28800)`)
  old.close()
  // The block disposes of the server before `remove` deletes the folder it works in.
  {
    await using server = await startTestServer({ dataFolder: folder })
    server.clock.now = Date.parse('2026-03-02T12:00:00Z')
    const phone = server.newDevice('phone-of-max')
    await phone.enter('login-by-device', { country: 'US', device_language: 'en', time_zone: 0, first_launch: false })
    // The old `units` rows have no `user_id`. Counting active days filters by it, so 2 also proves
    // that the second step filled it from `habits`.
    assert.equal((await phone.get('stats/profile')).active_days, 2)
    assert.equal((await phone.get('stats/milestones'))[101].days_streak, 2)
  }
  remove()
})
