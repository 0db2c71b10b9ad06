/*
 * Runs the server as a process of its own, because a kill and an exit code cannot be tested from
 * inside it. One test kills it again and again under load and then looks for every write that it
 * had confirmed. The other starts it with settings or data that must stop it, and compares the
 * exit code and the sentence on stderr. Both go through `spawnServer`; `runServer` also waits
 * until the server can take requests.
 */
import assert from 'node:assert/strict'
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { createInterface } from 'node:readline'
import { after, test } from 'node:test'
import { setTimeout } from 'node:timers/promises'
import { createFolder, Device, SETTINGS, startTestServer } from './testing.ts'

/**
 * DATA_DIR is left out, so each caller has to add it. APP_DIR must stay unset: with it the server
 * prints another line when ready, which `runServer` would not recognise.
 */
const ENVIRONMENT = {
  PORT: '0',
  AUTH_SECRET: SETTINGS.authSecret,
  EVENTS_TOKEN: SETTINGS.eventsToken,
  SUPPORT_TOKEN: SETTINGS.supportToken,
  DEMO_PASSWORD: SETTINGS.demoPassword,
}

function spawnServer(environment: Record<string, string>) {
  // `env` replaces the whole environment, so settings of the developer's shell do not reach the
  // server.
  return spawn(process.execPath, [join(import.meta.dirname, 'start.ts')], { env: environment })
}

async function runServer(dataFolder: string) {
  const child = spawnServer({ ...ENVIRONMENT, DATA_DIR: dataFolder })
  // Otherwise a failing test would wait for the server for ever.
  after(() => child.kill('SIGKILL'))
  // Port 0 lets the system choose, so the real port has to be read from the output. If the process
  // ends early, its output ends too, and the loop falls through to the error.
  for await (const line of createInterface(child.stdout)) {
    const port = /ready on port (\d+)/.exec(line)?.[1]
    if (port) return { child, url: `http://127.0.0.1:${port}` }
  }
  throw new Error('The server did not start.')
}

test('a killed server has kept everything that it answered', async () => {
  const { folder, remove } = createFolder()
  const answered: string[] = []
  const today = new Date().toISOString().slice(0, 10)
  const clock = { now: Date.now() }
  const device = (url: string) => new Device(url, 'phone-of-max', clock)

  const first = await runServer(folder)
  const phone = device(first.url)
  await phone.register()
  const { id } = await phone.addHabit(26, `${today} 00:00:00`)
  first.child.kill('SIGKILL')
  // The next server uses the same folder, so this one has to be gone first.
  await once(first.child, 'exit')

  for (let round = 0; round < 8; round++) {
    const { child, url } = await runServer(folder)
    const busy = device(url)
    busy.token = phone.token
    const write = async (line: number) => {
      for (let index = 0; ; index++) {
        const answer = `${round}.${line}.${index}`
        await busy.post('users-insights-answers/add-to-user', { insight_id: 1501, date: today, answer })
        answered.push(answer)
        // Removes two slots and adds two: after a half-done change there would be another number.
        await busy.put('habits/users-habits/edit', { id, times: [{ time: '08:00' }, { time: '09:00' }] })
      }
    }
    const writers = [0, 1, 2, 3].map(line => write(line).catch(() => undefined))
    // The kill comes after 60 ms in the first round and 221 ms in the last, to hit different
    // moments of the writing.
    await setTimeout(60 + round * 23)
    child.kill('SIGKILL')
    await Promise.all([...writers, once(child, 'exit')])
  }

  const { child, url } = await runServer(folder)
  const late = device(url)
  late.token = phone.token
  const { page: last } = await late.get('journal/reflections')
  const kept = new Set<string>()
  for (let page = 0; page <= last; page++) {
    const { data } = await late.get('journal/reflections', { page })
    for (const entry of data) kept.add(entry.users_insight_answer.answer)
  }
  // Without enough answers the next check would prove nothing, since an empty list always passes.
  assert.ok(answered.length > 8, `only ${answered.length} answers under load`)
  // Checked in this direction only: a write may have been stored although the kill cut off its
  // response.
  assert.deepEqual(
    answered.filter(answer => !kept.has(answer)),
    [],
  )
  assert.equal((await late.get('habits/users-habits'))[0].times.length, 2)

  child.kill('SIGTERM')
  // Code 0 and no signal mean that the server closed by itself; a process ended by the signal
  // would give null and "SIGTERM".
  assert.deepEqual(await once(child, 'exit'), [0, null])
  remove()
})

test('a start that cannot succeed says what to do', async () => {
  await using running = await startTestServer()
  const { folder, remove } = createFolder()
  const broken = createFolder()
  // An empty file would not do, because SQLite takes it for a new database.
  writeFileSync(join(broken.folder, 'tarvo.db'), 'no database, but long enough to be taken for one'.repeat(100))
  const newer = createFolder()
  const future = new DatabaseSync(join(newer.folder, 'tarvo.db'))
  future.exec('pragma user_version = 1000')
  future.close()
  const port = new URL(running.url).port
  const cases: [Record<string, string>, string][] = [
    [{ AUTH_SECRET: '' }, 'The setting AUTH_SECRET is missing. Set it in the environment and start again.'],
    [{ PORT: port }, `Port ${port} is in use. Stop the other program, or set PORT to another number.`],
    [
      { DATA_DIR: broken.folder },
      `The data in ${broken.folder}/tarvo.db cannot be read. Move that file away to begin with new data.`,
    ],
    [
      { DATA_DIR: newer.folder },
      `The data in ${newer.folder}/tarvo.db cannot be opened: it was made by a newer version of this server.`,
    ],
  ]
  for (const [change, sentence] of cases) {
    // `change` comes last, so that it can replace DATA_DIR as well.
    const child = spawnServer({ ...ENVIRONMENT, DATA_DIR: folder, ...change })
    let said = ''
    child.stderr.on('data', text => (said += text))
    // "close" comes after the output streams have ended, while at "exit" some of the text could
    // still be missing.
    const [code] = await once(child, 'close')
    assert.deepEqual([code, said.trim()], [1, sentence])
  }
  remove()
  broken.remove()
  newer.remove()
})
