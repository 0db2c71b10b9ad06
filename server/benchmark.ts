/**
 * Measures the server with an account of 300 habits and three years of history:
 *
 *     node server/benchmark.ts [number of such accounts, 1 if left out] [folder that keeps the data for the next time]
 *
 * A thousand accounts take 8 GB and ten minutes the first time.
 */
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { Library } from './content/library.ts'
import { addHabit } from './data/habit-changes.ts'
import { Database } from './data/database.ts'
import { toDate, toDay } from './rules/days.ts'
import { createFolder, startTestServer } from './testing.ts'

/**
 * Must not be smaller than `CALLS`, because two measurements use the number of the call as an
 * index into the list of habits.
 */
const HABITS = 300
const DAYS = 3 * 365
const CALLS = 100

const accountCount = Number(process.argv[2] ?? 1)
/**
 * Days are whole numbers here, so a date in the past is a subtraction: `today - 7` is a week ago.
 */
const today = toDay(new Date().toISOString())
const firstDay = today - DAYS

function addAccounts(database: Database) {
  const catalogue = [...new Library().at('').catalogue.values()].filter(({ type }) => type === 'habit')
  for (let index = 0; index < accountCount; index++) {
    // One transaction for each account. Its history has about 985 done days for each of 300
    // habits, so some 296,000 rows for one slot per habit, and committing them singly would take
    // far longer.
    database.transaction(() => {
      const id = database.insert`
        insert into accounts (name, registration_datetime) values ('Busy', ${toDate(firstDay) + ' 08:00:00'})`
      database.run`insert into devices (idfv, account_id) values (${`busy-phone-${index}`}, ${id})`
      // Starts again at the first habit when the catalogue has fewer than 300: with 80 entries,
      // number 80 gets entry 0.
      for (let habit = 0; habit < HABITS; habit++)
        addHabitWithHistory(database, id, catalogue[habit % catalogue.length]!.id)
    })
    if (index % 50 === 49) console.log(`${index + 1} accounts`)
  }
}

/**
 * Writes the history with one SQL statement, from the first day to yesterday, so today stays open
 * for the calls that mark a habit. Adding the id shifts the missed day from habit to habit: with
 * id 3 the days that end in 7 are left out, as 7 + 3 is divisible by 10.
 */
function addHabitWithHistory(database: Database, userId: number, habitId: number) {
  const id = addHabit(database, userId, {
    type: 'habit',
    habit_id: habitId,
    name: null,
    icon_id: null,
    creation_datetime: `${toDate(firstDay)} 08:00:00`,
    base_course_id: 1,
    base_course_version: 1,
    required_chapters_count: 1,
    jobIds: [],
  })
  // Done on nine days of ten.
  database.run`
    with recursive days (day) as (select ${firstDay} union all select day + 1 from days where day < ${today - 1})
    insert into units (user_id, user_habit_id, day, slot_id, job_id, is_done, second)
    select ${userId}, ${id}, day, slots.id, 0, 1, 30000 from days join slots on user_habit_id = ${id} where (day + ${id}) % 10`
}

/**
 * Makes the calls one after another, so the times do not include waiting for each other.
 */
async function measure(name: string, call: (index: number) => Promise<unknown>) {
  const times: number[] = []
  for (let index = 0; index < CALLS; index++) {
    const start = performance.now()
    await call(index)
    times.push(performance.now() - start)
  }
  // Taken before sorting, which reorders this same array. The first call is shown separately
  // because it may have to fill caches.
  const [first] = times
  // Without the comparison numbers would be sorted as text, with 10.2 before 9.8.
  times.sort((a, b) => a - b)
  console.log(
    `${name.padEnd(34)} median ${times[CALLS / 2]!.toFixed(1).padStart(6)}  slowest ${times.at(-1)!.toFixed(1).padStart(6)}  ` +
      `first ${first!.toFixed(1).padStart(6)} ms`,
  )
}

