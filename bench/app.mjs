// Serves the app with its own back end and one account for every size.
import { Library } from '../server/content/library.ts'
import { addAccount } from '../server/data/accounts.ts'
import { addCredentials, hashPassword } from '../server/data/credentials.ts'
import { Database } from '../server/data/database.ts'
import { addHabit } from '../server/data/habit-changes.ts'
import { toDate, toDay } from '../server/rules/days.ts'
import { startServer } from '../server/start.ts'
import { createFolder, SETTINGS } from '../server/testing.ts'

const PASSWORD = 'bench-password'
const emailOf = ({ habits, days }) => `bench-${habits}-${days}@example.com`
/** The first habit has so many checks a day that the measured taps never complete it, which would start a celebration. */
const SLOTS = 5

/** Serves the built app from a folder. */
export async function serveApp(appFolder, sizes) {
  const { folder, remove } = createFolder()
  const settings = { ...SETTINGS, eventsToken: 'local-events', supportToken: 'local-support', dataFolder: folder }
  // The first start creates the database. The accounts are added while no server has it open.
  await (await startServer(settings)).close()
  const database = new Database(folder)
  const hash = await hashPassword(PASSWORD)
  database.transaction(() => sizes.forEach(size => addPerson(database, size, hash)))
  database.close()
  const server = await startServer({ ...settings, appFolder })
  return { url: `${server.url}/`, close: () => server.close().then(remove) }
}

function addPerson(database, size, hash) {
  const today = toDay(new Date().toISOString())
  const firstDay = today - Math.max(size.days, 1)
  const id = addAccount(database, 'Bea', `${toDate(firstDay)} 08:00:00`)
  database.run`update accounts set is_onboarding_finished = 1 where id = ${id}`
  addCredentials(database, id, 'email', emailOf(size), hash)
  const catalogue = [...new Library().at('').catalogue.values()].filter(({ type }) => type === 'habit')
  for (let i = 0; i < size.habits; i++) {
    const habit = addHabit(database, id, {
      type: 'habit',
      habit_id: catalogue[i % catalogue.length].id,
      name: null,
      icon_id: null,
      jobIds: [],
      base_course_id: 1,
      base_course_version: 1,
      required_chapters_count: 0,
      creation_datetime: `${toDate(firstDay)} 08:00:00`,
    })
    // Done on nine days of ten.
    database.run`
      with recursive days (day) as (select ${firstDay} union all select day + 1 from days where day < ${today - 1})
      insert into units (user_id, user_habit_id, day, slot_id, job_id, is_done, second)
      select ${id}, ${habit}, day, slots.id, 0, 1, 30000 from days join slots on user_habit_id = ${habit}
      where ${size.days} and (day + ${habit}) % 10`
    for (let slot = 1; i === 0 && slot < SLOTS; slot++) {
      database.run`
        insert into slots (user_habit_id, position, has_notify, added_day) values (${habit}, ${slot}, 0, ${today})`
    }
  }
}

/** Signs in and marks all tips as seen. */
export async function signIn(page, size) {
  await page.getByText('Get Started!').tap()
  await page.getByText('Sign In', { exact: true }).first().tap()
  await page.getByLabel('Email', { exact: true }).fill(emailOf(size))
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
  await page.getByRole('button', { name: 'Sign In' }).last().tap()
  await page.getByText('Discover').first().waitFor()
  await page.waitForTimeout(3000)

  const { href } = new URL('/bench-empty', page.url())
  await page.route(href, route => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }))
  const app = page.url()
  await page.goto(href)
  await page.evaluate(finishTips, TIPS)
  await page.goto(app)
  await page.getByText('Discover').first().waitFor()
}

const TIPS = [
  'LongTapTutorial',
  'SwitchMode',
  'TodayReflection',
  'CheckProgress',
  'OpenJourneyTutorial',
  'FirstModuleTutorial',
]

/** Runs in the page. */
function finishTips(tips) {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open('storage')
    opening.onerror = reject
    opening.onsuccess = () => {
      const transaction = opening.result.transaction('kv', 'readwrite')
      const finished = Object.fromEntries(tips.map(tip => [`finish${tip}`, true]))
      // The coach's large message would cover the habits.
      const smallMessages = Object.fromEntries(Array.from({ length: 1000 }, (_, id) => [id, true]))
      transaction.objectStore('kv').put(JSON.stringify({ ...finished, smallMessages }), 'coach')
      transaction.oncomplete = resolve
      transaction.onabort = reject
    }
  })
}