/** How long another person waits for a small response while a large one is being prepared. */
async function measureWaiting(name: string, call: () => Promise<unknown>) {
  // Keeps sending one small request after another until the large one is done, and the longest of
  // them shows how long the server was blocked. It uses `other`, which is declared further down,
  // so it can only be called after that.
  let isDone = false
  const start = performance.now()
  const work = call().then(() => (isDone = true))
  const waits: number[] = []
  while (!isDone) {
    const asked = performance.now()
    await other.get('profile')
    waits.push(performance.now() - asked)
  }
  await work
  const total = (performance.now() - start).toFixed(0)
  console.log(`${name}: ${total} ms; others wait ${Math.max(...waits).toFixed(0)} ms at most`)
}

const temporary = process.argv[3] ? undefined : createFolder()
const dataFolder = process.argv[3] ?? temporary!.folder
// Existing data is used as it is, whatever number of accounts is asked for. The account in the
// middle of that number has to be in it.
if (!existsSync(join(dataFolder, 'tarvo.db'))) {
  // The server is started and fully closed before the database is opened here, so that both do not
  // hold it at once.
  await (await startTestServer({ dataFolder }))[Symbol.asyncDispose]()
  const database = new Database(dataFolder)
  addAccounts(database)
  database.close()
}

const server = await startTestServer({ dataFolder })
/**
 * Half of the number, rounded down: 0 for one account, 500 for a thousand. The phones are numbered
 * from 0, so it exists.
 */
const phone = server.newDevice(`busy-phone-${accountCount >> 1}`)
const login = { country: 'US', device_language: 'en', time_zone: 0, first_launch: false }
await measure('auth/login-by-device', () => phone.enter('login-by-device', login))

const date = toDate(today)
/**
 * Paths with their queries, measured first one by one and later all at once.
 */
const burst = {
  'habits/users-habits': {},
  'habits/all-habits': {},
  'habits/all-routines': {},
  'habits/custom-icons': {},
  'habits/visual-motivations': {},
  'courses/modules': {},
  'feed/last-update': {},
  carousel: {},
  'habits/carousel': {},
  'habits/super-stories': {},
  'habits/daily-habits': { start_date: toDate(today - 7), end_date: date },
  'courses/daily-progress': { date },
  'stats/profile': {},
  'stats/milestones': {},
  'stats/milestones-days': {},
  'habits/top': { type: 'habit' },
  'habits/reflection-questions': {},
  profile: {},
}
for (const [path, query] of Object.entries(burst)) await measure(path, () => phone.get(path, query))

/**
 * 62 days back and today make 63 days, which are nine weeks.
 */
const range = { start_date: toDate(today - 62), end_date: date }
await measure('courses/calendar-progress, 9 weeks', () => phone.get('courses/calendar-progress', range))
const habits = await phone.get('habits/users-habits')
await measure('stats/journey', index => phone.get('stats/journey', { user_habit_id: habits[index].id }))
// Each call marks another habit, so none repeats a mark that is already there.
await measure('courses/habit-completed', index => {
  return phone.mark(habits[index].id, habits[index].times[0].id, `${date} 00:00:00`)
})
const start = performance.now()
await Promise.all(Object.entries(burst).map(([path, query]) => phone.get(path, query)))
console.log(`the whole burst at once: ${(performance.now() - start).toFixed(0)} ms`)

/**
 * A new account without history, so its own requests cost little and the time they take is mostly
 * waiting.
 */
const other = server.newDevice('phone-of-somebody-else')
await other.register()
const year = { start_date: toDate(today - 365), end_date: date }
await measureWaiting('courses/calendar-progress, a year', () => phone.get('courses/calendar-progress', year))
await measureWaiting('habits/carousel', () => phone.get('habits/carousel'))

// The server has to let go of its files before the folder is removed. A folder from the command
// line stays, because `temporary` is undefined then.
await server[Symbol.asyncDispose]()
temporary?.remove()
